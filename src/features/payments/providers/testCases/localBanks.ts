/*
 * Describes, as data, how the wizard must behave for local bank methods: the entries, the summary,
 * the request and what follows the response. Most providers have an array of their own, written
 * out or made by the builders from families, and localBanks joins these arrays into the one
 * exported list. Several constants serve both as input, such as saved details or backend answers,
 * and as the expected extra or rows, so changing one moves both sides of a case. Where a case
 * spreads a shared part, the properties after the spread replace it.
 */
import { API_URL } from '@/core/utils';
import {
  BANK,
  BANK_ACCOUNT,
  type Case,
  enter,
  enterAll,
  format,
  loaded,
  NOTHING_TO_PAY_BY,
  PAGE,
  PHONE,
  PICTURE,
  paidTo,
  pick,
  required,
  SAVED,
  uncached,
} from './case';
import {
  awePayDeposit,
  awePayWithdrawal,
  korapayNigeria,
  ofaPayDeposit,
  ofaPayWithdrawal,
  pg10Deposit,
  pg10ToPakistan,
} from './families';

/**
 * Used for two providers that name the value differently in the request: pixKey for LaFinteca and
 * pixAccount for Smilepayz.
 */
const PIX = 'Recipient Pix Account';
/**
 * Eleven digits, as the format XXXXXXXXXXX demands. It must stay a string, or the leading zero
 * would be lost in the request.
 */
const CPF = '01234567890';
/**
 * Fourteen digits, the longer length in XXXXXXXXXXX(XXX). With 4567 appended it has the 18 digits
 * of a valid clabe, and with 456 one too few.
 */
const CNPJ = '01234567890123';

/**
 * Wraps a text in the shape that captions and messages have in a method's params. The screen shows
 * the en text, but a request may carry the whole object, as field1Name does for BrimoraDepository.
 */
const inEnglish = (en: string) => ({ translations: { en } });

/**
 * Each deposit method has its own case because similar names stand for different codes: Maybank
 * (FPX) must send MBB.FPX.MY, but Maybank sends MBB.MY. Withdrawals are grouped by country, as
 * those methods expect the same bank.
 */
const awePayCases: Case[] = [
  awePayDeposit('AwePayMalaysiaFPX', 'Maybank (FPX)', 'MBB.FPX.MY'),
  awePayDeposit('AwePayMalaysiaOB', 'Maybank', 'MBB.MY'),
  awePayDeposit('PspFromAwePayMalaysiaQR', 'DuitNow QR Pay', 'QR.MY'),
  awePayDeposit('AwePayIndonesiaVA', 'Indonesia Virtual Account', 'VA.ID'),
  awePayDeposit('AwePayIndonesiaQR', 'QR Bank', 'QRIS.QR.ID'),
  awePayDeposit('AwePayVietnamOB', 'BIDV Bank', 'BIDV.VN'),
  awePayDeposit('AwePayVietnamQR', 'Techcom Bank (QR Service)', 'TCB.QR.VN'),
  awePayWithdrawal(
    ['AwePayMalaysiaFPX', 'AwePayMalaysiaOB', 'PspFromAwePayMalaysiaQR'],
    'CITI Bank',
    'CITI.MY',
  ),
  awePayWithdrawal(['AwePayIndonesiaVA', 'AwePayIndonesiaQR'], 'Bank Mayapada', 'BMAPA.ID'),
  awePayWithdrawal(['AwePayVietnamOB', 'AwePayVietnamQR'], 'Agribank', 'VBARD.VN'),
];

/**
 * The captions in field1 and field2 become the labels Holder and Town. The spaces around Union
 * matter: the list and the summary show the trimmed name, while the request must carry ' Union '
 * exactly as it stands here.
 */
const DEPOSITORY = {
  ifscCode: 'X',
  field1: inEnglish('Holder'),
  field2: inEnglish('Town'),
  banksList: [' Union '],
  withdrawalSuccess: inEnglish('On its way'),
};
/**
 * Without params the bank is typed, and with a banksList it is picked. The saved details in the
 * last case have no bank, so the step asks for one. Their old field1Name must give way to the
 * current caption and isInternal must become true, whatever was saved. Town may stay empty after
 * it is cleared, and then appears neither on the summary nor in the request.
 */
const brimoraDepositoryCases: Case[] = [
  {
    keys: ['BrimoraDepository'],
    type: 'deposit',
    psp: { params: { depositSuccess: inEnglish('Thank you') } },
    proof: true,
    shows: ['Thank you'],
  },
  {
    keys: ['BrimoraDepository'],
    type: 'withdrawal',
    fill: [
      enter(BANK_ACCOUNT, '0123'),
      enter(BANK, 'Harbour'),
      enter(BANK, '', required(BANK)),
      enter(BANK, 'Union'),
    ],
    rows: { [BANK]: 'Union', [BANK_ACCOUNT]: '0123' },
    extra: { bankName: 'Union', bankAccountNumber: '0123', isInternal: true },
  },
  {
    keys: ['BrimoraDepository'],
    type: 'withdrawal',
    about: 'with the fields from the method’s `params`',
    psp: { params: DEPOSITORY },
    saved: [
      {
        ifscCode: 'U1',
        field1: 'Ann',
        field1Name: inEnglish('Old caption'),
        field2: 'Pune',
        bankAccountNumber: '0123',
        isInternal: false,
      },
    ],
    fill: [pick(SAVED, '0123', required(BANK)), pick(BANK, 'Union'), enter('Town', '')],
    rows: { 'IFSC code': 'U1', Holder: 'Ann', [BANK]: 'Union', [BANK_ACCOUNT]: '0123' },
    extra: {
      ifscCode: 'U1',
      field1: 'Ann',
      field1Name: DEPOSITORY.field1,
      bankName: ' Union ',
      bankAccountNumber: '0123',
      isInternal: true,
    },
    shows: ['On its way'],
  },
];

