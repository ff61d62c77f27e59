export { FAQ } from './FAQ';
export { FAQItem } from './FAQItem';
