/*
 * Collects deposit and withdrawal cases for many regional payment providers into one exported
 * list. A case pairs provider keys with canned replies and saved accounts, the steps that fill the
 * form, and the expected rows, extra values and page or picture. Tables and small builders produce
 * the repetitive cases at module load, and shared constants feed both the input and the
 * expectation, so changing one moves both sides. In a fill step a plain string is typed, { pick }
 * chooses from a list, and a third element is the message expected after that step.
 */
import { API_URL } from '@/core/utils';
import { getDefaultPspCurrency } from '@/ui/constants';
import { type Case, loaded, NOTHING_TO_PAY_BY, PAGE, paidTo, SAVED } from './cases';

/**
 * One pair serves both as a step that types a value and as a row that repeats it.
 */
type Line = [label: string, value: string];
/**
 * Adds the name under which the value is sent, which often differs from the label: 'Account' goes
 * out as fromAccount in one case and as account in another.
 */
type Entry = [label: string, name: string, value: string];

/** Fields that are typed, repeated and sent in one order, after what `first` does. */
const typed = (entries: Entry[], first: Pick<Case, 'fill' | 'rows' | 'extra'> = {}) => {
  // Drops the name, since steps and rows find a field by its label.
  const lines = entries.map(([label, , value]): Line => [label, value]);
  // Arrays need the empty fallback because spreading undefined into an array throws, while an
  // object spread ignores it. With first.extra { toBanking: '02' } and the entry ['Account',
  // 'account', '01'], extra becomes { toBanking: '02', account: '01' }. A name that occurs twice
  // keeps its last value.
  return {
    fill: [...(first.fill ?? []), ...lines],
    rows: [...(first.rows ?? []), ...lines],
    extra: { ...first.extra, ...Object.fromEntries(entries.map(([, name, value]) => [name, value])) },
  };
};

/**
 * Also part of the expected message `${BANK} field is required`, so a new label changes that text
 * too.
 */
const BANK = 'Bank name';
const NUMBER = 'Bank account number';
const PHONE = 'Phone number';
/**
 * Given as the profile phone where the form asks for a number, so that a profile number sent by
 * mistake would differ from the typed one in extra.
 */
const FOREIGN_PHONE = '+447400123456';
/**
 * Takes the picture of the number, not the number itself: '20XXXXXXXXXX' ends the message with "in
 * format 20XXXXXXXXXX".
 */
const notIn = (format: string) => `Please enter a valid ${PHONE} in format ${format}`;
/**
 * The overrides must follow the spread, or the values in loaded would win. The const assertion
 * keeps method as the literal 'get' instead of a plain string.
 */
const plainPage = { ...loaded, method: 'get', webviewOptions: {} } as const;

/**
 * Columns are the country as spelt in the provider key, the number without a plus, the operator as
 * picked, and the code sent for it. With as const the country is a union of literals, so a
 * misspelt comparison below fails to compile.
 */
const KORA = [
  ['Kenya', '254712123456', 'Airtel', 'airtel-ke'],
  ['Ghana', '233231234567', 'MTN', 'mtn-gh'],
  ['Cameroon', '237671234567', 'Orange', 'orange-cm'],
  ['IvoryCoast', '2250123456789', 'Orange', 'orange-ci'],
  ['Tanzania', '255621234567', 'Halopesa', 'halopesa-tz'],
  ['Egypt', '201001234567', 'Vodafone', 'vodafone-eg'],
] as const;

