import { type Query, useIsFetching } from '@tanstack/react-query';

const isRenewing = ({ state }: Query) => state.status === 'success' && state.isInvalidated;

/**
 * Whether data of this operation is being refetched because an action or a pull has made it outdated. Screens cover such
 * data, so that nobody acts on it. During a regular refetch it stays usable, because on a slow connection it takes long.
 */
export const useIsRenewing = (path: string) => useIsFetching({ queryKey: [path], predicate: isRenewing }) > 0;
