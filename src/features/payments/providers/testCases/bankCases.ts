import { type Case, loaded, PAGE, paidTo, SAVED } from './cases';

const BANK = 'Bank name';
const ACCOUNT = 'Bank account number';
const PHONE = 'Phone number';
const METHOD = 'Payment method';
const PIX = 'Recipient Pix Account';
const CPF = '01234567890';
const CNPJ = '01234567890123';
const PICTURE = 'data:image/png;base64,AAAA';
const KASIKORN = 'ธนาคารกสิกรไทย';

const pick = (name: string) => ({ pick: name });
const required = (label: string) => `${label} field is required`;
const format = (label: string, picture: string) => `Please enter a valid ${label} in format ${picture}`;
const inEnglish = (en: string) => ({ translations: { en } });

const uncached = { ...loaded, webviewOptions: { sharedCookiesEnabled: true, cacheEnabled: false } };
const OFA_INDONESIA = ['OfaPayIndonesiaOB', 'OfaPayIndonesiaVA', 'OfaPayIndonesiaQRIS'];
const OFA_NUMBERED = [
  'OfaPayVietnamMOMO',
  'OfaPayVietnamZalo',
  'OfaPayVietnamViettelpay',
  'OfaPayVietnamVietQR',
];
const SPAYZ = ['SpayzIndonesia', 'SpayzMalaysia', 'SpayzThailand', 'SpayzVietnam'];
const HOT_BANKS = {
  'user.psp.paymenthot.getBankList': [{ bankId: '11', binCode: '0970', name: { en: 'River', vi: 'Sông' } }],
};
const PAYPORT_START = 'user.psp.payport.initiateWalletWithdrawal';
const DEPOSITORY = {
  ifscCode: 'X',
  field1: inEnglish('Holder'),
  field2: inEnglish('Town'),
  banksList: [' Union '],
  withdrawalSuccess: inEnglish('On its way'),
};

// biome-ignore format: a table
const ofaDeposit = (key: string, bankNo: string, bankName: string): Case => (
  { keys: [key], type: 'deposit', fill: [[BANK, pick(bankName)]], rows: [[BANK, bankName]], extra: { bankNo, bankName }, answer: { redirectUrl: PAGE }, page: uncached });

// biome-ignore format: a table
const ofaWithdrawal = (keys: string[], bankNo: string, bankName: string): Case => (
  { keys, type: 'withdrawal', fill: [[ACCOUNT, '9'], [BANK, pick(bankName), required(ACCOUNT)], [ACCOUNT, '0123']],
    rows: [[BANK, bankName], [ACCOUNT, '0123']], extra: { bankNo, bankName, accountNumber: '0123' } });

// biome-ignore format: a table
const spayz = (country: string, bankCode: string, name: string): Case => (
  { keys: [`Spayz${country}`], type: 'withdrawal', saved: [{ bankCode, accountNumber: '0123', accountName: 'Bo' }], fill: [['Account Name', 'Ann'], [SAVED, pick('0123')]],
    rows: [[BANK, name], ['Account Name', 'Ann'], ['Account', '0123']], extra: { bankCode, accountName: 'Ann', accountNumber: '0123' } });

// biome-ignore format: a table
const smilepayz = (country: string, paymentMethod: string, name: string): Case => (
  { keys: [`Smilepayz${country}`], type: 'withdrawal', saved: [{ paymentMethod, cashAccount: '0123', stray: 'x' }],
    fill: [[SAVED, pick('0123')], [ACCOUNT, '', required(ACCOUNT)], [ACCOUNT, '0456']], rows: [[BANK, name], [ACCOUNT, '0456']], extra: { paymentMethod, cashAccount: '0456' } });

const NUMBERS: [string, string][] = [
  ['Account', '0123'],
  ['Document Number', '0456'],
];
const numbers = { accountNumber: '0123', documentNumber: '0456' };

