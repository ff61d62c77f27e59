export { styles } from './styles';
export { Toast } from './Toast';
export { toastConfig } from './toastConfig';
