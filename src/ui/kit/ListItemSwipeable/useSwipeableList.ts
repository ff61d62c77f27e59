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

/** The rows of a list that swipe: when one begins to, the one that was open before closes. */
export const useSwipeableList = () => useState(createList)[0];