// biome-ignore format: a table
const koraPay = KORA.flatMap(([country, number, operator, code]): Case[] => {
  // Mind the case: 'Korapay' begins the first key and 'KoraPay' the second. Ghana gives
  // KorapayGhanaMobileMoney and KoraPayV2GhanaMobileMoney.
  const [first, second] = [`Korapay${country}MobileMoney`, `KoraPayV2${country}MobileMoney`];
  // The operator is shown by name but sent by code, for example 'MTN' in the row and 'mtn-gh' in
  // extra. Without satisfies the rows would widen to string[][] and lose their pair type.
  const payee = { rows: [['Operator', operator], [PHONE, number]] satisfies Line[], extra: { mobile_operator: code, mobile_number: number } };
  // The deposit types the number and expects extra to be null, though the number still shows in a
  // row. The withdrawal types no number, so the one in its rows has to come from phone, with the
  // plus removed.
  const ofSecond: Case[] = [
    { keys: [second], type: 'deposit', fill: [[PHONE, number]], rows: [[PHONE, number]], extra: null, answer: { id: 7 }, shows: [number] },
    { keys: [second], type: 'withdrawal', phone: `+${number}`, fill: [['Operator', { pick: operator }]], ...payee },
  ];
  // Leaves before the cases for the first key are built, so no KorapayEgyptMobileMoney case
  // exists.
  if (country === 'Egypt') return ofSecond;
  // For these two countries the withdrawal expects the phone to supply the number. Elsewhere the
  // number is typed, first wrongly and then correctly.
  const takesProfile = country === 'Kenya' || country === 'Tanzania';
  // Cuts off the three-digit country code: '255621234567' must appear in the script as
  // ("621234567"). The matcher ignores the rest of the script, and it needs the global expect at
  // import time.
  const script = takesProfile ? expect.stringContaining(`("${number.slice(3)}")`) : '';
  // The wrong number is the right one with a zero in front, so it breaks both the prefix and the
  // length. For Cameroon '0237671234567' is refused with the picture 237XXXXXXXXX, then
  // '237671234567' replaces it.
  return [
    ...ofSecond,
    { keys: [first], type: 'deposit', phone: `+${number}`, answer: { checkout_url: PAGE }, page: { ...loaded, webviewOptions: { injectedJavaScript: script } } },
    { keys: [first], type: 'withdrawal', phone: `+${number}`, ...payee,
      fill: takesProfile ? [['Operator', { pick: operator }]] : [['Operator', { pick: operator }], [PHONE, `0${number}`, notIn(number.slice(0, 3).padEnd(number.length, 'X'))], [PHONE, number]] },
  ];
});

/**
 * The last column tells whether the deposit takes its number from the profile. The const assertion
 * is needed here, since without it each row would be an array of string or boolean and the columns
 * would lose their own types.
 */
const PESAWAY = [
  ['Ghana', '233231234567', 'Vodafone Cash', false],
  ['Kenya', '254712123456', 'MPESA', true],
  ['Tanzania', '255621234567', 'Halo PESA', true],
  ['Uganda', '256712345678', 'Airtel-UG', true],
  ['Zambia', '260955123456', 'MTN Zambia', false],
] as const;

// biome-ignore format: a table
const pesaWay = PESAWAY.flatMap(([country, phoneNumber, channel, takesProfile]): Case[] => {
  // Shared by both directions and reused as the saved account, so a withdrawal must send the
  // stored channel and number unchanged.
  const both = { keys: [`PesaWay${country}`], extra: { channel, phoneNumber } };
  // Ghana and Zambia get the foreign phone and type the number before picking the channel. The
  // other three start from the profile and pick the channel alone.
  return [
    { ...both, type: 'deposit', phone: takesProfile ? `+${phoneNumber}` : FOREIGN_PHONE, answer: { transactionId: 'PW-7' }, shows: ['PW-7'],
      fill: takesProfile ? [['Channel', { pick: channel }]] : [[PHONE, phoneNumber], ['Channel', { pick: channel }]] },
    { ...both, type: 'withdrawal', saved: [both.extra], fill: [[SAVED, { pick: phoneNumber }]], rows: [['Channel', channel], [PHONE, phoneNumber]] },
  ];
});

/**
 * The deposits below use one bank per key, while a single withdrawal case covers these four keys
 * with one bank.
 */
const MALAYSIA = ['AwePayMalaysiaEW', 'AwePayMalaysiaFPX', 'AwePayMalaysiaOB', 'PspFromAwePayMalaysiaQR'];
/**
 * Holds quotes, an ampersand and tags, and is both the reply and the expected customFormHtml, so
 * any escaping on the way would show as a difference.
 */