/**
 * Holds the hints for both directions, so each case can tell whether the wizard picks the one for
 * its own type.
 */
const hinted = { params: { hintOnDeposit: inEnglish('Pay in'), hintOnWithdrawal: inEnglish('Paid out') } };
/**
 * The bank withdrawal expects its details below the total instead of in rows. Since underTotal is
 * exact, labels and values alternate there as separate texts, and the hint comes last.
 */
const customCases: Case[] = [
  {
    keys: ['Custom', 'CustomBankWithdrawal'],
    type: 'deposit',
    psp: hinted,
    shows: ['Amount to deposit'],
    selectable: ['Pay in'],
  },
  { keys: ['Custom'], type: 'withdrawal', psp: hinted, shows: ['Paid out'] },
  {
    keys: ['CustomBankWithdrawal'],
    type: 'withdrawal',
    psp: hinted,
    fill: [enter(BANK, 'River'), enter('IBAN', 'DE01')],
    extra: { bankName: 'River', bankIBAN: 'DE01' },
    underTotal: [BANK, 'River', 'IBAN', 'DE01', 'Paid out'],
    shows: ['River', 'DE01', 'Paid out'],
  },
];

/**
 * Picking the saved details must restore only the email. The document type CNPJ and the number
 * 0-1, entered earlier, have to survive although the saved details contain CPF and 9.
 */
const ebanxCases: Case[] = [
  { keys: ['Ebanx'], type: 'deposit', response: { redirect_url: PAGE }, page: loaded },
  {
    keys: ['Ebanx'],
    type: 'withdrawal',
    saved: [{ pixEmail: 'ann@lee.example', documentType: 'CPF', documentNumber: '9' }],
    fill: [
      pick('Document Type', 'CNPJ'),
      enter('Document Number', '0-1'),
      enter('Email', 'ann@lee', 'Invalid email address'),
      pick(SAVED, 'ann@lee.example'),
    ],
    rows: { Email: 'ann@lee.example', 'Document Type': 'CNPJ', 'Document Number': '0-1' },
    extra: { pixEmail: 'ann@lee.example', documentType: 'CNPJ', documentNumber: '0-1' },
  },
];

/**
 * The deposit page takes its address from the method's params and not from the response, whose
 * fields all become the page's params. The account number may mix letters and digits, as in ab01,
 * but a space is refused.
 */
const ezyWayCases: Case[] = [
  {
    keys: ['EzyWay'],
    type: 'deposit',
    psp: { params: { address: PAGE } },
    response: { id: 7, reference: 'r' },
    page: { url: PAGE, params: { id: 7, reference: 'r' } },
  },
  {
    keys: ['EzyWay'],
    type: 'withdrawal',
    fill: [
      enter(BANK_ACCOUNT, '12 3', 'Symbol disallowed'),
      enter(BANK_ACCOUNT, '', required(BANK_ACCOUNT)),
      enter(BANK_ACCOUNT, 'ab01'),
    ],
    rows: { [BANK_ACCOUNT]: 'ab01' },
    extra: { bankAccountNumber: 'ab01' },
  },
];

/**
 * Shares the code 065 with another bank in the list, so the code alone cannot identify it. The
 * choice must be kept by name for the summary and bankAccountName to match.
 */
const THANACHART = 'Thanachart Bank Public Company Limited (TBANK)';
/**
 * No entry fills these two keys, yet the request must contain both, because extra is compared
 * exactly.
 */
const NO_BRANCH = { branchCode: 'string', branchName: 'string' };
/**
 * Picking saved details replaces the bank and the account number but not a name that is already
 * typed: Ann stays, although Bo was saved. The saved code 999 must be kept with its saved name
 * even though the list has no such bank.
 */
const happyPayCases: Case[] = [
  { keys: ['HappyPay'], type: 'deposit', response: { qrBase64: 'AAAA' }, qr: PICTURE },
  {
    keys: ['HappyPay'],
    type: 'withdrawal',
    about: 'with the second of two banks that have the same code',
    fill: [enter('Name', 'Ann'), pick(BANK, THANACHART), enter(BANK_ACCOUNT, '0123')],
    rows: { Name: 'Ann', [BANK_ACCOUNT]: '0123', [BANK]: THANACHART },
    extra: {
      name: 'Ann',
      bankCode: '065',
      bankAccountName: THANACHART,
      bankAccountNumber: '0123',
      ...NO_BRANCH,
    },
  },
  {
    keys: ['HappyPay'],
    type: 'withdrawal',
    about: 'with a saved bank code that is not in the list',
    saved: [{ name: 'Bo', bankCode: '999', bankAccountName: 'Gone Bank', bankAccountNumber: '0456' }],
    fill: [enter('Name', 'Ann'), pick(BANK, THANACHART), pick(SAVED, '0456')],
    rows: { Name: 'Ann', [BANK_ACCOUNT]: '0456', [BANK]: 'Gone Bank' },
    extra: {
      name: 'Ann',
      bankCode: '999',
      bankAccountName: 'Gone Bank',
      bankAccountNumber: '0456',
      ...NO_BRANCH,
    },
  },
];

