export const bottomTabs = {
  copyTrade: 'CopyTrade',
  funds: 'Funds',
  home: 'Home',
  promo: 'Promotions',
} as const;
