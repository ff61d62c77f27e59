import { queryClient } from './queryClient';

/** What these operations have answered is out of date: it is asked for anew, at once where it is shown. */
export const invalidate = (...paths: string[]) =>
  Promise.all(paths.map((path) => queryClient.invalidateQueries({ queryKey: [path] })));
