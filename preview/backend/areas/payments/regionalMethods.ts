import { type MethodRow, paidSoon, qrBase64, waiting } from './method';

const atCheckoutUrl = waiting(({ page }) => ({ checkout_url: page }));
const atRedirectUrl = waiting(({ page }) => ({ redirectUrl: page }));
const atPaymentLink = waiting(({ page }) => ({ paymentLink: page }));
const atPhoneForm = waiting(({ page }) => ({ checkout_url: page.replace('/checkout?', '/mobile-money?') }));
const byPrompt = waiting(() => ({ stkPromtAuthRequired: true }));
const byCode = waiting(() => ({ otpAuthRequired: true }));
const byPicture = paidSoon(async ({ code }) => ({ checkout_html: await qrBase64(code) }));
const byMore = waiting(({ code }) => ({ publicKey: `${code}+key/1=` }));
const byPesaWay = paidSoon(({ transaction }) => ({ transactionId: `PW-${transaction.id}` }));
const byOwnPage = waiting(({ page }) => ({
  html: `<form method="post" action="${page}"></form><script>document.forms[0].submit()</script>`,
}));

const hints = () => ({
  hintOnDeposit: {
    translations: { en: 'Send the amount to the account that your manager has named to you.' },
  },
  hintOnWithdrawal: { translations: { en: 'The money reaches you within three working days.' } },
});

type Row = [
  type: string,
  displayName: string,
  currency: MethodRow['currency'],
  deposit?: MethodRow['deposit'],
  own?: Partial<MethodRow>,
];

const rowsOf = (category: MethodRow['category'], rows: Row[]) =>
  rows.map(
    ([type, displayName, currency, deposit, own]): MethodRow => ({
      type,
      displayName,
      category,
      currency,
      deposit,
      ...own,
    }),
  );

