/*
 * Builds deposit and withdrawal cases for mobile money providers and exports them as one flat
 * list. Two country tables are expanded by flatMap when the module loads, each row giving several
 * cases, and the results are spread among cases written by hand. The global expect must therefore
 * exist before this module is imported.
 */
import { type Case, enter, format, loaded, PAGE, PHONE, pick, plainPage, SAVED } from './case';

const KORA = [
  ['Kenya', '254712123456', 'Airtel', 'airtel-ke'],
  ['Ghana', '233231234567', 'MTN', 'mtn-gh'],
  ['Cameroon', '237671234567', 'Orange', 'orange-cm'],
  ['IvoryCoast', '2250123456789', 'Orange', 'orange-ci'],
  ['Tanzania', '255621234567', 'Halopesa', 'halopesa-tz'],
  ['Egypt', '201001234567', 'Vodafone', 'vodafone-eg'],
] as const;

const koraPay = KORA.flatMap(([country, number, operator, code]): Case[] => {
  // The two key families differ in case as well as in the V2 part: Kenya gives
  // KorapayKenyaMobileMoney and KoraPayV2KenyaMobileMoney.
  const [first, second] = [`Korapay${country}MobileMoney`, `KoraPayV2${country}MobileMoney`];
  const payee = {
    rows: { Operator: operator, [PHONE]: number },
    extra: { mobile_operator: code, mobile_number: number },
  };
  const ofSecond: Case[] = [
    {
      keys: [second],
      type: 'deposit',
      fill: [enter(PHONE, number)],
      rows: { [PHONE]: number },
      extra: null,
      response: { id: 7 },
      shows: [number],
    },
    { keys: [second], type: 'withdrawal', phone: `+${number}`, fill: [pick('Operator', operator)], ...payee },
  ];
  // Egypt yields two cases, the other five countries four, so the table makes 22.
  if (country === 'Egypt') return ofSecond;

  const takesProfile = country === 'Kenya' || country === 'Tanzania';
  // The script is expected to hold the number without its three-digit country code: '254712123456'
  // gives ("712123456").
  const script = takesProfile ? expect.stringContaining(`("${number.slice(3)}")`) : '';
  // Keeps three digits and fills up to the number's own length, so Ghana gives 233XXXXXXXXX and
  // the longer IvoryCoast number gets ten X's.
  const picture = number.slice(0, 3).padEnd(number.length, 'X');
  return [
    ...ofSecond,
    {
      keys: [first],
      type: 'deposit',
      phone: `+${number}`,
      response: { checkout_url: PAGE },
      page: { ...loaded, webviewOptions: { injectedJavaScript: script } },
    },
    {
      keys: [first],
      type: 'withdrawal',
      phone: `+${number}`,
      ...payee,
      fill: takesProfile
        ? [pick('Operator', operator)]
        : [
            pick('Operator', operator),
            enter(PHONE, `0${number}`, format(PHONE, picture)),
            enter(PHONE, number),
          ],
    },
  ];
});

/**
 * Stands in the profile where the number must be typed, so extra shows whether the typed number
 * was the one used.
 */
const FOREIGN_PHONE = '+447400123456';
const PESAWAY = [
  ['Ghana', '233231234567', 'Vodafone Cash', false],
  ['Kenya', '254712123456', 'MPESA', true],
  ['Tanzania', '255621234567', 'Halo PESA', true],
  ['Uganda', '256712345678', 'Airtel-UG', true],
  ['Zambia', '260955123456', 'MTN Zambia', false],
] as const;

const pesaWay = PESAWAY.flatMap(([country, phoneNumber, channel, takesProfile]): Case[] => {
  // The same extra doubles as the saved account of the withdrawal, so picking it must send back
  // exactly what was stored.
  const both = { keys: [`PesaWay${country}`], extra: { channel, phoneNumber } };
  return [
    {
      ...both,
      type: 'deposit',
      phone: takesProfile ? `+${phoneNumber}` : FOREIGN_PHONE,
      fill: takesProfile ? [pick('Channel', channel)] : [enter(PHONE, phoneNumber), pick('Channel', channel)],
      response: { transactionId: 'PW-7' },
      shows: ['PW-7'],
    },
    {
      ...both,
      type: 'withdrawal',
      saved: [both.extra],
      fill: [pick(SAVED, phoneNumber)],
      rows: { Channel: channel, [PHONE]: phoneNumber },
    },
  ];
});

/**
 * Names both the request the withdrawal makes and the backend reply to it, so the two cannot drift
 * apart.
 */
const PAYPORT_START = 'user.psp.payport.initiateWalletWithdrawal';

/**
 * Refused numbers miss the length by one digit: '+20123456789' is one short of +20XXXXXXXXXX, and
 * '011234567890' is one too long for 01XXXXXXXXX.
 */
export const mobileMoney: Case[] = [
  {
    keys: ['PraxisCentiwise'],
    type: 'deposit',
    fill: [enter(PHONE, '+20123456789', format(PHONE, '+20XXXXXXXXXX')), enter(PHONE, '+201234567890')],
    underTotal: [PHONE, '+201234567890'],
    extra: { phone: '+201234567890' },
    response: { id: 7, redirect_url: PAGE },
    page: { url: PAGE, params: {} },
  },

  { keys: ['Payport'], type: 'deposit', response: { url: PAGE }, page: loaded },
  {
    keys: ['Payport'],
    type: 'withdrawal',
    fill: [enter(PHONE, '011234567890', format(PHONE, '01XXXXXXXXX')), enter(PHONE, '01123456789')],
    rows: { [PHONE]: '01123456789' },
    extra: { phone: '01123456789' },
    ownRequest: PAYPORT_START,
    backend: { [PAYPORT_START]: { url: PAGE } },
    page: { ...plainPage, method: 'post' },
  },

  ...koraPay,
  {
    keys: ['KoraPayV2GhanaMobileMoney'],
    type: 'deposit',
    about: 'with a page, although a code could confirm the payment too',
    fill: [enter(PHONE, '254712123456', format(PHONE, '233XXXXXXXXX')), enter(PHONE, '233231234567')],
    rows: { [PHONE]: '233231234567' },
    extra: null,
    response: { id: 7, otpAuthRequired: true, redirectToUrl: PAGE },
    page: plainPage,
  },
  ...pesaWay,
];
