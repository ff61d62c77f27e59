/*
 * Answers the lists, codes and status requests that single providers add to the common payment
 * flow, serves their extra pages and supplies two people to try them with. Handlers that complete
 * a step call `endPayment`, which settles the payment opened by the deposit. The registration
 * state at GlobxPay is kept for each person, while the record of requested instructions is shared
 * by a whole world.
 */
import type { UserCheckResultOptions } from '@/api';
import { type Area, perPerson, perWorld } from '../../area';
import { html, redirect } from '../../outside';
import { VERIFIED } from '../../people';
import { Refusal } from '../../refusal';
import { checkoutAt } from './method';
import { endPayment, openPayments } from './movements';

export const ZURI = 'zuri@brimora.example';
/**
 * This address also decides who starts out registered at GlobxPay, so changing it affects more
 * than the login.
 */
export const KOFI = 'kofi@brimora.example';

/** The code that a provider sends to the payer's phone. */
export const PROVIDER_CODE = '123456';

/**
 * The state changes only through `register`; all other people begin as unknown to the provider.
 */
const globxPayOf = perPerson(({ user }): { state: UserCheckResultOptions } => ({
  state: user.email === KOFI ? 'existsAndVerified' : 'notExists',
}));

/** The deposits whose instructions have been requested once. */
const askedBefore = perWorld(() => new Set<string>());

/**
 * Korapay and GlobxPay share this check, so the same code works for both.
 */
function checkCode(code: string) {
  if (code !== PROVIDER_CODE) throw new Refusal('WrongCode', 'The code is wrong');
}

/**
 * The ids are strings, and the saved account returned below refers to the second bank by its id
 * '2'.
 */
const THAI_BANKS = [
  { id: '1', code: 'RIVER', nameEn: 'River Bank', nameTh: 'ธนาคารแม่น้ำ' },
  { id: '2', code: 'ORCHID', nameEn: 'Orchid Bank', nameTh: 'ธนาคารกล้วยไม้' },
];

/** The provider's own page also adds the phone field only after it has loaded. */
const phoneForm = (id: number) =>
  html(`<!doctype html><meta charset="utf-8">
<body style="padding:16px;font:16px sans-serif">
<h2>Mobile money</h2>
<form action="${checkoutAt('')}"><input type="hidden" name="id" value="${id}"></form>
<script>onload = () => setTimeout(() => document.forms[0].insertAdjacentHTML('beforeend',
  '<label>Phone number <input id="mobile-money-phone-number" name="phone"></label> <button>Continue</button>'), 500)</script>`);

/**
 * Turns a name into a code without spaces or punctuation, so 'River Bank' becomes 'RIVERBANK'.
 */
const options = (...names: string[]) =>
  names.map((name) => ({ code: name.replace(/\W/g, '').toUpperCase(), name }));

