export { getPeriodText, getRequiredLots, getValidityText, isBonusVisibleButNotStarted } from './bonuses';
