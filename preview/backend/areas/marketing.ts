import type { MarketingConsent, MarketingMaterial } from '@/api';
import { type Area, perPerson, perWorld } from '../area';
import { bannerPicture } from '../bannerPicture';

/** The banners of the home screen. */
const bannersOf = perWorld((): MarketingMaterial[] => [
  { id: 1, mobileAppDeepLink: { url: 'brimora://promotions' } },
  { id: 2, url: 'https://brimora.example/gold' },
  { id: 3 },
]);

const consentOf = perPerson((): MarketingConsent => ({ hasConsent: false, shouldShowPopup: false }));

/** The home screen's banners, and the person's consent to marketing messages. */
export const marketing: Area = {
  handlers: {
    'user.marketing.marketingmaterial.getAll': ({ world }) => bannersOf(world),
    'user.hubspot.getStatus': ({ person }) => consentOf(person),
    'user.hubspot.agree': ({ person }) => {
      Object.assign(consentOf(person), { hasConsent: true, shouldShowPopup: false });
    },
    'user.hubspot.dismiss': ({ person }) => {
      consentOf(person).shouldShowPopup = false;
    },
  },

  resources: {
    'user.marketing.marketingmaterial.getImage': ({ params }) => ({
      type: 'image/svg+xml',
      data: bannerPicture(Number(params.id)),
    }),
  },
};
