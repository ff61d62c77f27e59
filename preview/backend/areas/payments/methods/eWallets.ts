/*
 * Lists the wallet methods as tuples whose fourth item decides what the app receives after a
 * deposit starts. Most rows differ only in the key under which the provider returns its page,
 * which is why that key is passed to `pageIn`.
 */
import { codeToCopy, type MethodRow, ownPage, pageIn, paidSoon, pictureIn, waiting } from '../method';

/**
 * Both references derive from the transaction's id, so they are as unique as the id: 42 gives
 * GX-42 and REF-42.
 */
const globxPay = waiting(({ transaction: { id } }) => ({
  transId: `GX-${id}`,
  referenceTransaction: `REF-${id}`,
}));

/**
 * The currency may be a single code or, as for GlobxPay, a list of codes.
 */
export const eWallets: MethodRow[] = [
  ['SkrillPaysafe', 'Skrill', 'EUR', paidSoon(), { fee: { fixed: 1 } }],
  ['PerfectMoney', 'Perfect Money', 'USD', waiting()],
  ['TouchNGo', 'Touch ’n Go', 'MYR', pageIn('uri')],
  ['TopPayWallet', 'TopPay Wallet', 'IDR', pageIn('checkoutUrl')],
  ['BrimoraInternal', 'Internal deposit', 'USD', paidSoon()],
  ['OfaPayIndonesiaQRIS', 'OfaPay QRIS', 'IDR', pageIn('redirectUrl')],
  ['OfaPayVietnamMOMO', 'OfaPay MoMo', 'VND', pageIn('redirectUrl')],
  ['OfaPayVietnamZalo', 'OfaPay Zalo', 'VND', pageIn('redirectUrl')],
  ['OfaPayVietnamViettelpay', 'OfaPay Viettelpay', 'VND', pageIn('redirectUrl')],
  ['Qris', 'Qris Scan', 'IDR', paidSoon(({ code }) => ({ qrString: code }))],
  ['LaFintecaBrazilPicPay', 'LaFinteca PicPay', 'BRL', codeToCopy],
  ['Fawry', 'Fawry', 'EGP', pageIn('url')],
  ['CentaurumEgyptInstapay', 'Centaurum Instapay', 'EGP', waiting()],
  ['CentaurumEgyptFawry', 'Centaurum Fawry', 'EGP', waiting()],
  ['PG10PakistanWallet', 'PG10 Pakistan wallet', 'PKR', pictureIn('checkout_html')],
  ['AwePayMalaysiaEW', 'AwePay Malaysia wallet', 'MYR', ownPage],
  ['AwePayVietnamMomoEW', 'AwePay Momo', 'VND', ownPage],
  ['GlobxPay', 'GlobxPay', ['USD', 'JOD'], globxPay],
];
