export { MediaDropzone } from './MediaDropzone';
