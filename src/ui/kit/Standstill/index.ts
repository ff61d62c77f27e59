export { Standstill, useStandstill } from './Standstill';
