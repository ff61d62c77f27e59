export { type MenuItem, MenuItemsBottomSheet } from './MenuItemsBottomSheet';