/** The lists and additional requests of single providers. */
export const providers: Area = {
  handlers: {
    'user.psp.paymenthot.getBankList': () => [
      { bankId: 11, binCode: '970401', name: { en: 'River Bank', vi: 'Ngân hàng Sông' } },
      { bankId: 12, binCode: '970402', name: { en: 'Lotus Bank', vi: 'Ngân hàng Hoa Sen' } },
    ],
    'user.psp.toppayment.getDepositMethods': () => options('Virtual account', 'QR code', 'E-wallet'),
    'user.psp.toppayment.getWithdrawalBanks': () => options('Bank Central', 'Bank Rakyat', 'Island Savings'),

    'user.psp.korapay.provideOtp': ({ params }) => {
      // A correct code does not complete the payment. It only moves the app on to the prompt, and
      // `confirmStkPrompt` then ends the payment.
      checkCode(params.otpCode);
      return { stkPromtAuthRequired: true, pendingAuth: true };
    },
    'user.psp.korapay.confirmStkPrompt': ({ world, params }) => {
      // A repeated confirmation does no harm, because an ended payment is no longer among the open
      // ones.
      endPayment(world, params.transId);
      return { pendingAuth: false };
    },
    'user.psp.korapay.resendAuthToken': () => {},

    'user.psp.loma.getBanks': () => THAI_BANKS,
    'user.psp.loma.getUserBankAccounts': ({ person: { user } }) => {
      // The account details are sent as a JSON string inside `params`, so the receiver has to
      // parse them. The English name comes from the user's profile, while the Thai name is the
      // same for everyone.
      const names = { bankAccountName: 'สมชาย ใจดี', bankAccountNameEn: `${user.firstName} ${user.lastName}` };
      return [{ params: JSON.stringify({ bankId: '2', bankAccountNumber: '0123456789', ...names }) }];
    },
    'user.psp.nexa.getDepositBanks': () => options('River Bank', 'Orchid Bank'),
    'user.psp.nexa.getWithdrawalBanks': () => options('River Bank', 'Orchid Bank', 'Island Savings'),
    'user.psp.more.getBranches': () =>
      ['Banco del Sol', 'Banco del Puerto'].map((branchName, index) => ({ branchId: index + 1, branchName })),

    'user.psp.centaurum.getPaymentInstructions': ({ world, params: { transId } }) => {
      // The first request for a payment is told to wait and the second gets the QR data, so the
      // app has to ask again to get any further. Later requests keep getting the data.
      if (askedBefore(world).has(transId)) {
        return { status: 'paymentInstructionsReady', qrData: `${checkoutAt(world.address)}?id=${transId}` };
      }
      askedBefore(world).add(transId);
      return { status: 'awaitingPaymentInstructions' };
    },

    'user.psp.globxpay.userExists': ({ person }) => globxPayOf(person).state,
    'user.psp.globxpay.getLookupsData': () => ({
      gender: { 1: 'Male', 2: 'Female' },
      nationalities: { JO: 'Jordanian', EG: 'Egyptian', GB: 'British' },
      kycDocuments: { 1: 'National ID', 2: 'Passport' },
    }),
    'user.psp.globxpay.register': ({ world, person }) => {
      // The later callback changes this same object, so `userExists` first reports `notVerified`
      // and then `existsAndVerified` without another request to register. Replacing the object
      // instead would break that link.
      const registration = globxPayOf(person);
      registration.state = 'notVerified';
      world.later(() => Object.assign(registration, { state: 'existsAndVerified' }));
    },
    'user.psp.globxpay.getWallets': () => ({
      accounts: [
        { accountReference: 'W-7001', accountNumber: '0790007001', swiftCode: 'USD' },
        { accountReference: 'W-7002', accountNumber: '0790007002', swiftCode: 'JOD' },
      ],
    }),
    'user.psp.globxpay.provideOtp': ({ world, params }) => {
      // The code is checked first, so a wrong code is reported as such even if the payment is no
      // longer open.
      checkCode(params.otpCode);
      // `endPayment` silently ignores an unknown id, so this test is what tells the app that the
      // payment has ended or never existed.
      if (!openPayments(world).has(Number(params.transId)))
        throw new Refusal('NotFound', 'This payment is not open');
      endPayment(world, params.transId);
    },
  },

  pages: {
    '/outside/payment-processing/mobile-money': ({ params }) => phoneForm(Number(params.id)),
    '/payment-processing/more': ({ params: { transactionId = '', name = '', publicKey = '' } }) =>
      redirect(`${checkoutAt('')}?${new URLSearchParams({ id: transactionId, name, publicKey })}`),
  },

  people: [
    {
      situation: 'has a Kenyan phone number, which mobile money takes from her profile',
      user: { ...VERIFIED, email: ZURI, firstName: 'Zuri', lastName: 'Kamau', phone: '+254712123456' },
      wallets: [{ balance: 1000 }],
    },
    {
      situation: 'has no phone number, so may type any for mobile money, and is registered at GlobxPay',
      user: { ...VERIFIED, email: KOFI, firstName: 'Kofi', lastName: 'Mensah' },
      wallets: [{ balance: 1000 }],
    },
  ],
};
