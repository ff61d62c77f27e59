export { CollapsibleContent } from './CollapsibleContent';
