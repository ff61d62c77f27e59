/*
 * Lists the bank methods as tuples and defines the deposit answers and parameters that several of
 * them share. When a deposit starts, the row's answer receives the transaction, a payment code, a
 * page address and a picture address, and picks the fields that its provider would send. Rows
 * without a fourth item have no deposit answer, so deposits through them are refused. The optional
 * fifth item is spread over the finished method last and can therefore add fields or override the
 * earlier ones.
 */
import { english, HOUR_MS } from '../../../seeding';
import {
  checkoutAt,
  codeToCopy,
  type MethodRow,
  ownPage,
  pageIn,
  paidSoon,
  pictureIn,
  waiting,
} from '../method';

/**
 * Sends the text of the code instead of a picture, so the receiver has to draw the QR code itself.
 */
const drawnCode = paidSoon(({ code }) => ({ qrString: code }));
/**
 * Gives the page and its parameters separately, so the caller has to combine them. The order code
 * appears only in `parameters`, although the page address already carries the id.
 */
const spayz = waiting(({ page, code }) => ({ uri: page, parameters: [{ name: 'order', value: code }] }));
/**
 * The suffix contains `+`, `/` and `=`, which have a meaning of their own in a query string.
 * Whoever passes the key on in an address has to encode it, or the plus sign is read as a space.
 * The redirect for this provider uses URLSearchParams for that reason.
 */
const more = waiting(({ code }) => ({ publicKey: `${code}+key/1=` }));

/**
 * For transaction 42 the reference is EZ-42. No page is returned, so the payer has only this
 * reference to go by.
 */
const ezyWay = waiting(({ transaction }) => ({ reference: `EZ-${transaction.id}` }));
/**
 * Each bank gets its own picture address, made by appending its name to the common one. The ids
 * are the positions in the list, so VIETCOMBANK is 0 and BIDV is 1, and reordering the names
 * changes them.
 */
const codeForEachBank = paidSoon(({ picture }) => ({
  banks: ['VIETCOMBANK', 'BIDV'].map((name, id) => ({ id, name, qr_code_url: `${picture}-${name}` })),
}));
/**
 * The id is padded to eight digits after the fixed prefix, so transaction 42 gives 880800000042.
 * An id with more than eight digits is not cut; the number just gets longer. The expiry is counted
 * from the moment of the answer, not from the creation of the transaction.
 */
const virtualAccount = paidSoon(({ transaction }) => ({
  vaNumber: `8808${String(transaction.id).padStart(8, '0')}`,
  expirationTime: new Date(Date.now() + 24 * HOUR_MS).toISOString(),
}));

/** A QR picture of the depository's UPI id. */
const UPI_CODE =
  'iVBORw0KGgoAAAANSUhEUgAAAfAAAAHwAQAAAABx1wBLAAABq0lEQVR42u3cy27CMBAFUP//T7eLksbzCKVik0EnUlAhOd51cO7YrK+3joXj+Ci+wvHz/nFxHX/v18K9OI4P49u//zrO9XvlHKK5F8fxcfwsB8eF89a9hOR7cRyfzfdJwv4pjuOfx7tS8a9qg+P4rfk+xa8PBnni8PRpAsfxW/Mc9z07X0gLcRy/LS8tunUG/DHif6kbiOP4jXl82L8K+3MQGNp5OI6P4bE8xEIRW3nlxHF8FN/b9HlxTh2wmV3gOD6G12ZdFwF2TXwcx+fxHOTt7bw8WAwFcByfxePUPzbs+yV7W9HAcXwYr7fWofIS3a1c4Dg+iMcv/jxc/6jweMVxfBTPC+3/Cv5CNIDj+CjetuUvluaVLbY4jo/iuV1XfxojR3/bZziOj+J1QhBf8/K8EAfgOD6M54IQfxirKx8pLcRxfAyvrfk8ZN5Sn7qBOI4P4XU7bbcAN8cCId7HcXwM75p53cbai3KB4/gontt2mdXHARzHP4HnKUINBMv0AMfx8TxH/s1CPhzHx/G8dbYG+/0GPBzHp/Eu7ssLdeqQOI7P4+8cOI4P4t9ZbyF/7ekpgQAAAABJRU5ErkJggg==';