const HTML = '<p>"Pay" & go</p>';

// biome-ignore format: a table
const awePay = [
  ...([
    ['AwePayMalaysiaEW', 'ShopeePay EWallet', 'SHP.QR.MY'],
    ['AwePayMalaysiaFPX', 'Maybank (FPX)', 'MBB.FPX.MY'],
    ['AwePayMalaysiaOB', 'Maybank', 'MBB.MY'],
    ['PspFromAwePayMalaysiaQR', 'DuitNow QR Pay', 'QR.MY'],
    ['AwePayIndonesiaVA', 'Indonesia Virtual Account', 'VA.ID'],
    ['AwePayIndonesiaQR', 'QR Bank', 'QRIS.QR.ID'],
    ['AwePayVietnamMomoEW', 'Momo QR Payment (QR Service)', 'MM.QR.VN'],
    ['AwePayVietnamOB', 'BIDV Bank', 'BIDV.VN'],
    ['AwePayVietnamQR', 'Techcom Bank (QR Service)', 'TCB.QR.VN'],
  ] as const).map(([key, name, bankCode]): Case => (
    { keys: [key], type: 'deposit', fill: [[BANK, { pick: name }]], rows: [[BANK, name]], extra: { bankCode }, answer: { html: HTML }, page: { url: '', customFormHtml: HTML } }
  )),
  ...([
    [MALAYSIA, 'CITI Bank', 'CITI.MY'],
    [['AwePayIndonesiaVA', 'AwePayIndonesiaQR'], 'Bank Mayapada', 'BMAPA.ID'],
    [['AwePayVietnamMomoEW', 'AwePayVietnamOB', 'AwePayVietnamQR'], 'Agribank', 'VBARD.VN'],
  ] as const).map(([keys, name, bankCode]): Case => {
    // Bank code is left out because it is the one value that changes between the saved account and
    // what is sent.
    const payee = { accountName: 'Ann', accountNumber: '0123', bankCity: 'Port', bankProvince: 'North', bankBranch: 'Main' };
    // The saved code 'GONE' matches no bank, so picking the account must raise the required
    // message, and picking the bank then supplies the code, such as 'VBARD.VN' for Agribank. The
    // keys are copied because as const makes the lists written in the table readonly.
    return { keys: [...keys], type: 'withdrawal', saved: [{ ...payee, bankCode: 'GONE' }], extra: { ...payee, bankCode },
      fill: [[SAVED, { pick: '0123' }, 'Bank code field is required'], [BANK, { pick: name }]],
      rows: [['Account Name', 'Ann'], [NUMBER, '0123'], [BANK, name], ['Bank code', bankCode], ['Bank city', 'Port'], ['Bank province', 'North'], ['Bank branch', 'Main']] };
  }),
];

/**
 * These four ask for nothing beyond bank and account on withdrawal. The deposit shared with seven
 * more keys uses a provider name and public key full of reserved characters to check the query
 * encoding: '&' becomes %26, '+' becomes %2B and '/' becomes %2F.
 */
const MORE = ['MoreEcuador', 'MoreDominicanRepublic', 'MoreGuatemala', 'MoreHonduras'];
/**
 * The id arrives as the number 12 but is expected in extra as the string '12', while the row shows
 * the branch name 'Sol'.
 */
const BRANCHES = { 'user.psp.more.getBranches': [{ branchId: 12, branchName: 'Sol' }] };
/**
 * Expected for '100.5' and gone once '100' is entered, in the deposit as well as in the withdrawal
 * for Argentina and Brazil.
 */
const WHOLE = 'Amount must be a whole number';

