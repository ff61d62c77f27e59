import { english, HOUR_MS } from '../../seeding';
import { invoiceAt, type MethodRow, paidSoon, qrBase64, waiting } from './method';

const atRedirect = waiting(({ page }) => ({ redirectUrl: page }));
const cashier = waiting(({ page }) => ({ redirect_url: page }));
const xCoins = waiting(({ page, code }) => ({ url: invoiceAt(page), reference: code }));
const spayz = waiting(({ page, code }) => ({ uri: page, parameters: [{ name: 'order', value: code }] }));
const codeToCopy = paidSoon(({ code, page }) => ({ code, redirectUrl: page }));
const drawnCode = paidSoon(({ code }) => ({ qrString: code }));
const picturedCode = paidSoon(async ({ code }) => ({ qrString: await qrBase64(code) }));
const virtualAccount = paidSoon(({ transaction }) => ({
  vaNumber: `8808${String(transaction.id).padStart(8, '0')}`,
  expirationTime: new Date(Date.now() + 24 * HOUR_MS).toISOString(),
}));

/** A QR picture of the depository's UPI id. */
const UPI_CODE =
  'iVBORw0KGgoAAAANSUhEUgAAAfAAAAHwAQAAAABx1wBLAAABq0lEQVR42u3cy27CMBAFUP//T7eLksbzCKVik0EnUlAhOd51cO7YrK+3joXj+Ci+wvHz/nFxHX/v18K9OI4P49u//zrO9XvlHKK5F8fxcfwsB8eF89a9hOR7cRyfzfdJwv4pjuOfx7tS8a9qg+P4rfk+xa8PBnni8PRpAsfxW/Mc9z07X0gLcRy/LS8tunUG/DHif6kbiOP4jXl82L8K+3MQGNp5OI6P4bE8xEIRW3nlxHF8FN/b9HlxTh2wmV3gOD6G12ZdFwF2TXwcx+fxHOTt7bw8WAwFcByfxePUPzbs+yV7W9HAcXwYr7fWofIS3a1c4Dg+iMcv/jxc/6jweMVxfBTPC+3/Cv5CNIDj+CjetuUvluaVLbY4jo/iuV1XfxojR3/bZziOj+J1QhBf8/K8EAfgOD6M54IQfxirKx8pLcRxfAyvrfk8ZN5Sn7qBOI4P4XU7bbcAN8cCId7HcXwM75p53cbai3KB4/gontt2mdXHARzHP4HnKUINBMv0AMfx8TxH/s1CPhzHx/G8dbYG+/0GPBzHp/Eu7ssLdeqQOI7P4+8cOI4P4t9ZbyF/7ekpgQAAAABJRU5ErkJggg==';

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

