import { useLayoutEffect, useState } from 'react';

/** The state of a list with pages: the current page and the number of rows per page. */
export function usePaging(takeValues: readonly [number, ...number[]] = [10, 20, 30]) {
  const [page, setPage] = useState(0);
  const [take, setTake] = useState(takeValues[0]);

  return {
    page,
    setPage,
    take,
    skip: page * take,
    /** The props for `Pagination`. With one value in `takeValues`, the number of rows per page is fixed. */
    bar: {
      currentPage: page,
      take,
      takeValues,
      onChangePage: setPage,
      onChangeTake: takeValues.length > 1 ? setTake : undefined,
    },
  };
}

export type Paging = ReturnType<typeof usePaging>;

/**
 * Selects the last page if the selected one no longer exists because the list has become shorter. Otherwise the list
 * would look empty.
 */
export function useExistingPage(
  { page, take, setPage }: Pick<Paging, 'page' | 'take' | 'setPage'>,
  { data, isFetching }: { data?: { count?: number }; isFetching: boolean },
) {
  const last = data && !isFetching ? Math.max(Math.ceil((data.count ?? 0) / take), 1) - 1 : page;
  useLayoutEffect(() => {
    if (page > last) setPage(last);
  }, [page, last, setPage]);
}