/** From saved details, which hold more than any one country asks for. */
// biome-ignore format: a table
const more = (keys: string[], ...asked: [label: string, name: string, value: string | number][]): Case => ({
  keys, type: 'withdrawal', backend: BRANCHES, fill: [[SAVED, { pick: '0123' }]],
  saved: [{ branchId: 12, bankAccount: '0123', bankAccType: 'AHO', bankDocument: 'D1', number: '007', type: 3, issueCountry: 'UY', city: 'Port', streetAndNumber: 'Main 1' }],
  rows: [[BANK, 'Sol'], [NUMBER, '0123'], ...asked.map(([label, , value]): Line => [label, String(value)])],
  extra: { branchId: '12', bankAccount: '0123', ...Object.fromEntries(asked.map(([, name, value]) => [name, value])) },
});
/**
 * The values of this and the next three entries repeat the saved record inside more, so they must
 * change together. An entry passed to more adds a row and a sent value: with STREET alone,
 * streetAndNumber is expected in extra and the saved city is not.
 */
const KIND: Entry = ['Bank account type', 'bankAccType', 'AHO'];
/**
 * A string, because as a number '007' would lose its zeros. Type, in contrast, is sent as a
 * number: Uruguay refuses '4x', then takes '04' and expects 4.
 */
const DOCUMENT: Entry = ['Document Number', 'number', '007'];
const CITY: Entry = ['City', 'city', 'Port'];
const STREET: Entry = ['Street and number', 'streetAndNumber', 'Main 1'];

/**
 * Shared by a deposit, where the South African key joins in, and a withdrawal of their own. There
 * the saved code '044' is sent as it is but shown as 'Access Bank Nigeria'.
 */
const NIGERIA = ['KorapayNigeriaCard', 'KorapayNigeriaBankTransfer', 'KorapayNigeriaPayWithBank'];
/**
 * Both lists are supplied in either direction, with different codes, so reading the wrong one
 * would be noticed: a deposit must send '01' and a withdrawal '02'. The saved code '99' is in
 * neither list and is expected to be kept, with no bank name in its rows.
 */
const NEXA = {
  'user.psp.nexa.getDepositBanks': [{ code: '01', name: 'Paying' }],
  'user.psp.nexa.getWithdrawalBanks': [{ code: '02', name: 'Paid' }],
};
/**
 * Comes first in the deposits that spread it, as typed keeps the order of entries in both steps
 * and rows.
 */
const PLACE: Entry[] = [
  ['Postcode', 'postcode', '0400'],
  ['State', 'state', 'Goa'],
];
/**
 * In the net banking withdrawal the name is set to 'A' and emptied first to raise the required
 * message, and the entry here then fills it again. The Pakistan withdrawal reuses the same values
 * but needs a new wallet number, since the saved '0300123456' has ten digits and eleven are
 * demanded.
 */
const HOLDER: Entry[] = [
  ['Name', 'account_holder_name', 'Ann'],
  ['Account', 'account_number', '0123'],
];
/**
 * The reply carries bare base64 data, and the expected picture has the data URI prefix in front of
 * it. Net banking gets the same checkout_html together with a real checkout_url and expects a page
 * instead.
 */
const PICTURE = { answer: { checkout_url: '', checkout_html: 'AAAA' }, qr: 'data:image/png;base64,AAAA' };

/**
 * Serves as the stored account and as the expected extra. The stored copy is a JSON string with an
 * added stray field that must not be sent on. Its bankId has to equal the id in getBanks; the
 * withdrawal replaces it with 'gone', so the bank must be picked again to restore '5'.
 */
const LOMA_ACCOUNT = {
  bankId: '5',
  bankAccountName: 'แอน',
  bankAccountNameEn: 'Ann',
  bankAccountNumber: '0123',
};
// biome-ignore format: a table
const loma = {
  keys: ['LomaThailand', 'LomaLaos'], extra: LOMA_ACCOUNT,
  backend: {
    'user.psp.loma.getBanks': [{ id: '5', code: 'RVR', nameTh: 'แม่น้ำ', nameEn: 'River' }],
    'user.psp.loma.getUserBankAccounts': [{ params: JSON.stringify({ ...LOMA_ACCOUNT, stray: 1 }) }],
  },
  rows: [['Bank code', 'RVR'], ['Bank Name (TH)', 'แม่น้ำ'], ['Bank Name (EN)', 'River'], ['Bank Account Name (TH)', 'แอน'], ['Bank Account Name (EN)', 'Ann'], [NUMBER, '0123']] satisfies Line[],
};