/** The banks, wallets and cashiers of Asia, Egypt and Latin America. */
// biome-ignore format: a table
export const BANK_METHODS: MethodRow[] = [
  { type: 'Indo', displayName: 'Indo Virtual Account', category: 'Local banks', currency: 'IDR', deposit: virtualAccount },
  { type: 'OfaPayIndonesiaOB', displayName: 'OfaPay Online Banking Indonesia', category: 'Local banks', currency: 'IDR', deposit: atRedirect },
  { type: 'OfaPayIndonesiaVA', displayName: 'OfaPay Virtual Account', category: 'Local banks', currency: 'IDR', deposit: atRedirect },
  { type: 'OfaPayIndonesiaQRIS', displayName: 'OfaPay QRIS', category: 'E-wallets', currency: 'IDR', deposit: atRedirect },
  { type: 'OfaPayVietnamMOMO', displayName: 'OfaPay MoMo', category: 'E-wallets', currency: 'VND', deposit: atRedirect },
  { type: 'OfaPayVietnamZalo', displayName: 'OfaPay Zalo', category: 'E-wallets', currency: 'VND', deposit: atRedirect },
  { type: 'OfaPayVietnamViettelpay', displayName: 'OfaPay Viettelpay', category: 'E-wallets', currency: 'VND', deposit: atRedirect },
  { type: 'OfaPayVietnamOB', displayName: 'OfaPay Online Banking Vietnam', category: 'Local banks', currency: 'VND', deposit: atRedirect },
  { type: 'OfaPayVietnamVietQR', displayName: 'OfaPay VietQR', category: 'Local banks', currency: 'VND', deposit: atRedirect },
  { type: 'Praxis', displayName: 'Praxis Cashier', category: 'Bank cards', deposit: cashier },
  { type: 'PraxisCentiwise', displayName: 'Praxis Centiwise', category: 'Mobile money', currency: 'EGP', deposit: cashier },
  { type: 'XCoins', displayName: 'XCoins Wallet', category: 'Crypto', currency: 'USDT', deposit: xCoins },
  { type: 'XCoinsCard', displayName: 'XCoins Card', category: 'Bank cards', deposit: xCoins },
  { type: 'VirtualPay', displayName: 'VirtualPay', category: 'Bank cards', deposit: waiting() },
  { type: 'SpayzIndonesia', displayName: 'Spayz Indonesia', category: 'Local banks', currency: 'IDR', deposit: spayz },
  { type: 'SpayzMalaysia', displayName: 'Spayz Malaysia', category: 'Local banks', currency: 'MYR', deposit: spayz },
  { type: 'SpayzThailand', displayName: 'Spayz Thailand', category: 'Local banks', currency: 'THB', deposit: spayz },
  { type: 'SpayzVietnam', displayName: 'Spayz Vietnam', category: 'Local banks', currency: 'VND', deposit: spayz },
  { type: 'PayRetailersColombia', displayName: 'PayRetailers Colombia', category: 'Local banks', currency: 'COP' },
  { type: 'PayRetailersMexico', displayName: 'PayRetailers Mexico', category: 'Local banks', currency: 'MXN' },
  { type: 'PayRetailersBrazil', displayName: 'PayRetailers Brazil', category: 'Local banks', currency: 'BRL' },
  { type: 'Payport', displayName: 'Payport', category: 'Mobile money', currency: 'EGP', deposit: waiting(({ page }) => ({ url: page })) },
  { type: 'Ebanx', displayName: 'Ebanx', category: 'Local banks', currency: 'BRL', deposit: cashier },
  { type: 'PaymentHot', displayName: 'PaymentHot', category: 'Local banks', currency: 'VND', deposit: waiting(({ page }) => ({ result: { redirectUrl: page } })) },
  { type: 'Qris', displayName: 'Qris Scan', category: 'E-wallets', currency: 'IDR', deposit: drawnCode },
  { type: 'One2Pay', displayName: 'One2Pay', category: 'Local banks', currency: 'THB', deposit: paidSoon(async ({ code }) => ({ qrCode: await qrBase64(code) })) },
  { type: 'LaFintecaBrazilPix', displayName: 'LaFinteca Pix', category: 'Local banks', currency: 'BRL', deposit: codeToCopy },
  { type: 'LaFintecaMexico', displayName: 'LaFinteca Mexico', category: 'Local banks', currency: 'MXN', deposit: atRedirect },
  { type: 'LaFintecaBrazilPicPay', displayName: 'LaFinteca PicPay', category: 'E-wallets', currency: 'BRL', deposit: codeToCopy },
  { type: 'SmilepayzIndonesia', displayName: 'Smilepayz Indonesia', category: 'Local banks', currency: 'IDR', deposit: drawnCode },
  { type: 'SmilepayzMexico', displayName: 'Smilepayz Mexico', category: 'Local banks', currency: 'MXN', deposit: waiting(({ page }) => ({ paymentUrl: page })) },
  { type: 'SmilepayzVietnam', displayName: 'Smilepayz Vietnam', category: 'Local banks', currency: 'VND', deposit: drawnCode },
  { type: 'SmilepayzBrazil', displayName: 'Smilepayz Brazil', category: 'Local banks', currency: 'BRL', deposit: picturedCode },
  { type: 'SmilepayzColombia', displayName: 'Smilepayz Colombia', category: 'Local banks', currency: 'COP', deposit: picturedCode },
  { type: 'SmilepayzIndia', displayName: 'Smilepayz India', category: 'Local banks', currency: 'INR', deposit: picturedCode },
  { type: 'BrimoraDepository', displayName: 'Brimora Depository', category: 'Local banks', currency: 'INR', deposit: paidSoon(), params: () => DEPOSITORY },
];