/**
 * The month argument counts from zero, so 2 is March. The date is built in local time and sent as
 * UTC, and the result step must turn it back into local time, so 21:07 is right in any time zone.
 * The withdrawal replaces only the entries of paidTo, so the last one must stay 0012345, the
 * default value that its rows and extra still expect.
 */
const indoCases: Case[] = [
  {
    keys: ['Indo'],
    type: 'deposit',
    response: { vaNumber: '00880', expirationTime: new Date(2024, 2, 5, 21, 7).toISOString() },
    shows: ['Amount to deposit', '05.03.2024 21:07', 'How to pay'],
    selectable: ['00880'],
  },
  {
    ...paidTo(['Indo'], 'Recipient virtual account', 'recipient_account'),
    fill: [
      enter('Recipient virtual account', '1-2', 'Symbol disallowed'),
      enter('Recipient virtual account', '0012345'),
    ],
  },
];

/**
 * The South African withdrawal picks its bank from the list, whereas the Nigerian one restores it
 * from saved details. In both, the summary shows a name and the request carries a code, such as
 * 051001 for Standard Bank.
 */
const korapayCases: Case[] = [
  ...korapayNigeria(['KorapayNigeriaBankTransfer', 'KorapayNigeriaPayWithBank']),
  {
    keys: ['KorapaySouthAfricaPayWithBank'],
    type: 'deposit',
    response: { checkout_url: PAGE },
    page: loaded,
  },
  {
    keys: ['KorapaySouthAfricaPayWithBank'],
    type: 'withdrawal',
    fill: [pick(BANK, 'Standard Bank'), enter('Account', '0123')],
    rows: { Account: '0123', [BANK]: 'Standard Bank' },
    extra: { bank: '051001', account: '0123' },
  },
];

/**
 * The Pix response holds both a code and an address. The code must win: no page opens, and the
 * result step draws the QR and offers the text for copying. A CPF number with dots and a hyphen is
 * refused instead of being stripped to its digits, and it travels under the key number.
 */
const laFintecaCases: Case[] = [
  {
    keys: ['LaFintecaBrazilPix'],
    type: 'deposit',
    response: { code: 'pay', redirectUrl: PAGE },
    shows: ['Copy info'],
    qr: true,
  },
  { keys: ['LaFintecaMexico'], type: 'deposit', response: { code: '', redirectUrl: PAGE }, page: loaded },
  {
    keys: ['LaFintecaBrazilPix'],
    type: 'withdrawal',
    fill: [
      enter(PIX, 'key'),
      enter('CPF number', '012.345.678-90', format('CPF number', 'XXXXXXXXXXX')),
      enter('CPF number', CPF),
    ],
    rows: { [PIX]: 'key', 'CPF number': CPF },
    extra: { pixKey: 'key', number: CPF },
  },
  {
    ...paidTo(['LaFintecaMexico'], BANK_ACCOUNT, 'clabe', `${CNPJ}4567`),
    fill: [
      enter(BANK_ACCOUNT, `${CNPJ}456`, format(BANK_ACCOUNT, 'WWWXXXYYYYYYYYYYYZ')),
      enter(BANK_ACCOUNT, `${CNPJ}4567`),
    ],
  },
];

/**
 * The account as the request must carry it. It refers to the bank only by id, so the bank's code
 * and names on the summary have to come from getBanks.
 */
const LOMA_ACCOUNT = {
  bankId: '5',
  bankAccountName: 'แอน',
  bankAccountNameEn: 'Ann',
  bankAccountNumber: '0123',
};
/**
 * The user's accounts arrive with their params as JSON text, which must be parsed first. The
 * additional key stray must not reach the request, since extra allows only the fields of
 * LOMA_ACCOUNT.
 */
const loma = {
  keys: ['LomaThailand', 'LomaLaos'],
  extra: LOMA_ACCOUNT,
  backend: {
    'user.psp.loma.getBanks': [{ id: '5', code: 'RVR', nameTh: 'แม่น้ำ', nameEn: 'River' }],
    'user.psp.loma.getUserBankAccounts': [{ params: JSON.stringify({ ...LOMA_ACCOUNT, stray: 1 }) }],
  },
  rows: {
    'Bank code': 'RVR',
    'Bank Name (TH)': 'แม่น้ำ',
    'Bank Name (EN)': 'River',
    'Bank Account Name (TH)': 'แอน',
    'Bank Account Name (EN)': 'Ann',
    [BANK_ACCOUNT]: '0123',
  },
};
/**
 * The two directions offer different saved entries. A deposit lists the accounts from the backend
 * by Thai name and number, แอน 0123, and a withdrawal lists earlier withdrawals by number alone.
 * The bank id gone matches no bank, so the step asks for one, and River then supplies id 5.
 */
const lomaCases: Case[] = [
  {
    ...loma,
    type: 'deposit',
    fill: [pick(SAVED, 'แอน 0123')],
    response: { paymentLink: PAGE },
    page: loaded,
  },
  {
    ...loma,
    type: 'withdrawal',
    saved: [{ ...LOMA_ACCOUNT, bankId: 'gone' }],
    fill: [pick(SAVED, '0123', required(BANK)), pick(BANK, 'River')],
  },
];

