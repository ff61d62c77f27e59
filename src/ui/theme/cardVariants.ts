import { RV } from './scaling';
import type { Look } from './tokens';

/** `defaults` applies to all variants, which can override it. */
export const cardVariants = {
  defaults: { borderWidth: RV(1), borderColor: 'stroke', borderRadius: RV(16), padding: 's16' },
  alert: { backgroundColor: 'cardCompleteVerification', borderColor: 'alertBorderColor' },
  overview: {
    backgroundColor: 'cardCompleteVerification',
    borderWidth: 0,
    borderColor: 'alertBorderColor',
    borderRadius: RV(14),
  },
  referral: {
    backgroundColor: 'cardReferralBackground',
    borderWidth: 0,
    paddingHorizontal: 's16',
    paddingVertical: 's21',
  },
  danger: { backgroundColor: 'redBadge', borderWidth: 0 },
  promocode: { borderWidth: 0, padding: '0', overflow: 'hidden' },
} as const satisfies Record<string, Look>;

export const cardRadiusVariants = {
  small: { borderRadius: RV(10) },
  medium: { borderRadius: RV(16) },
} as const satisfies Record<string, Look>;

export const cardPaddingVariants = {
  largeVertical: { paddingVertical: 's20', paddingHorizontal: 's24' },
  alertPadding: { paddingVertical: 's14', paddingHorizontal: 's18' },
} as const satisfies Record<string, Look>;
