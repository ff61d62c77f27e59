export type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
export { ListItemSwipeable } from './ListItemSwipeable';
export { useSwipeableList } from './useSwipeableList';