/**
 * Keyed by the labels on the screen, since the same object is both typed and expected on the
 * summary. Its key order is therefore the order of the entries and of the rows.
 */
const MOBI_PAYEE = {
  Address: 'Main 1',
  City: 'Port',
  State: 'Goa',
  'Postal Code': '0400',
  'Account Number': '0123',
  'Bank IFSC': 'RVR01',
  [BANK]: 'River',
  'Transfer Type': 'IMPS',
};
/**
 * The form and the summary are flat, but the request must split the fields into two groups: the
 * address under beneficiaryDetails, and the account, bank and transfer type under bankDetails.
 */
const mobiCases: Case[] = [
  {
    keys: ['MobiIndia'],
    type: 'withdrawal',
    fill: enterAll(MOBI_PAYEE),
    rows: MOBI_PAYEE,
    extra: {
      beneficiaryDetails: { addressLine: 'Main 1', city: 'Port', state: 'Goa', postalCode: '0400' },
      bankDetails: { accountNumber: '0123', bankIFSC: 'RVR01', bankName: 'River', transferType: 'IMPS' },
    },
  },
];

/**
 * These countries ask for nothing beyond the branch and the account number, so their withdrawal
 * calls more without further fields.
 */
const MORE = ['MoreEcuador', 'MoreDominicanRepublic', 'MoreGuatemala', 'MoreHonduras'];
/**
 * The id is a number here and in the saved details, but the request must carry it as the text
 * '12'. The summary shows the branch name Sol under the bank's label.
 */
const BRANCHES = { 'user.psp.more.getBranches': [{ branchId: 12, branchName: 'Sol' }] };
/**
 * Deposits and withdrawals refuse 100.5 with the same message.
 */
const WHOLE = 'Amount must be a whole number';

/**
 * The label is the one on the summary and the name is the key in the request. The type of value
 * matters: 3 is shown as '3', but must be sent as a number.
 */
type Asked = [label: string, name: string, value: string | number];

/** Fills the form from saved details, which contain more fields than any country asks for. */
const more = (keys: string[], ...asked: Asked[]): Case => ({
  keys,
  type: 'withdrawal',
  backend: BRANCHES,
  fill: [pick(SAVED, '0123')],
  saved: [
    {
      branchId: 12,
      bankAccount: '0123',
      bankAccType: 'AHO',
      bankDocument: 'D1',
      number: '007',
      type: 3,
      issueCountry: 'UY',
      city: 'Port',
      streetAndNumber: 'Main 1',
    },
  ],
  rows: {
    [BANK]: 'Sol',
    [BANK_ACCOUNT]: '0123',
    ...Object.fromEntries(asked.map(([label, , value]) => [label, String(value)])),
  },
  extra: {
    branchId: '12',
    bankAccount: '0123',
    ...Object.fromEntries(asked.map(([, name, value]) => [name, value])),
  },
});

/**
 * This and the next three repeat values from the saved details in more. Picking those details is
 * what fills the form, so a value changed in only one of the two places no longer matches.
 */
const KIND: Asked = ['Bank account type', 'bankAccType', 'AHO'];
/**
 * Stays a string, because the leading zeros must reach the request.
 */
const DOCUMENT: Asked = ['Document Number', 'number', '007'];
const CITY: Asked = ['City', 'city', 'Port'];
const STREET: Asked = ['Street and number', 'streetAndNumber', 'Main 1'];

/**
 * The address must encode each value: More & co becomes More%20%26%20co, and the key a+b/c=
 * becomes a%2Bb%2Fc%3D. Unencoded, the ampersand would end the name early. A fill after the spread
 * replaces the one from more, so it has to pick the saved details again before its own entries.
 * For Uruguay, 4x is refused and 04 replaces the saved type 3, arriving as the number 4.
 */
const moreCases: Case[] = [
  {
    keys: [
      ...MORE,
      'MoreArgentina',
      'MoreBrazil',
      'MoreChile',
      'MoreColombia',
      'MoreMexico',
      'MorePeru',
      'MoreUruguay',
    ],
    type: 'deposit',
    psp: { name: 'More & co' },
    fill: [enter('Amount to deposit', '100.5', WHOLE), enter('Amount to deposit', '100')],
    response: { id: 812, publicKey: 'a+b/c=' },
    page: {
      url: `${API_URL}/payment-processing/more?name=More%20%26%20co&transactionId=812&publicKey=a%2Bb%2Fc%3D`,
      redirectType: 'url',
    },
  },
  { keys: ['MoreEcuador'], type: 'deposit', ...NOTHING_TO_PAY_BY },
  more(MORE),
  {
    ...more(['MoreArgentina', 'MoreBrazil'], KIND, ['Bank document', 'bankDocument', 'D1']),
    fill: [
      pick(SAVED, '0123'),
      enter('Amount to withdraw', '100.5', WHOLE),
      enter('Amount to withdraw', '100'),
    ],
  },
  more(['MoreChile', 'MoreColombia'], KIND, DOCUMENT),
  more(['MoreMexico'], STREET),
  more(['MorePeru'], DOCUMENT, ['Type', 'type', 3], CITY, STREET),
  {
    ...more(
      ['MoreUruguay'],
      KIND,
      DOCUMENT,
      ['Type', 'type', 4],
      ['Issue Country', 'issueCountry', 'UY'],
      CITY,
      STREET,
    ),
    fill: [pick(SAVED, '0123'), enter('Type', '4x', 'Symbol disallowed'), enter('Type', '04')],
  },
];

