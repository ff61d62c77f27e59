export { ChevronDisc } from './ChevronDisc';
export { ChevronDownButton } from './ChevronDownButton';
