import { describeFailure } from './describeFailure';

/** For the diagnostic console, which other apps' makers may read: says what failed and shows no request. */
export const warn = (what: string, failure: unknown) => console.warn(what, describeFailure(failure).message);