/**
 * Both lists are given to every Nexa case that needs a backend, with different codes and names, so
 * reading the list of the other direction would show up as a mismatch.
 */
const NEXA = {
  'user.psp.nexa.getDepositBanks': [{ code: '01', name: 'Paying' }],
  'user.psp.nexa.getWithdrawalBanks': [{ code: '02', name: 'Paid' }],
};
/**
 * The minimum of 10 characters counts any character: 012345678 has nine and fails, and a hyphen as
 * the tenth makes it pass. The withdrawal accepts 01, so the limit does not apply there. The
 * directions also use different keys, fromBank and fromAccount against toBanking and account. A
 * saved code that is not in the list replaces the picked bank and is sent as it is, but the
 * summary then has no row for the bank's name.
 */
const nexaCases: Case[] = [
  {
    keys: ['NexaBankTransfer'],
    type: 'deposit',
    backend: NEXA,
    response: { redirectUrl: PAGE },
    page: loaded,
    fill: [
      pick(BANK, 'Paying'),
      enter('Account', '012345678', 'Minimum 10 characters is possible'),
      enter('Account', '012345678-'),
    ],
    rows: { 'Bank code': '01', [BANK]: 'Paying', Account: '012345678-' },
    extra: { fromBank: '01', fromAccount: '012345678-' },
  },
  { keys: ['NexaQr'], type: 'deposit', response: { qrImageUrl: PAGE }, qr: PAGE },
  {
    keys: ['NexaBankTransfer'],
    type: 'withdrawal',
    backend: NEXA,
    fill: [pick(BANK, 'Paid'), enter('Account', '01')],
    rows: { 'Bank code': '02', [BANK]: 'Paid', Account: '01' },
    extra: { toBanking: '02', account: '01' },
  },
  {
    keys: ['NexaQr'],
    type: 'withdrawal',
    about: 'with a saved bank code that is not in the list',
    backend: NEXA,
    saved: [{ toBanking: '99', account: '0456' }],
    fill: [pick(BANK, 'Paid'), pick(SAVED, '0456')],
    rows: { 'Bank code': '99', Account: '0456' },
    extra: { toBanking: '99', account: '0456' },
  },
];

/**
 * Of the two banks in the response, the result step must start with the first, BIDV, and show its
 * picture. The second address differs by a final 2, so a mix-up is noticed. The saved entry is
 * picked by its bank code, not by its account number.
 */
const ninePayCases: Case[] = [
  {
    keys: ['NinePay'],
    type: 'deposit',
    response: {
      banks: [
        { id: 1, name: 'BIDV', qr_code_url: PAGE },
        { id: 2, name: 'ACB', qr_code_url: `${PAGE}2` },
      ],
    },
    shows: ['BIDV'],
    qr: PAGE,
  },
  {
    keys: ['NinePay'],
    type: 'withdrawal',
    saved: [{ bankCode: 'VPBANK', accountNo: '0123' }],
    fill: [pick(SAVED, 'VPBANK')],
    rows: { [BANK]: 'VPBANK - Vietnam Prosperity Bank', [BANK_ACCOUNT]: '0123' },
    extra: { bankCode: 'VPBANK', accountNo: '0123' },
  },
];

/**
 * Adds the choice of a bank to the plain OfaPay deposit, whose response and page stay the same.
 * Unlike a withdrawal, it sends no account number.
 */
const ofaPayFromBank = (key: string, bankNo: string, bankName: string): Case => ({
  ...ofaPayDeposit([key]),
  fill: [pick(BANK, bankName)],
  rows: { [BANK]: bankName },
  extra: { bankNo, bankName },
});

/**
 * The bank numbers are texts whose form depends on the method: OfaPayVietnamVietQR expects 133,
 * while OfaPayVietnamOB expects VBARD. That is why these two share a deposit case but not a
 * withdrawal case.
 */
const ofaPayCases: Case[] = [
  ofaPayFromBank('OfaPayIndonesiaOB', 'BNI', 'Bank Negara Indonesia'),
  ofaPayFromBank('OfaPayIndonesiaVA', 'PRMT', 'Bank Permata'),
  ofaPayDeposit(['OfaPayVietnamOB', 'OfaPayVietnamVietQR']),
  ofaPayWithdrawal(['OfaPayIndonesiaOB', 'OfaPayIndonesiaVA'], 'UOB', 'Bank UOB'),
  ofaPayWithdrawal(['OfaPayVietnamVietQR'], '133', 'Saigon – Hanoi Commercial Joint Stock Bank'),
  ofaPayWithdrawal(['OfaPayVietnamOB'], 'VBARD', 'Agribank'),
];

/**
 * The response holds bare base64 data, which must get the prefix of a PNG data address before it
 * can be shown. The summary starts with the account number although the bank is entered first.
 */
