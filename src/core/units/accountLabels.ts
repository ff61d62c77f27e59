import { COLORS } from '@/ui/theme';

const BADGE_COLORS: Record<string, string> = {
  ECN: '#FFCEB3',
  Cent: '#d6eef8',
  Standard: '#d5f5ed',
  Pro: '#fbedcf',
  Investor: '#fbedcf',
  Booster: '#BDD5CE',
  Bonus: '#B7FFD8',
  'Bonus MENA': '#B7FFD8',
};

export const getAccountMetaLabel = (platform?: string) => (platform === 'meta5' ? 'MT5' : 'MT4');

/** The badge of an account type, by the type's name. */
export const getAccountBadgeColor = (type: string, fallback: string = COLORS.lightSilver) =>
  BADGE_COLORS[type] ?? fallback;