/**
 * The method's `params` callback returns this same object at each call, not a fresh copy, so a
 * change to it would be visible to later calls. The account number is a string because a number
 * would lose its leading zeros. One entry of `banksList` has spaces around it, so comparing names
 * needs trimming.
 */
const DEPOSITORY = {
  accountName: 'Brimora Payments',
  bankName: 'Harbour Bank',
  accountNumber: '001234567890',
  ifscCode: 'HARB0001234',
  branchAddress: '12 Quay Road, Mumbai',
  upiId: 'brimora@harbour',
  qrCode: { data: UPI_CODE },
  field1: english('Account holder'),
  banksList: ['Harbour Bank', ' Union Savings '],
  depositSuccess: english('We check your proof and credit the deposit within the hour.'),
  withdrawalSuccess: english('The money reaches your bank within a working day.'),
};

/**
 * Both methods by arrangement share these texts, one for each direction, so an edit here changes
 * both.
 */
const HINTS = {
  hintOnDeposit: english('Send the amount to the account that your manager has named to you.'),
  hintOnWithdrawal: english('The money reaches you within three working days.'),
};

/**
 * A method's id is its position in the joined list of all categories plus a fixed start. A row
 * inserted or moved here therefore shifts the ids of the rows after it, including those of later
 * categories. New rows at other places than the end also change the order in which the app lists
 * this category.
 */