const one2PayCases: Case[] = [
  { keys: ['One2Pay'], type: 'deposit', response: { qrCode: 'AAAA' }, qr: PICTURE },
  {
    keys: ['One2Pay'],
    type: 'withdrawal',
    fill: [pick(BANK, 'KASIKORNBANK'), enter(BANK_ACCOUNT, '0123'), enter('Name', 'Ann')],
    rows: { [BANK_ACCOUNT]: '0123', [BANK]: 'KASIKORNBANK', Name: 'Ann' },
    extra: { bankcode: '004', bankname: 'KASIKORNBANK', bankacc: '0123', accname: 'Ann' },
  },
];

/**
 * A bank has two codes, and a withdrawal must send both. The name is an object by language, and
 * the cases pick the English one.
 */
const HOT_BANKS = {
  'user.psp.paymenthot.getBankList': [{ bankId: '11', binCode: '0970', name: { en: 'River', vi: 'Sông' } }],
};
/**
 * The address is nested in result, and the page needs one more flag than uncached has. A listed
 * bank appears on the summary with its id, River (11). A saved bank that has left the list has no
 * name to show, so both its saved entry and its row read 12, and its binCode 0971 comes from the
 * saved details.
 */
const paymentHotCases: Case[] = [
  {
    keys: ['PaymentHot'],
    type: 'deposit',
    response: { result: { redirectUrl: PAGE } },
    page: { ...uncached, allowFileDownloadInterception: true },
  },
  {
    keys: ['PaymentHot'],
    type: 'withdrawal',
    backend: HOT_BANKS,
    fill: [pick(BANK, 'River'), enter(BANK_ACCOUNT, '0123')],
    rows: { [BANK]: 'River (11)', 'Bank code': '0970', [BANK_ACCOUNT]: '0123' },
    extra: { bankId: '11', binCode: '0970', bankRefNumber: '0123' },
  },
  {
    keys: ['PaymentHot'],
    type: 'withdrawal',
    about: 'with a saved bank that is no longer in the list',
    backend: HOT_BANKS,
    saved: [{ bankId: '12', binCode: '0971', bankRefNumber: '0456' }],
    fill: [pick(BANK, 'River'), pick(SAVED, '12')],
    rows: { [BANK]: '12', 'Bank code': '0971', [BANK_ACCOUNT]: '0456' },
    extra: { bankId: '12', binCode: '0971', bankRefNumber: '0456' },
  },
];

/**
 * Holds the values by label, for typing and for the summary. They must equal those in numbers,
 * which has the same values by request key.
 */
const NUMBERS = { Account: '0123', 'Document Number': '0456' };
const numbers = { accountNumber: '0123', documentNumber: '0456' };
/**
 * Types that no entry picks must still be sent: Mexico expects CURP as 40 and General as 0001, and
 * Brazil expects CPF as 1. Despite its name, bankName carries a code, such as 40021 for HSBC. In
 * the Mexican case, the saved bank 40002 must not replace HSBC, which was picked before. Only the
 * Brazilian case enters an agency number, and the other two must send none.
 */
const payRetailersCases: Case[] = [
  {
    keys: ['PayRetailersMexico'],
    type: 'withdrawal',
    saved: [{ ...numbers, bankName: '40002' }],
    fill: [pick(BANK, 'HSBC'), pick(SAVED, '0123')],
    rows: { ...NUMBERS, 'Document Type': 'CURP', 'Account Type': 'General', [BANK]: 'HSBC' },
    extra: {
      ...numbers,
      documentType: '40',
      accountType: '0001',
      bankName: '40021',
      accountAgencyNumber: 'none',
    },
  },
  {
    keys: ['PayRetailersBrazil'],
    type: 'withdrawal',
    fill: [
      ...enterAll(NUMBERS),
      pick('Account Type', 'Conta Corrente'),
      pick(BANK, 'Next Tecnologia e Serviços Digitais'),
      enter('Account Agency Number', '07'),
    ],
    rows: {
      ...NUMBERS,
      'Document Type': 'CPF',
      'Account Type': 'Conta Corrente',
      [BANK]: 'Next Tecnologia e Serviços Digitais',
      'Account Agency Number': '07',
    },
    extra: { ...numbers, documentType: '1', accountType: '0002', bankName: '237', accountAgencyNumber: '07' },
  },
  {
    keys: ['PayRetailersColombia'],
    type: 'withdrawal',
    fill: [
      ...enterAll(NUMBERS),
      pick('Document Type', 'NIT (NT)'),
      pick('Account Type', 'Ahorros'),
      pick(BANK, 'DAVIPLATA'),
    ],
    rows: { ...NUMBERS, 'Document Type': 'NIT (NT)', 'Account Type': 'Ahorros', [BANK]: 'DAVIPLATA' },
    extra: {
      ...numbers,
      documentType: '03',
      accountType: '0001',
      bankName: '0551',
      accountAgencyNumber: 'none',
    },
  },
];

/**
 * Typed and then expected on the summary, in this order. The request uses other keys for the same
 * values.
 */
const PG10_PAYEE = {
  Name: 'Ann',
  Account: '0123',
  'Bank code': '01',
  [BANK]: 'River',
  'Bank branch': 'Main',
};
/**
 * pg10Deposit supplies the entries and the request, and each case adds the response and its
 * outcome. The net banking response has both an address and picture data, and the page must win.
 * In the withdrawal, the message for an empty Name calls the field Account Name. The entries of
 * PG10_PAYEE have to come after that check, since they fill the name again.
 */
