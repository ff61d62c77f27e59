import { useState } from 'react';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

type RowId = string | number;

const createList = () => {
  const rows = new Map<RowId, SwipeableMethods>();
  let open: RowId | undefined;
  return {
    setRef: (id: RowId, row: SwipeableMethods | null) => {
      if (row) rows.set(id, row);
      else rows.delete(id);
    },
    onSwipeOpen: (id: RowId) => {
      if (open !== undefined && open !== id) rows.get(open)?.close();
      open = id;
    },
  };
};

/** Connects the swipeable rows of a list: when a swipe begins on one row, the row that was open before closes. */
export const useSwipeableList = () => useState(createList)[0];
