const DISABLED = [
  '/api.user.wallet.getAll',
  '/api.user.rights.get',
  '/api.user.meta.account.getAll',
  '/api.user.marketing.marketingmaterial.getAll',
  '/api.user.mail.getRange',
  '/api.user.kyc.getSingle',
  '/api.user.kyc.getSettings',
  '/api.user.notification.global.getAll',
  '/api.user.regulator.getRegulatorLegalLinks',
  '/api.user.hubspot.getStatus',
];

/** What the backend refuses to people who have not completed their registration. */
export const getIsDisabledOnPregistration = (path: string) => DISABLED.includes(path);
