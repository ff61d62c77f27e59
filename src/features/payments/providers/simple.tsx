/** Providers that open their page for a deposit and ask only for the payee of a withdrawal. */
import { env } from '@/core/env';
import { translate } from '@/i18n';
import { Note } from '../components/parts';
import { createPaymentSystem, type Declaration, paidTo } from './createPaymentSystem';
import { captions, lettersAndDigits, saved, text } from './fields';
import { opens, posts, postsTo } from './redirects';

export const EzyWay = createPaymentSystem({
  deposit: postsTo(({ params }) => params?.address),
  withdrawal: paidTo(
    text('bankAccountNumber', captions('bankAccountNumber'), {
      keyboard: 'numeric',
      rules: [lettersAndDigits],
    }),
  ),
});

const topPayDeposit: Declaration = { redirect: posts('checkoutUrl') };
const CUSTOMER_NAME = 'paymentSystems:topPay.customer_name';

export const TopPay = createPaymentSystem({
  deposit: topPayDeposit,
  withdrawal: {
    fields: [
      text('customerName', { label: CUSTOMER_NAME, placeholder: CUSTOMER_NAME }),
      text('customerId', captions('bankAccountNumber'), { rules: [lettersAndDigits] }),
      saved('customerId'),
    ],
    validatingFields: ['customerId'],
  },
});

export const TopPayWallet = createPaymentSystem({
  deposit: topPayDeposit,
  withdrawal: { fields: [text('customerId', captions('phone_number'))], validatingFields: ['customerId'] },
});

export const TouchNGo = createPaymentSystem({
  deposit: { redirect: opens('uri') },
  withdrawal: paidTo(text('bankAccountNumber', captions('tng.account_number'), { keyboard: 'numeric' })),
});

export const Heropayments = createPaymentSystem({
  deposit: { redirect: opens('redirectUrl') },
  withdrawal: paidTo(text('payoutAddress', captions('address'))),
});

export const PerfectMoney = createPaymentSystem({
  deposit: postsTo(() => env.PERFECT_MONEY_CHECKOUT_URL),
  withdrawal: paidTo(text('account', captions('account'), { autoCapitalize: 'characters' })),
});

export const Match2Pay = createPaymentSystem({
  deposit: {
    redirect: opens('checkoutUrl'),
    note: {
      Content: () => <Note>{translate('paymentSystems:crypto.please_mind_the_gas_fee')}</Note>,
      on: ['amount', 'summary'],
    },
  },
  withdrawal: {
    ...paidTo(text('address', captions('address'), { keyboard: 'email-address' })),
    note: {
      Content: () => <Note>{translate('paymentSystems:crypto.gas_fee_absorbed_by_company')}</Note>,
      on: ['amount', 'summary', 'complete'],
    },
  },
});

export const Bvnk = createPaymentSystem({
  deposit: {
    redirect: opens('redirectUrl', { webviewOptions: { sharedCookiesEnabled: true, cacheEnabled: false } }),
  },
  withdrawal: paidTo(text('address', captions('address'))),
});
