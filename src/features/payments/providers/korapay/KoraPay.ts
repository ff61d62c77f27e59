import type { CountryCode } from 'libphonenumber-js/min';
import type { ProviderOption } from '@/api';
import { getUser } from '@/core/stores/userInfo';
import {
  korapayBanksNigeria,
  korapayBanksSouthAfrica,
  korapayMobileCameroon,
  korapayMobileEgypt,
  korapayMobileGhana,
  korapayMobileIvoryCoast,
  korapayMobileKenya,
  korapayMobileTanzania,
} from '../banks/korapay';
import { createPaymentSystem, type Declaration } from '../createPaymentSystem';
import { captions, choice, saved, text } from '../fields';
import { announceContinue } from '../ownRequest';
import { phone } from '../phone';
import { opens } from '../redirects';
import { KoraDepositSummaryFields } from './KoraDepositSummaryFields';

const MARKETS = {
  KE: { operators: korapayMobileKenya, fallbackFormat: '2547XXXXXXXX' },
  GH: { operators: korapayMobileGhana, fallbackFormat: '233XXXXXXXXX' },
  CM: { operators: korapayMobileCameroon, fallbackFormat: '2376XXXXXXXX' },
  CI: { operators: korapayMobileIvoryCoast, fallbackFormat: '225XXXXXXXXXX' },
  TZ: { operators: korapayMobileTanzania, fallbackFormat: '255XXXXXXXXX' },
  EG: { operators: korapayMobileEgypt, fallbackFormat: '20XXXXXXXXXX' },
} satisfies Partial<Record<CountryCode, { operators: ProviderOption[]; fallbackFormat: string }>>;

type Market = keyof typeof MARKETS;

const mobileNumber = (country: Market, fromProfile: boolean) =>
  phone('mobile_number', { country, fallbackFormat: MARKETS[country].fallbackFormat, fromProfile });

const toMobileWallet = (country: Market, fromProfile: boolean): Declaration => ({
  fields: () => [
    choice('mobile_operator', captions('mobile_operator'), MARKETS[country].operators),
    mobileNumber(country, fromProfile),
    saved('mobile_number'),
  ],
  validatingFields: ['mobile_operator', 'mobile_number'],
});

/** The second generation of the API: the deposit is confirmed on the summary. */
const secondGeneration = (country: Market) =>
  createPaymentSystem({
    deposit: {
      fields: () => [mobileNumber(country, true)],
      rowsOn: ['summary', 'complete'],
      PaymentSummary: { AdditionalFields: KoraDepositSummaryFields, customContinueHandler: announceContinue },
    },
    withdrawal: toMobileWallet(country, true),
  });

/**
 * The countries whose first-generation methods accept only the profile's phone number, with the calling code that the
 * provider's page omits.
 */
const PROFILE_ONLY: Partial<Record<Market, string>> = { KE: '+254', TZ: '+255' };

/**
 * Returns a script that fills and locks the phone field of the checkout page once the field appears. The script calls
 * the prototype's `value` setter, because the page replaces the setter of the field itself.
 */
function getPhoneFillScript(country: Market): string {
  const callingCode = PROFILE_ONLY[country];
  const number = callingCode && getUser()?.phone?.replace(callingCode, '');
  if (!number) return '';
  return `(function (number) {
  var observer = new MutationObserver(function () {
    var input = document.getElementById('mobile-money-phone-number');
    if (!input) return;
    observer.disconnect();
    input.readOnly = true;
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value').set.call(input, number);
    input.dispatchEvent(new Event('input', { bubbles: true }));
    input.dispatchEvent(new Event('change', { bubbles: true }));
  });
  observer.observe(document.body, { childList: true, subtree: true });
})(${JSON.stringify(number)}); true;`;
}

/** The first generation of the API: the deposit is paid on the provider's page. */
const firstGeneration = (country: Market) =>
  createPaymentSystem({
    deposit: {
      redirect: (response, psp) => {
        const webviewOptions = { injectedJavaScript: getPhoneFillScript(country) };
        return opens('checkout_url', { webviewOptions })(response, psp);
      },
    },
    withdrawal: toMobileWallet(country, country in PROFILE_ONLY),
  });

const BANKS: Partial<Record<string, ProviderOption[]>> = {
  KorapayNigeriaCard: korapayBanksNigeria,
  KorapayNigeriaBankTransfer: korapayBanksNigeria,
  KorapayNigeriaPayWithBank: korapayBanksNigeria,
  KorapaySouthAfricaPayWithBank: korapayBanksSouthAfrica,
};

const KoraPayWithBanks = createPaymentSystem({
  deposit: { redirect: opens('checkout_url') },
  withdrawal: {
    fields: ({ psp }) => [
      choice('bank', captions('bank'), BANKS[psp.type] ?? []),
      text('account', captions('account'), { keyboard: 'email-address' }),
      saved('account'),
    ],
    rows: ['account', 'bank'],
    validatingFields: ['bank', 'account'],
  },
});

export const koraPaySystems = {
  KorapayNigeriaCard: KoraPayWithBanks,
  KorapayNigeriaBankTransfer: KoraPayWithBanks,
  KorapayNigeriaPayWithBank: KoraPayWithBanks,
  KorapaySouthAfricaPayWithBank: KoraPayWithBanks,
  KorapayKenyaMobileMoney: firstGeneration('KE'),
  KorapayGhanaMobileMoney: firstGeneration('GH'),
  KorapayCameroonMobileMoney: firstGeneration('CM'),
  KorapayIvoryCoastMobileMoney: firstGeneration('CI'),
  KorapayTanzaniaMobileMoney: firstGeneration('TZ'),
  KoraPayV2KenyaMobileMoney: secondGeneration('KE'),
  KoraPayV2GhanaMobileMoney: secondGeneration('GH'),
  KoraPayV2CameroonMobileMoney: secondGeneration('CM'),
  KoraPayV2IvoryCoastMobileMoney: secondGeneration('CI'),
  KoraPayV2TanzaniaMobileMoney: secondGeneration('TZ'),
  KoraPayV2EgyptMobileMoney: secondGeneration('EG'),
};
