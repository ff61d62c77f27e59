export { InfoCardItem } from './InfoCardItem';