export const localBanks: MethodRow[] = [
  [
    'EzyWay',
    'EzyWay',
    'MYR',
    ezyWay,
    { needWithdrawalBankApproval: true, params: (address) => ({ address: checkoutAt(address) }) },
  ],
  ['HappyPay', 'HappyPay', 'THB', pictureIn('qrBase64'), { fee: { percentage: 1, percentageMinimum: 20 } }],
  ['NinePay', 'NinePay', 'VND', codeForEachBank],
  ['TopPaymentIndonesia', 'TopPayment Indonesia', 'IDR', pageIn('checkoutUrl')],
  ['TopPaymentPhilippines', 'TopPayment Philippines', 'PHP', pageIn('checkoutUrl')],
  ['Indo', 'Indo Virtual Account', 'IDR', virtualAccount],
  ['OfaPayIndonesiaOB', 'OfaPay Online Banking Indonesia', 'IDR', pageIn('redirectUrl')],
  ['OfaPayIndonesiaVA', 'OfaPay Virtual Account', 'IDR', pageIn('redirectUrl')],
  ['OfaPayVietnamOB', 'OfaPay Online Banking Vietnam', 'VND', pageIn('redirectUrl')],
  ['OfaPayVietnamVietQR', 'OfaPay VietQR', 'VND', pageIn('redirectUrl')],
  ['SpayzIndonesia', 'Spayz Indonesia', 'IDR', spayz],
  ['SpayzMalaysia', 'Spayz Malaysia', 'MYR', spayz],
  ['SpayzThailand', 'Spayz Thailand', 'THB', spayz],
  ['SpayzVietnam', 'Spayz Vietnam', 'VND', spayz],
  ['PayRetailersColombia', 'PayRetailers Colombia', 'COP'],
  ['PayRetailersMexico', 'PayRetailers Mexico', 'MXN'],
  ['PayRetailersBrazil', 'PayRetailers Brazil', 'BRL'],
  ['Ebanx', 'Ebanx', 'BRL', pageIn('redirect_url')],
  ['PaymentHot', 'PaymentHot', 'VND', waiting(({ page }) => ({ result: { redirectUrl: page } }))],
  ['One2Pay', 'One2Pay', 'THB', pictureIn('qrCode')],
  ['LaFintecaBrazilPix', 'LaFinteca Pix', 'BRL', codeToCopy],
  ['LaFintecaMexico', 'LaFinteca Mexico', 'MXN', pageIn('redirectUrl')],
  ['SmilepayzIndonesia', 'Smilepayz Indonesia', 'IDR', drawnCode],
  ['SmilepayzMexico', 'Smilepayz Mexico', 'MXN', pageIn('paymentUrl')],
  ['SmilepayzVietnam', 'Smilepayz Vietnam', 'VND', drawnCode],
  ['SmilepayzBrazil', 'Smilepayz Brazil', 'BRL', pictureIn('qrString')],
  ['SmilepayzColombia', 'Smilepayz Colombia', 'COP', pictureIn('qrString')],
  ['SmilepayzIndia', 'Smilepayz India', 'INR', pictureIn('qrString')],
  ['BrimoraDepository', 'Brimora Depository', 'INR', paidSoon(), { params: () => DEPOSITORY }],
  ['KorapayNigeriaBankTransfer', 'Korapay Nigeria transfer', 'NGN', pageIn('checkout_url')],
  ['KorapayNigeriaPayWithBank', 'Korapay Nigeria bank', 'NGN', pageIn('checkout_url')],
  ['KorapaySouthAfricaPayWithBank', 'Korapay South Africa', 'ZAR', pageIn('checkout_url')],
  ['LomaThailand', 'Loma Thailand', 'THB', pageIn('paymentLink')],
  ['LomaLaos', 'Loma Laos', 'LAK', pageIn('paymentLink')],
  ['NexaBankTransfer', 'Nexa transfer', 'THB', pageIn('redirectUrl')],
  ['NexaQr', 'Nexa QR', 'THB', paidSoon(({ picture }) => ({ qrImageUrl: picture }))],
  ['PG10IndiaNetBanking', 'PG10 net banking', 'INR', pageIn('checkout_url')],
  ['PG10IndiaUPIQR', 'PG10 UPI', 'INR', pictureIn('checkout_html')],
  ['PG10PakistanBankTransfer', 'PG10 Pakistan transfer', 'PKR'],
  ['MoreArgentina', 'More Argentina', 'ARS', more],
  ['MoreBrazil', 'More Brazil', 'BRL', more],
  ['MoreChile', 'More Chile', 'CLP', more],
  ['MoreColombia', 'More Colombia', 'COP', more],
  ['MoreDominicanRepublic', 'More Dominican Republic', 'DOP', more],
  ['MoreEcuador', 'More Ecuador', 'USD', more],
  ['MoreGuatemala', 'More Guatemala', 'GTQ', more],
  ['MoreHonduras', 'More Honduras', 'HNL', more],
  ['MoreMexico', 'More Mexico', 'MXN', more],
  ['MorePeru', 'More Peru', 'PEN', more],
  ['MoreUruguay', 'More Uruguay', 'UYU', more],
  ['AwePayMalaysiaFPX', 'AwePay Malaysia FPX', 'MYR', ownPage],
  ['AwePayMalaysiaOB', 'AwePay Malaysia banking', 'MYR', ownPage],
  ['PspFromAwePayMalaysiaQR', 'AwePay Malaysia QR', 'MYR', ownPage],
  ['AwePayIndonesiaVA', 'AwePay Indonesia account', 'IDR', ownPage],
  ['AwePayIndonesiaQR', 'AwePay Indonesia QR', 'IDR', ownPage],
  ['AwePayVietnamOB', 'AwePay Vietnam banking', 'VND', ownPage],
  ['AwePayVietnamQR', 'AwePay Vietnam QR', 'VND', ownPage],
  ['MobiIndia', 'Mobi India', 'INR'],
  ['Custom', 'By arrangement', 'USD', paidSoon(), { params: () => HINTS }],
  ['CustomBankWithdrawal', 'Wire transfer', 'EUR', paidSoon(), { params: () => HINTS }],
];