// biome-ignore format: a table
const globxPay = {
  keys: ['GlobxPay'], extra: { accountReference: 'W-1' },
  backend: { 'user.psp.globxpay.userExists': 'existsAndVerified', 'user.psp.globxpay.getWallets': { accounts: [{ accountReference: 'W-1', accountNumber: '0790', swiftCode: 'XXX' }] } },
  rows: [['Account reference', 'W-1'], ['Account number', '0790']] satisfies Line[],
};

/**
 * The USD entry is this very object, while JOD is a copy with its own pspCurrency. That case picks
 * the USD wallet first and then one without a swiftCode, whose label is just '0790' with no
 * brackets.
 */
const dollars = getDefaultPspCurrency(0);

/**
 * The deposit covers both keys, but the withdrawal built by paidTo is for Instapay alone and has
 * its rows replaced by an empty list.
 */
const CENTAURUM = ['CentaurumEgyptInstapay', 'CentaurumEgyptFawry'];
/**
 * The deposit's own answer holds just an id, so the page address has to come from the qrData of
 * this second reply.
 */
const INSTRUCTIONS = 'user.psp.centaurum.getPaymentInstructions';
/**
 * The two hints differ so that a deposit showing the withdrawal text, or the reverse, would be
 * caught. With CustomBankWithdrawal the hint 'Paid out' is expected under the total as well, after
 * the bank and IBAN.
 */
const hinted = {
  params: {
    hintOnDeposit: { translations: { en: 'Pay in' } },
    hintOnWithdrawal: { translations: { en: 'Paid out' } },
  },
};

