export { InfoItem } from './InfoItem';
