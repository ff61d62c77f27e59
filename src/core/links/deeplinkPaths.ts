/**
 * The paths to which mails, push messages and the web area link. A segment that begins with a colon is a parameter.
 */
export const DeeplinkPaths = {
  promotions: 'promotions',
  copytrading: 'copytrading',
  loyaltyprogram: 'loyaltyprogram',
  contests: 'contests',
  deposit: 'payments/deposit/deeplink',
  contestDetails: 'contest/:id',
  voiceMessages: 'voice-messages',
} as const;

/** Whether a link in the app's own scheme leads to this path or to something below it. */
export const isDeeplinkPath = (url: string, path: string) =>
  new RegExp(`^brimora://${path.replace(/:\w+/g, '[^/?#]+')}([/?#]|$)`).test(url);
