import { bannerPicture } from '../bannerPicture';
import type { Handlers, Resources } from '../operations';

/** What the broker tells its clients: banners, mails, the request to write to them. */
export const marketing: Handlers = {
  'user.marketing.marketingmaterial.getAll': ({ world }) => world.materials,
  'user.hubspot.getStatus': ({ person }) => person.marketingConsent,
  'user.hubspot.agree': ({ person }) => {
    person.marketingConsent = { hasConsent: true, shouldShowPopup: false };
  },
  'user.hubspot.dismiss': ({ person }) => {
    person.marketingConsent.shouldShowPopup = false;
  },
  'user.mail.getRange': ({ person }) => ({ skip: 0, items: [], count: person.unreadMails }),
};

export const marketingResources: Resources = {
  'user.marketing.marketingmaterial.getImage': ({ params }) => ({
    type: 'image/svg+xml',
    data: bannerPicture(Number(params.id)),
  }),
};
