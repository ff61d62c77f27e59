export { CardList, type ScrollingPage } from './CardList';
