export const MultiSelectOnChangeActions = {
  ADD: 'add',
  REMOVE: 'remove',
  SELECT_ALL: 'selectAll',
  DESELECT_ALL: 'deselectAll',
} as const;

export type MultiSelectOnChangeAction =
  (typeof MultiSelectOnChangeActions)[keyof typeof MultiSelectOnChangeActions];
