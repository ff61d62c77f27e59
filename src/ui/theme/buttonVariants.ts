import { RV } from './scaling';
import type { Look } from './tokens';

/** `color` is the colour of the label. `defaults` applies to all variants, which can override it. */
export const buttonVariants = {
  defaults: { color: 'textPrimary', borderRadius: 12 },
  buttonWithoutBackground: { color: 'textPrimary', alignItems: 'center' },
  primary: { backgroundColor: 'bgInverted', color: 'textInverted', alignItems: 'center' },
  white: { backgroundColor: 'bgPrimary', color: 'textPrimary', alignItems: 'center' },
  outline: {
    backgroundColor: 'transparent',
    color: 'primaryButtonText',
    borderWidth: 1,
    borderColor: 'icons',
    alignItems: 'center',
  },
  red: { backgroundColor: 'fireSoft', color: 'fireDark', alignItems: 'center' },
  green: { backgroundColor: 'summerDark', color: 'fireDark', alignItems: 'center' },
  buttonSquare: {
    backgroundColor: 'bgPrimary',
    color: 'textPrimary',
    borderRadius: 10,
    alignItems: 'center',
  },
  link: { color: 'greenTextButton' },
  leaveContest: {
    backgroundColor: 'mainPink',
    color: 'red',
    borderRadius: 50,
    alignItems: 'center',
  },
  greyButton: { backgroundColor: 'gray200', color: 'textPrimary', alignItems: 'center' },
} as const satisfies Record<string, Look>;

export const buttonSizeVariants = {
  defaults: { padding: '0' },
  sm: {
    gap: 'sz8',
    paddingHorizontal: 'sz6',
    paddingVertical: 'sz6',
    borderRadius: 8,
    fontSize: 14,
    justifyContent: 'center',
  },
  md: { gap: 'sz8', paddingVertical: 'sz10', justifyContent: 'center' },
  ml: { gap: 'sz16', paddingHorizontal: 'sz16', paddingVertical: 'sz16' },
  lg: { gap: 'sz8', paddingHorizontal: 'sz60', paddingVertical: 'sz15' },
} as const satisfies Record<string, Look>;

export const buttonTextVariants = {
  primary: { color: 'mainBackground' },
  text: { color: 'mainForeground' },
} as const satisfies Record<string, Look>;

/** The label's size by the button's size. */
export const buttonTextSizeVariants = {
  sm: { fontSize: 14 },
  md: { fontSize: 14 },
  ml: { fontSize: 14 },
  lg: { fontSize: 16 },
} as const satisfies Record<string, Look>;

const settingsButton = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-start',
  backgroundColor: 'bgSecondary',
  color: 'textPrimary',
  padding: 's16',
} as const satisfies Look;

export const buttonIconVariants = {
  defaults: { flexDirection: 'row', color: 'mainForeground' },
  greenTransparentButton: { flexDirection: 'row', gap: 's12', color: 'greenTextButton' },
  cardButton: {
    flexDirection: 'row',
    gap: 's12',
    backgroundColor: 'cardButtonBg',
    borderRadius: 12,
    alignItems: 'center',
    color: 'mainForeground',
  },
  buttonHomePrimary: {
    flexDirection: 'row',
    backgroundColor: 'transferButtonBackground',
    borderRadius: 12,
    alignItems: 'center',
    color: 'mainBackground',
  },
  buttonHomeSecondary: {
    flexDirection: 'row',
    backgroundColor: 'mainBackground',
    borderRadius: 12,
    alignItems: 'center',
    color: 'mainForeground',
  },
  accountButton: {
    flexDirection: 'row',
    backgroundColor: 'secondaryButtonBackground',
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    color: 'mainForeground',
  },
  smallPrimary: {
    flexDirection: 'row-reverse',
    backgroundColor: 'dropdownSmallBackground',
    borderRadius: 12,
    alignItems: 'center',
    color: 'darkGreenTag',
  },
  smallRounded: {
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    color: 'mainForeground',
    width: RV(30),
    height: RV(30),
    borderWidth: 2,
    borderColor: 'deleteIconBorderColor',
  },
  smallSecondary: {
    flexDirection: 'row',
    backgroundColor: 'mainForeground',
    borderRadius: 12,
    alignItems: 'center',
    color: 'mainBackground',
  },
  settingsButton,
  settingsButtonRounded: { ...settingsButton, borderRadius: 12 },
  settingsButtonRoundedTop: {
    ...settingsButton,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  settingsButtonRoundedBottom: {
    ...settingsButton,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  fundsButtonRounded: {
    gap: 's16',
    backgroundColor: 'cardCompleteVerification',
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'flex-start',
    color: 'textPrimary',
    paddingHorizontal: 's18',
    paddingVertical: 's20',
  },
} as const satisfies Record<string, Look>;
