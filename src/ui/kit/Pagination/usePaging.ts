import { useState } from 'react';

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
