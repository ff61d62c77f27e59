export { ReviewPopup } from './ReviewPopup';