// biome-ignore format: a table
export const REGIONAL_CASES: Case[] = [
  ...koraPay,
  { keys: ['KoraPayV2GhanaMobileMoney'], type: 'deposit', about: 'a page before a code', fill: [[PHONE, '254712123456', notIn('233XXXXXXXXX')], [PHONE, '233231234567']],
    rows: [[PHONE, '233231234567']], extra: null, answer: { id: 7, otpAuthRequired: true, redirectToUrl: PAGE }, page: plainPage },
  { keys: [...NIGERIA, 'KorapaySouthAfricaPayWithBank'], type: 'deposit', answer: { checkout_url: PAGE }, page: loaded },
  { keys: NIGERIA, type: 'withdrawal', saved: [{ bank: '044', account: '0123' }], fill: [[SAVED, { pick: '0123' }]],
    rows: [['Account', '0123'], [BANK, 'Access Bank Nigeria']], extra: { bank: '044', account: '0123' } },
  { keys: ['KorapaySouthAfricaPayWithBank'], type: 'withdrawal', fill: [[BANK, { pick: 'Standard Bank' }], ['Account', '0123']],
    rows: [['Account', '0123'], [BANK, 'Standard Bank']], extra: { bank: '051001', account: '0123' } },
  ...pesaWay,

  { keys: ['Fawry'], type: 'deposit', answer: { url: PAGE }, page: loaded },
  { keys: ['Fawry'], type: 'withdrawal', fill: [['National ID', 'A1'], [PHONE, '+201001234567', notIn('20XXXXXXXXXX')], [PHONE, '201001234567']],
    rows: [['National ID', 'A1'], [PHONE, '201001234567']], extra: { phone: '201001234567', national_id: 'A1' } },
  { keys: CENTAURUM, type: 'deposit', backend: { [INSTRUCTIONS]: { status: 'paymentInstructionsReady', qrData: PAGE } }, answer: { id: 7 }, page: plainPage },
  { ...paidTo(['CentaurumEgyptInstapay'], 'Wallet ID', 'number'), rows: [] },
  { keys: ['Bvnk'], type: 'deposit', answer: { redirectUrl: PAGE }, page: { ...loaded, webviewOptions: { sharedCookiesEnabled: true, cacheEnabled: false } } },
  paidTo(['Bvnk'], 'Address', 'address'),

  { ...loma, type: 'deposit', fill: [[SAVED, { pick: 'แอน 0123' }]], answer: { paymentLink: PAGE }, page: loaded },
  { ...loma, type: 'withdrawal', saved: [{ ...LOMA_ACCOUNT, bankId: 'gone' }], fill: [[SAVED, { pick: '0123' }, `${BANK} field is required`], [BANK, { pick: 'River' }]] },
  { keys: ['NexaBankTransfer'], type: 'deposit', backend: NEXA, answer: { redirectUrl: PAGE }, page: loaded,
    ...typed([['Account', 'fromAccount', '012345678-']], { fill: [[BANK, { pick: 'Paying' }], ['Account', '012345678', 'Minimum 10 characters is possible']], rows: [['Bank code', '01'], [BANK, 'Paying']], extra: { fromBank: '01' } }) },
  { keys: ['NexaQr'], type: 'deposit', answer: { qrImageUrl: PAGE }, qr: PAGE },
  { keys: ['NexaBankTransfer'], type: 'withdrawal', backend: NEXA, ...typed([['Account', 'account', '01']], { fill: [[BANK, { pick: 'Paid' }]], rows: [['Bank code', '02'], [BANK, 'Paid']], extra: { toBanking: '02' } }) },
  { keys: ['NexaQr'], type: 'withdrawal', about: 'a saved code that the list lacks', backend: NEXA, saved: [{ toBanking: '99', account: '0456' }],
    fill: [[BANK, { pick: 'Paid' }], [SAVED, { pick: '0456' }]], rows: [['Bank code', '99'], ['Account', '0456']], extra: { toBanking: '99', account: '0456' } },
  ...awePay,

  { keys: ['PG10IndiaNetBanking'], type: 'deposit', ...typed([...PLACE, ['Bank code', 'bank_code', '01']]), answer: { checkout_url: PAGE, checkout_html: 'AAAA' }, page: { url: PAGE, params: {} } },
  { keys: ['PG10IndiaUPIQR'], type: 'deposit', ...typed([...PLACE, ['VPA Address', 'vpa_address', 'ann@upi']]), ...PICTURE },
  { keys: ['PG10PakistanWallet'], type: 'deposit', ...typed(PLACE), ...PICTURE },
  { keys: ['PG10PakistanWallet'], type: 'deposit', ...typed(PLACE), ...NOTHING_TO_PAY_BY },
  { keys: ['PG10IndiaNetBanking'], type: 'withdrawal',
    ...typed([...HOLDER, ['Bank code', 'bank_code', '01'], [BANK, 'bank_name', 'River'], ['Bank branch', 'bank_branch', 'Main']], { fill: [['Name', 'A'], ['Name', '', 'Account Name field is required']] }) },
  { keys: ['PG10PakistanBankTransfer', 'PG10PakistanWallet'], type: 'withdrawal', saved: [{ account_holder_name: 'Ann', account_number: '0123', bank_code: '0300123456', processor_bankcode: 'PK999' }],
    fill: [['Processor Bank Code', { pick: 'HBL' }], [SAVED, { pick: '0123' }, 'Processor Bank Code field is required'],
      ['Processor Bank Code', { pick: 'KEENU Bank' }, "Wallet number must be exactly 11 digits and start with '03'."], ['Wallet Number', '03001234567']],
    rows: [['Name', 'Ann'], ['Account', '0123'], ['Wallet Number', '03001234567'], ['Processor Bank Code', 'PK039'], ['Processor Bank Name', 'KEENU Bank']],
    extra: { account_holder_name: 'Ann', account_number: '0123', bank_code: '03001234567', processor_bankcode: 'PK039' } },
  { keys: ['MobiIndia'], type: 'withdrawal',
    ...typed([['Address', '', 'Main 1'], ['City', '', 'Port'], ['State', '', 'Goa'], ['Postal Code', '', '0400'], ['Account Number', '', '0123'], ['Bank IFSC', '', 'RVR01'], [BANK, '', 'River'], ['Transfer Type', '', 'IMPS']]),
    extra: { beneficiaryDetails: { addressLine: 'Main 1', city: 'Port', state: 'Goa', postalCode: '0400' }, bankDetails: { accountNumber: '0123', bankIFSC: 'RVR01', bankName: 'River', transferType: 'IMPS' } } },

  { keys: [...MORE, 'MoreArgentina', 'MoreBrazil', 'MoreChile', 'MoreColombia', 'MoreMexico', 'MorePeru', 'MoreUruguay'], type: 'deposit', psp: { name: 'More & co' },
    fill: [['Amount to deposit', '100.5', WHOLE], ['Amount to deposit', '100']], answer: { id: 812, publicKey: 'a+b/c=' },
    page: { url: `${API_URL}/payment-processing/more?name=More%20%26%20co&transactionId=812&publicKey=a%2Bb%2Fc%3D`, redirectType: 'url' } },
  { keys: ['MoreEcuador'], type: 'deposit', ...NOTHING_TO_PAY_BY },
  more(MORE),
  { ...more(['MoreArgentina', 'MoreBrazil'], KIND, ['Bank document', 'bankDocument', 'D1']),
    fill: [[SAVED, { pick: '0123' }], ['Amount to withdraw', '100.5', WHOLE], ['Amount to withdraw', '100']] },
  more(['MoreChile', 'MoreColombia'], KIND, DOCUMENT),
  more(['MoreMexico'], STREET),
  more(['MorePeru'], DOCUMENT, ['Type', 'type', 3], CITY, STREET),
  { ...more(['MoreUruguay'], KIND, DOCUMENT, ['Type', 'type', 4], ['Issue Country', 'issueCountry', 'UY'], CITY, STREET),
    fill: [[SAVED, { pick: '0123' }], ['Type', '4x', 'Symbol disallowed'], ['Type', '04']] },

  { ...globxPay, type: 'deposit', fill: [['Account number', { pick: '0790(XXX)' }]], answer: { id: 7, transId: 'GX-7', referenceTransaction: 'REF-7' }, shows: ['GX-7', 'REF-7', 'GlobXpay Code'] },
  { ...globxPay, type: 'deposit', about: 'a wallet without a currency keeps the one before', psp: { currencies: { JOD: { ...dollars, pspCurrency: 'JOD' }, USD: dollars } },
    backend: { 'user.psp.globxpay.userExists': 'existsAndVerified',
      'user.psp.globxpay.getWallets': { accounts: [{ accountReference: 'W-1', accountNumber: '0790' }, { accountReference: 'W-2', accountNumber: '0791', swiftCode: 'USD' }] } },
    fill: [['Account number', { pick: '0791(USD)' }], ['Account number', { pick: '0790' }]], answer: { id: 7 } },
  { ...globxPay, type: 'deposit', fill: [['Account number', { pick: '0790(XXX)' }]], ...NOTHING_TO_PAY_BY },
  { ...globxPay, type: 'withdrawal', saved: [{ accountReference: 'gone' }], shows: ['W-1'],
    fill: [['Account number', { pick: '0790(XXX)' }], [SAVED, { pick: 'gone' }, 'Account number field is required'], ['Account number', { pick: '0790(XXX)' }]] },

  { keys: ['Custom', 'CustomBankWithdrawal'], type: 'deposit', psp: hinted, shows: ['Amount to deposit', 'Pay in'] },
  { keys: ['Custom'], type: 'withdrawal', psp: hinted, shows: ['Paid out'] },
  { keys: ['CustomBankWithdrawal'], type: 'withdrawal', psp: hinted, fill: [[BANK, 'River'], ['IBAN', 'DE01']], extra: { bankName: 'River', bankIBAN: 'DE01' },
    underTotal: [BANK, 'River', 'IBAN', 'DE01', 'Paid out'], shows: ['River', 'DE01', 'Paid out'] },
];
