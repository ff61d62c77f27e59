export { ListItemSwipeable } from './ListItemSwipeable';
export { useSwipeableList } from './useSwipeableList';