// biome-ignore format: a table
export const REGIONAL_METHODS = [
  ...rowsOf('Mobile money', [
    ['KoraPayV2KenyaMobileMoney', 'KoraPay V2 Kenya', 'KES', byPrompt],
    ['KoraPayV2GhanaMobileMoney', 'KoraPay V2 Ghana', 'GHS', byCode],
    ['KoraPayV2CameroonMobileMoney', 'KoraPay V2 Cameroon', 'XAF', byPrompt],
    ['KoraPayV2IvoryCoastMobileMoney', 'KoraPay V2 Ivory Coast', 'XOF', waiting(({ page }) => ({ redirectToUrl: page }))],
    ['KoraPayV2TanzaniaMobileMoney', 'KoraPay V2 Tanzania', 'TZS', byPrompt],
    ['KoraPayV2EgyptMobileMoney', 'KoraPay V2 Egypt', 'EGP', paidSoon()],
    ['KorapayKenyaMobileMoney', 'Korapay Kenya', 'KES', atPhoneForm],
    ['KorapayGhanaMobileMoney', 'Korapay Ghana', 'GHS', atPhoneForm],
    ['KorapayCameroonMobileMoney', 'Korapay Cameroon', 'XAF', atPhoneForm],
    ['KorapayIvoryCoastMobileMoney', 'Korapay Ivory Coast', 'XOF', atPhoneForm],
    ['KorapayTanzaniaMobileMoney', 'Korapay Tanzania', 'TZS', atPhoneForm],
    ['PesaWayGhana', 'PesaWay Ghana', 'GHS', byPesaWay],
    ['PesaWayKenya', 'PesaWay Kenya', 'KES', byPesaWay],
    ['PesaWayTanzania', 'PesaWay Tanzania', 'TZS', byPesaWay],
    ['PesaWayUganda', 'PesaWay Uganda', 'UGX', byPesaWay],
    ['PesaWayZambia', 'PesaWay Zambia', 'ZMW', byPesaWay],
  ]),
  ...rowsOf('Bank cards', [['KorapayNigeriaCard', 'Korapay Nigeria card', 'NGN', atCheckoutUrl]]),
  ...rowsOf('Local banks', [
    ['KorapayNigeriaBankTransfer', 'Korapay Nigeria transfer', 'NGN', atCheckoutUrl],
    ['KorapayNigeriaPayWithBank', 'Korapay Nigeria bank', 'NGN', atCheckoutUrl],
    ['KorapaySouthAfricaPayWithBank', 'Korapay South Africa', 'ZAR', atCheckoutUrl],
    ['LomaThailand', 'Loma Thailand', 'THB', atPaymentLink],
    ['LomaLaos', 'Loma Laos', 'LAK', atPaymentLink],
    ['NexaBankTransfer', 'Nexa transfer', 'THB', atRedirectUrl],
    ['NexaQr', 'Nexa QR', 'THB', paidSoon(({ picture }) => ({ qrImageUrl: picture }))],
    ['PG10IndiaNetBanking', 'PG10 net banking', 'INR', atCheckoutUrl],
    ['PG10IndiaUPIQR', 'PG10 UPI', 'INR', byPicture],
    ['PG10PakistanBankTransfer', 'PG10 Pakistan transfer', 'PKR'],
    ['MoreArgentina', 'More Argentina', 'ARS', byMore],
    ['MoreBrazil', 'More Brazil', 'BRL', byMore],
    ['MoreChile', 'More Chile', 'CLP', byMore],
    ['MoreColombia', 'More Colombia', 'COP', byMore],
    ['MoreDominicanRepublic', 'More Dominican Republic', 'DOP', byMore],
    ['MoreEcuador', 'More Ecuador', 'USD', byMore],
    ['MoreGuatemala', 'More Guatemala', 'GTQ', byMore],
    ['MoreHonduras', 'More Honduras', 'HNL', byMore],
    ['MoreMexico', 'More Mexico', 'MXN', byMore],
    ['MorePeru', 'More Peru', 'PEN', byMore],
    ['MoreUruguay', 'More Uruguay', 'UYU', byMore],
    ['AwePayMalaysiaFPX', 'AwePay Malaysia FPX', 'MYR', byOwnPage],
    ['AwePayMalaysiaOB', 'AwePay Malaysia banking', 'MYR', byOwnPage],
    ['PspFromAwePayMalaysiaQR', 'AwePay Malaysia QR', 'MYR', byOwnPage],
    ['AwePayIndonesiaVA', 'AwePay Indonesia account', 'IDR', byOwnPage],
    ['AwePayIndonesiaQR', 'AwePay Indonesia QR', 'IDR', byOwnPage],
    ['AwePayVietnamOB', 'AwePay Vietnam banking', 'VND', byOwnPage],
    ['AwePayVietnamQR', 'AwePay Vietnam QR', 'VND', byOwnPage],
    ['MobiIndia', 'Mobi India', 'INR'],
    ['Custom', 'By arrangement', 'USD', paidSoon(), { params: hints }],
    ['CustomBankWithdrawal', 'Wire transfer', 'EUR', paidSoon(), { params: hints }],
  ]),
  ...rowsOf('E-wallets', [
    ['Fawry', 'Fawry', 'EGP', waiting(({ page }) => ({ url: page }))],
    ['CentaurumEgyptInstapay', 'Centaurum Instapay', 'EGP', waiting()],
    ['CentaurumEgyptFawry', 'Centaurum Fawry', 'EGP', waiting()],
    ['PG10PakistanWallet', 'PG10 Pakistan wallet', 'PKR', byPicture],
    ['AwePayMalaysiaEW', 'AwePay Malaysia wallet', 'MYR', byOwnPage],
    ['AwePayVietnamMomoEW', 'AwePay Momo', 'VND', byOwnPage],
    ['GlobxPay', 'GlobxPay', ['USD', 'JOD'], waiting(({ transaction: { id } }) => ({ transId: `GX-${id}`, referenceTransaction: `REF-${id}` }))],
  ]),
  ...rowsOf('Crypto', [['Bvnk', 'Bvnk', 'USDT', atRedirectUrl]]),
];
