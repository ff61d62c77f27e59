export { UploadedImage } from './UploadedImage';
