/** Providers whose cashier page is opened by submitting a form. */
import { env } from '@/core/env';
import { ProviderRows } from '../wizard/rows';
import { createPaymentSystem, type Declaration, paidTo } from './createPaymentSystem';
import { captions, inFormat, text } from './fields';
import { posts, postsTo, wholeResponse } from './redirects';

const rowsUnderTotal: Declaration = { rowsOn: [], PaymentSummary: { AdditionalInfo: ProviderRows } };

export const Praxis = createPaymentSystem({
  deposit: { redirect: posts('redirect_url', wholeResponse) },
  withdrawal: paidTo(text('walletLogin', captions('phone_number'), { keyboard: 'numeric' })),
});

export const PraxisCentiwise = createPaymentSystem({
  deposit: {
    ...rowsUnderTotal,
    fields: [
      text('phone', captions('phone_number'), {
        // The numeric keyboard has no plus sign.
        keyboard: 'phone-pad',
        autoComplete: 'tel',
        rules: [inFormat(/^\+20\d{10}$/, '+20XXXXXXXXXX')],
      }),
    ],
    redirect: posts('redirect_url'),
  },
});

export const XCoins = createPaymentSystem({
  deposit: { redirect: posts('url', undefined, { method: 'get' }) },
  withdrawal: paidTo(text('walletAddress', captions('address'))),
});

export const XCoinsCard = createPaymentSystem({
  deposit: {
    ...rowsUnderTotal,
    fields: [text('phone', captions('phone_number'), { keyboard: 'numeric' })],
    redirect: posts('url', ({ reference }) => ({ ref: reference }), { method: 'get' }),
  },
});

export const VirtualPay = createPaymentSystem({
  deposit: postsTo(() => env.VIRTUAL_PAY_CHECKOUT_URL),
});
