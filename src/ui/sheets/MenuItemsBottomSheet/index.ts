export { type MenuItem, MenuItemsBottomSheet, type MenuItemsBottomSheetProps } from './MenuItemsBottomSheet';
