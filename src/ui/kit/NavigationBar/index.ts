export { AddInBar } from './AddInBar';
export { NavigationBar } from './NavigationBar';
