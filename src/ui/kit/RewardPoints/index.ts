export { CoinScene } from './CoinScene';
export { formatCoins, getCoinsText, RewardPoints } from './RewardPoints';