const pg10Cases: Case[] = [
  {
    ...pg10Deposit('PG10IndiaNetBanking', 'Bank code', 'bank_code', '01'),
    response: { checkout_url: PAGE, checkout_html: 'AAAA' },
    page: { url: PAGE, params: {} },
  },
  {
    ...pg10Deposit('PG10IndiaUPIQR', 'VPA Address', 'vpa_address', 'ann@upi'),
    response: { checkout_url: '', checkout_html: 'AAAA' },
    qr: PICTURE,
  },
  {
    keys: ['PG10IndiaNetBanking'],
    type: 'withdrawal',
    fill: [enter('Name', 'A'), enter('Name', '', required('Account Name')), ...enterAll(PG10_PAYEE)],
    rows: PG10_PAYEE,
    extra: {
      account_holder_name: 'Ann',
      account_number: '0123',
      bank_code: '01',
      bank_name: 'River',
      bank_branch: 'Main',
    },
  },
  pg10ToPakistan('PG10PakistanBankTransfer'),
];

/**
 * The label of the list only. The summary shows the chosen option under the bank's label.
 */
const METHOD = 'Payment method';

/**
 * The saved details hold the code of the method, and the summary must show its name, for example
 * E-wallet DANA for W_DANA. The key stray must not be sent, and the number typed last, 0456,
 * replaces the saved one.
 */
const smilepayz = (country: string, paymentMethod: string, name: string): Case => ({
  keys: [`Smilepayz${country}`],
  type: 'withdrawal',
  saved: [{ paymentMethod, cashAccount: '0123', stray: 'x' }],
  fill: [pick(SAVED, '0123'), enter(BANK_ACCOUNT, '', required(BANK_ACCOUNT)), enter(BANK_ACCOUNT, '0456')],
  rows: { [BANK]: name, [BANK_ACCOUNT]: '0456' },
  extra: { paymentMethod, cashAccount: '0456' },
});

/**
 * QR data takes precedence over paymentUrl. In Brazil, the account's trailing space is dropped,
 * and its 14 digits fail as CPF but pass as CNPJ, where they also replace the tax number. A phone
 * account needs a separate tax number of 11 or 14 digits, so 12 are refused. In Colombia, picking
 * a method clears the account typed before it. In India, a saved IFSC code in lower case is
 * refused, not converted. An empty underTotal means that no text may appear there.
 */
const smilepayzCases: Case[] = [
  {
    keys: ['SmilepayzIndonesia'],
    type: 'deposit',
    underTotal: ['BCA deposits may take up to 1–4 hours to process.'],
    response: { qrString: '', paymentUrl: PAGE },
    page: loaded,
  },
  {
    keys: ['SmilepayzMexico', 'SmilepayzVietnam'],
    type: 'deposit',
    underTotal: [],
    response: { qrString: 'pay', paymentUrl: PAGE },
    qr: true,
  },
  {
    keys: ['SmilepayzColombia', 'SmilepayzIndia'],
    type: 'deposit',
    response: { qrString: 'AAAA', paymentUrl: PAGE },
    qr: PICTURE,
  },
  {
    keys: ['SmilepayzBrazil'],
    type: 'deposit',
    fill: [enter(PIX, 'key')],
    extra: { pixAccount: 'key' },
    response: { qrString: 'AAAA' },
    qr: PICTURE,
  },
  smilepayz('Indonesia', 'W_DANA', 'E-wallet DANA'),
  smilepayz('Mexico', 'BBVAMX', 'BBVA MEXICO'),
  smilepayz('Vietnam', 'ABB', 'An Binh Commercial Joint Stock Bank (AnBinh Bank)'),
  {
    keys: ['SmilepayzBrazil'],
    type: 'withdrawal',
    about: 'with an account that is entered before its kind and replaces the tax number',
    fill: [
      enter('Tax number', CPF),
      enter('Account', `${CNPJ} `),
      pick(METHOD, 'CPF', format('CPF number', 'XXXXXXXXXXX')),
      pick(METHOD, 'CNPJ'),
    ],
    rows: { [BANK]: 'CNPJ', 'CNPJ number': CNPJ },
    extra: { taxNumber: CNPJ, paymentMethod: 'CNPJ', cashAccount: CNPJ },
  },
  {
    keys: ['SmilepayzBrazil'],
    type: 'withdrawal',
    about: 'with a phone number after a saved tax number',
    saved: [{ paymentMethod: 'CPF', cashAccount: CPF }],
    fill: [
      pick(SAVED, CPF),
      pick(METHOD, 'PHONE', format(PHONE, '+55XXXXXXXXXX(X)')),
      enter(PHONE, '+551234567890', required('Tax number')),
      enter('Tax number', `${CPF}1`, format('Tax number', 'XXXXXXXXXXX(XXX)')),
      enter('Tax number', CNPJ),
    ],
    rows: { 'Tax number': CNPJ, [BANK]: 'PHONE', [PHONE]: '+551234567890' },
    extra: { taxNumber: CNPJ, paymentMethod: 'PHONE', cashAccount: '+551234567890' },
  },
  {
    keys: ['SmilepayzColombia'],
    type: 'withdrawal',
    fill: [
      enter('Identity', '07'),
      enter(BANK_ACCOUNT, '9'),
      pick(METHOD, 'BANCO AGRARIO', required(BANK_ACCOUNT)),
      enter(BANK_ACCOUNT, '0123'),
      pick('Cash Account Type', 'AHORROS'),
      pick('Id Type', 'Foreigner documents'),
    ],
    rows: {
      [BANK]: 'BANCO AGRARIO',
      [BANK_ACCOUNT]: '0123',
      'Cash Account Type': 'AHORROS',
      'Id Type': 'Foreigner documents',
      Identity: '07',
    },
    extra: {
      paymentMethod: 'AGRARIO',
      cashAccount: '0123',
      cachAccountType: 'AHORROS',
      idType: 'CE',
      identity: '07',
    },
  },
  {
    keys: ['SmilepayzIndia'],
    type: 'withdrawal',
    saved: [{ paymentMethod: 'Karnataka', cashAccount: '0123', ifscCode: 'karb0000001' }],
    fill: [pick(SAVED, '0123', format('IFSC code', 'AAAA0XXXXXX')), enter('IFSC code', 'KARB0000001')],
    rows: { 'IFSC code': 'KARB0000001', [BANK]: 'Karnataka Bank', [BANK_ACCOUNT]: '0123' },
    extra: { ifscCode: 'KARB0000001', paymentMethod: 'Karnataka', cashAccount: '0123' },
  },
];

