import { useState } from 'react';

/** The page of a list that is shown, and how many rows a page has. */
export function usePaging(takeValues: readonly [number, ...number[]] = [10, 20, 30]) {
  const [page, setPage] = useState(0);
  const [take, setTake] = useState(takeValues[0]);

  return {
    page,
    setPage,
    take,
    skip: page * take,
    /** For its `Pagination`. With one size, there is none to choose. */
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
