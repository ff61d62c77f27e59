export { SteadyHeight } from './SteadyHeight';