/** For tests: the banks, wallets and cashiers of Asia, Egypt and Latin America. */
// biome-ignore format: a table
export const BANK_CASES: Case[] = [
  { keys: ['Indo'], type: 'deposit', answer: { vaNumber: '00880', expirationTime: new Date(2024, 2, 5, 21, 7).toISOString() }, shows: ['00880', 'Amount to deposit', '05.03.2024 21:07', 'How to pay'] },
  { ...paidTo(['Indo'], 'Recipient virtual account', 'recipient_account'), fill: [['Recipient virtual account', '1-2', 'Symbol disallowed'], ['Recipient virtual account', '0012345']] },

  ofaDeposit('OfaPayIndonesiaOB', 'BNI', 'Bank Negara Indonesia'),
  ofaDeposit('OfaPayIndonesiaVA', 'PRMT', 'Bank Permata'),
  { keys: ['OfaPayIndonesiaQRIS', 'OfaPayVietnamOB', ...OFA_NUMBERED], type: 'deposit', answer: { redirectUrl: PAGE }, page: uncached },
  ofaWithdrawal(OFA_INDONESIA, 'UOB', 'Bank UOB'),
  ofaWithdrawal(OFA_NUMBERED, '133', 'Saigon – Hanoi Commercial Joint Stock Bank'),
  ofaWithdrawal(['OfaPayVietnamOB'], 'VBARD', 'Agribank'),
  { keys: ['OfaPayVietnamZalo'], type: 'withdrawal', about: 'a saved number that the list lacks', saved: [{ bankNo: 153, bankName: 'Gone', accountNumber: '0123' }],
    fill: [[SAVED, pick('0123')]], rows: [[BANK, 'Gone'], [ACCOUNT, '0123']], extra: { bankNo: '153', bankName: 'Gone', accountNumber: '0123' } },

  { keys: ['Praxis'], type: 'deposit', answer: { id: 7, redirect_url: PAGE }, page: { url: PAGE, params: { id: 7, redirect_url: PAGE } } },
  paidTo(['Praxis'], PHONE, 'walletLogin'),
  { keys: ['PraxisCentiwise'], type: 'deposit', fill: [[PHONE, '+20123456789', format(PHONE, '+20XXXXXXXXXX')], [PHONE, '+201234567890']],
    underTotal: [PHONE, '+201234567890'], extra: { phone: '+201234567890' }, answer: { id: 7, redirect_url: PAGE }, page: { url: PAGE, params: {} } },
  { keys: ['XCoins'], type: 'deposit', answer: { url: PAGE, reference: 'r' }, page: { url: PAGE, params: {}, method: 'get' } },
  paidTo(['XCoins'], 'Address', 'walletAddress', '0xAb'),
  { keys: ['XCoinsCard'], type: 'deposit', fill: [[PHONE, '012']], underTotal: [PHONE, '012'], extra: { phone: '012' },
    answer: { url: PAGE, reference: 'r' }, page: { url: PAGE, params: { ref: 'r' }, method: 'get' } },
  { keys: ['VirtualPay'], type: 'deposit', answer: { id: 7, url: 'https://other.example' }, page: { url: PAGE, params: { id: 7, url: 'https://other.example' } } },

  { keys: SPAYZ, type: 'deposit', answer: { uri: PAGE, parameters: [{ name: 'a', value: '1' }, { name: 'b', value: '"&' }, { name: 'a', value: '2' }] }, page: { url: PAGE, params: { a: '2', b: '"&' } } },
  spayz('Indonesia', 'ID_MNDR', 'Bank Mandiri'),
  spayz('Malaysia', 'HLB', 'Hong Leong Bank'),
  spayz('Thailand', 'KBANK', KASIKORN),
  spayz('Vietnam', 'ABB', 'An Binh'),

  { keys: ['PayRetailersMexico'], type: 'withdrawal', saved: [{ ...numbers, bankName: '40002' }], fill: [[BANK, pick('HSBC')], [SAVED, pick('0123')]],
    rows: [...NUMBERS, ['Document Type', 'CURP'], ['Account Type', 'General'], [BANK, 'HSBC']],
    extra: { ...numbers, documentType: '40', accountType: '0001', bankName: '40021', accountAgencyNumber: 'none' } },
  { keys: ['PayRetailersBrazil'], type: 'withdrawal', fill: [...NUMBERS, ['Account Type', pick('Conta Corrente')], [BANK, pick('Next Tecnologia e Serviços Digitais')], ['Account Agency Number', '07']],
    rows: [...NUMBERS, ['Document Type', 'CPF'], ['Account Type', 'Conta Corrente'], [BANK, 'Next Tecnologia e Serviços Digitais'], ['Account Agency Number', '07']],
    extra: { ...numbers, documentType: '1', accountType: '0002', bankName: '237', accountAgencyNumber: '07' } },
  { keys: ['PayRetailersColombia'], type: 'withdrawal', fill: [...NUMBERS, ['Document Type', pick('NIT (NT)')], ['Account Type', pick('Ahorros')], [BANK, pick('DAVIPLATA')]],
    rows: [...NUMBERS, ['Document Type', 'NIT (NT)'], ['Account Type', 'Ahorros'], [BANK, 'DAVIPLATA']],
    extra: { ...numbers, documentType: '03', accountType: '0001', bankName: '0551', accountAgencyNumber: 'none' } },

  { keys: ['Payport'], type: 'deposit', answer: { url: PAGE }, page: loaded },
  { keys: ['Payport'], type: 'withdrawal', fill: [[PHONE, '011234567890', format(PHONE, '01XXXXXXXXX')], [PHONE, '01123456789']], rows: [[PHONE, '01123456789']],
    extra: { phone: '01123456789' }, ownRequest: PAYPORT_START, backend: { [PAYPORT_START]: { url: PAGE } }, page: { ...loaded, method: 'post', webviewOptions: {} } },

  { keys: ['Ebanx'], type: 'deposit', answer: { redirect_url: PAGE }, page: loaded },
  { keys: ['Ebanx'], type: 'withdrawal', saved: [{ pixEmail: 'ann@lee.example', documentType: 'CPF', documentNumber: '9' }],
    fill: [['Document Type', pick('CNPJ')], ['Document Number', '0-1'], ['Email', 'ann@lee', 'Invalid email address'], [SAVED, pick('ann@lee.example')]],
    rows: [['Email', 'ann@lee.example'], ['Document Type', 'CNPJ'], ['Document Number', '0-1']], extra: { pixEmail: 'ann@lee.example', documentType: 'CNPJ', documentNumber: '0-1' } },
  { keys: ['PaymentHot'], type: 'deposit', answer: { result: { redirectUrl: PAGE } }, page: { ...uncached, allowFileDownloadInterception: true } },
  { keys: ['PaymentHot'], type: 'withdrawal', backend: HOT_BANKS, fill: [[BANK, pick('River')], [ACCOUNT, '0123']],
    rows: [[BANK, 'River (11)'], ['Bank code', '0970'], [ACCOUNT, '0123']], extra: { bankId: '11', binCode: '0970', bankRefNumber: '0123' } },
  { keys: ['PaymentHot'], type: 'withdrawal', about: 'a saved bank that is gone', backend: HOT_BANKS, saved: [{ bankId: '12', binCode: '0971', bankRefNumber: '0456' }],
    fill: [[BANK, pick('River')], [SAVED, pick('12')]], rows: [[BANK, '12'], ['Bank code', '0971'], [ACCOUNT, '0456']], extra: { bankId: '12', binCode: '0971', bankRefNumber: '0456' } },
  { keys: ['Qris'], type: 'deposit', answer: { qrString: 'pay' }, qr: true },
  { keys: ['One2Pay'], type: 'deposit', answer: { qrCode: 'AAAA' }, qr: PICTURE },
  { keys: ['One2Pay'], type: 'withdrawal', fill: [[BANK, pick('KASIKORNBANK')], [ACCOUNT, '0123'], ['Name', 'Ann']],
    rows: [[ACCOUNT, '0123'], [BANK, 'KASIKORNBANK'], ['Name', 'Ann']], extra: { bankcode: '004', bankname: 'KASIKORNBANK', bankacc: '0123', accname: 'Ann' } },

  { keys: ['LaFintecaBrazilPix'], type: 'deposit', answer: { code: 'pay', redirectUrl: PAGE }, shows: ['Copy info'], qr: true },
  { keys: ['LaFintecaMexico'], type: 'deposit', answer: { code: '', redirectUrl: PAGE }, page: loaded },
  { keys: ['LaFintecaBrazilPicPay'], type: 'deposit', fill: [['Tax ID', 'A1']], rows: [['Tax ID', 'A1']], extra: { taxpayer: 'A1' }, answer: { code: 'pay' }, qr: true },
  { keys: ['LaFintecaBrazilPix'], type: 'withdrawal', fill: [[PIX, 'key'], ['CPF number', '012.345.678-90', format('CPF number', 'XXXXXXXXXXX')], ['CPF number', CPF]],
    rows: [[PIX, 'key'], ['CPF number', CPF]], extra: { pixKey: 'key', number: CPF } },
  { ...paidTo(['LaFintecaMexico'], ACCOUNT, 'clabe', `${CNPJ}4567`), fill: [[ACCOUNT, `${CNPJ}456`, format(ACCOUNT, 'WWWXXXYYYYYYYYYYYZ')], [ACCOUNT, `${CNPJ}4567`]] },

  { keys: ['SmilepayzIndonesia'], type: 'deposit', underTotal: ['BCA deposits may take up to 1–4 hours to process.'], answer: { qrString: '', paymentUrl: PAGE }, page: loaded },
  { keys: ['SmilepayzMexico', 'SmilepayzVietnam'], type: 'deposit', underTotal: [], answer: { qrString: 'pay', paymentUrl: PAGE }, qr: true },
  { keys: ['SmilepayzColombia', 'SmilepayzIndia'], type: 'deposit', answer: { qrString: 'AAAA', paymentUrl: PAGE }, qr: PICTURE },
  { keys: ['SmilepayzBrazil'], type: 'deposit', fill: [[PIX, 'key']], extra: { pixAccount: 'key' }, answer: { qrString: 'AAAA' }, qr: PICTURE },
  smilepayz('Indonesia', 'W_DANA', 'E-wallet DANA'),
  smilepayz('Mexico', 'BBVAMX', 'BBVA MEXICO'),
  smilepayz('Vietnam', 'ABB', 'An Binh Commercial Joint Stock Bank (AnBinh Bank)'),
  { keys: ['SmilepayzBrazil'], type: 'withdrawal', about: 'the key before its kind, over another tax number',
    fill: [['Tax number', CPF], ['Account', CNPJ], [METHOD, pick('CPF'), format('CPF number', 'XXXXXXXXXXX')], [METHOD, pick('CNPJ')]],
    rows: [[BANK, 'CNPJ'], ['CNPJ number', CNPJ]], extra: { taxNumber: CNPJ, paymentMethod: 'CNPJ', cashAccount: CNPJ } },
  { keys: ['SmilepayzBrazil'], type: 'withdrawal', about: 'a phone after a saved tax number', saved: [{ paymentMethod: 'CPF', cashAccount: CPF }],
    fill: [[SAVED, pick(CPF)], [METHOD, pick('PHONE'), format(PHONE, '+55XXXXXXXXXX(X)')], [PHONE, '+551234567890', required('Tax number')],
      ['Tax number', `${CPF}1`, format('Tax number', 'XXXXXXXXXXX(XXX)')], ['Tax number', CNPJ]],
    rows: [['Tax number', CNPJ], [BANK, 'PHONE'], [PHONE, '+551234567890']], extra: { taxNumber: CNPJ, paymentMethod: 'PHONE', cashAccount: '+551234567890' } },
  { keys: ['SmilepayzColombia'], type: 'withdrawal',
    fill: [['Identity', '07'], [ACCOUNT, '9'], [METHOD, pick('BANCO AGRARIO'), required(ACCOUNT)], [ACCOUNT, '0123'], ['Cash Account Type', pick('AHORROS')], ['Id Type', pick('Foreigner documents')]],
    rows: [[BANK, 'BANCO AGRARIO'], [ACCOUNT, '0123'], ['Cash Account Type', 'AHORROS'], ['Id Type', 'Foreigner documents'], ['Identity', '07']],
    extra: { paymentMethod: 'AGRARIO', cashAccount: '0123', cachAccountType: 'AHORROS', idType: 'CE', identity: '07' } },
  { keys: ['SmilepayzIndia'], type: 'withdrawal', saved: [{ paymentMethod: 'Karnataka', cashAccount: '0123', ifscCode: 'karb0000001' }],
    fill: [[SAVED, pick('0123'), format('IFSC code', 'AAAA0XXXXXX')], ['IFSC code', 'KARB0000001']],
    rows: [['IFSC code', 'KARB0000001'], [BANK, 'Karnataka Bank'], [ACCOUNT, '0123']], extra: { ifscCode: 'KARB0000001', paymentMethod: 'Karnataka', cashAccount: '0123' } },

  { keys: ['BrimoraDepository'], type: 'deposit', psp: { params: { depositSuccess: inEnglish('Thank you') } }, proof: true, shows: ['Thank you'] },
  { keys: ['BrimoraDepository'], type: 'withdrawal', fill: [[ACCOUNT, '0123'], [BANK, 'Harbour'], [BANK, '', required(BANK)], [BANK, 'Union']],
    rows: [[BANK, 'Union'], [ACCOUNT, '0123']], extra: { bankName: 'Union', bankAccountNumber: '0123', isInternal: true } },
  { keys: ['BrimoraDepository'], type: 'withdrawal', about: 'with the fields of its parameters', psp: { params: DEPOSITORY },
    saved: [{ ifscCode: 'U1', field1: 'Ann', field1Name: inEnglish('Old caption'), field2: 'Pune', bankAccountNumber: '0123', isInternal: false }],
    fill: [[SAVED, pick('0123'), required(BANK)], [BANK, pick('Union')], ['Town', '']], rows: [['IFSC code', 'U1'], ['Holder', 'Ann'], [BANK, 'Union'], [ACCOUNT, '0123']],
    extra: { ifscCode: 'U1', field1: 'Ann', field1Name: DEPOSITORY.field1, bankName: ' Union ', bankAccountNumber: '0123', isInternal: true }, shows: ['On its way'] },
];