/**
 * A name that is already typed survives the choice of saved details: Ann is sent although Bo was
 * saved. The bank and the account number do come from those details.
 */
const spayz = (country: string, bankCode: string, name: string): Case => ({
  keys: [`Spayz${country}`],
  type: 'withdrawal',
  saved: [{ bankCode, accountNumber: '0123', accountName: 'Bo' }],
  fill: [enter('Account Name', 'Ann'), pick(SAVED, '0123')],
  rows: { [BANK]: name, 'Account Name': 'Ann', Account: '0123' },
  extra: { bankCode, accountName: 'Ann', accountNumber: '0123' },
});

/**
 * The response lists its parameters as pairs, which must become one object for the page. If a name
 * occurs twice, the last value wins, so a is 2. The quote and the ampersand in b must arrive
 * unescaped.
 */
const spayzCases: Case[] = [
  {
    keys: ['SpayzIndonesia', 'SpayzMalaysia', 'SpayzThailand', 'SpayzVietnam'],
    type: 'deposit',
    response: {
      uri: PAGE,
      parameters: [
        { name: 'a', value: '1' },
        { name: 'b', value: '"&' },
        { name: 'a', value: '2' },
      ],
    },
    page: { url: PAGE, params: { a: '2', b: '"&' } },
  },
  spayz('Indonesia', 'ID_MNDR', 'Bank Mandiri'),
  spayz('Malaysia', 'HLB', 'Hong Leong Bank'),
  spayz('Thailand', 'KBANK', 'ธนาคารกสิกรไทย'),
  spayz('Vietnam', 'ABB', 'An Binh'),
];

const TOP_PAYMENT = ['TopPaymentIndonesia', 'TopPaymentPhilippines'];
/**
 * Serves as the payment methods of a deposit and as the banks of a withdrawal. The two cases pick
 * different entries, so both codes are covered.
 */
const LIST = [
  { code: '001', name: 'First' },
  { code: '002', name: 'Second' },
];
/**
 * The deposit's payment method is shown under the labels for a bank, but only its code is sent, as
 * method. In the withdrawal, the account name comes before the card on the summary although it is
 * entered after it.
 */
const topPaymentCases: Case[] = [
  {
    keys: TOP_PAYMENT,
    type: 'deposit',
    backend: { 'user.psp.toppayment.getDepositMethods': LIST },
    fill: [pick('Payment Method', 'Second')],
    rows: { 'Bank code': '002', [BANK]: 'Second' },
    extra: { method: '002' },
    response: { checkoutUrl: PAGE },
    page: loaded,
  },
  {
    keys: TOP_PAYMENT,
    type: 'withdrawal',
    backend: { 'user.psp.toppayment.getWithdrawalBanks': LIST },
    fill: [pick(BANK, 'First'), enter('Bank Card', '0123'), enter('Account Name', 'Ann')],
    rows: { 'Bank code': '001', [BANK]: 'First', 'Account Name': 'Ann', 'Bank Card': '0123' },
    extra: { bankCode: '001', bankCard: '0123', accountName: 'Ann' },
  },
];

/**
 * The provider arrays are not exported, so a new one has no effect until it is spread here. The
 * last case covers five providers at once: an empty response must lead to the same error whichever
 * way of paying they would otherwise show.
 */
export const localBanks: Case[] = [
  ...awePayCases,
  ...brimoraDepositoryCases,
  ...customCases,
  ...ebanxCases,
  ...ezyWayCases,
  ...happyPayCases,
  ...indoCases,
  ...korapayCases,
  ...laFintecaCases,
  ...lomaCases,
  ...mobiCases,
  ...moreCases,
  ...nexaCases,
  ...ninePayCases,
  ...ofaPayCases,
  ...one2PayCases,
  ...paymentHotCases,
  ...payRetailersCases,
  ...pg10Cases,
  ...smilepayzCases,
  ...spayzCases,
  ...topPaymentCases,
  { keys: ['HappyPay', 'Indo', 'NexaQr', 'NinePay', 'One2Pay'], type: 'deposit', ...NOTHING_TO_PAY_BY },
];
