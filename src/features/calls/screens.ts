export { CallsScreen } from './calls-screen/CallsScreen';
export { MyManagerScreen } from './manager/MyManagerScreen';
