export { Disc } from './Disc';
