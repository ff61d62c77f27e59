/*
 * Lists the card methods as tuples of type, shown name, currency, deposit answer and optional
 * extra fields; the category is added where the lists are joined.
 */
import { invoicePage, type MethodRow, pageIn, waiting } from '../method';

export const bankCards: MethodRow[] = [
  ['TopPay', 'Bank card', 'USD', pageIn('checkoutUrl'), { fee: { percentage: 1.5, fixed: 0.1 } }],
  ['Praxis', 'Praxis Cashier', 'USD', pageIn('redirect_url')],
  ['XCoinsCard', 'XCoins Card', 'USD', invoicePage],
  ['VirtualPay', 'VirtualPay', 'USD', waiting()],
  ['KorapayNigeriaCard', 'Korapay Nigeria card', 'NGN', pageIn('checkout_url')],
];
