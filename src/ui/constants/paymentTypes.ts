import { DbTransTypeEnumOptions as Kind } from '@/api';
import type { TextKey } from '@/i18n';

/** The filters of the payment history, with the types of transactions that each one requests. */
export const paymentTypes = {
  all: {
    label: 'funds:transaction.types.all',
    value: [
      Kind.metaToMeta,
      Kind.metaToPsp,
      Kind.metaToWallet,
      Kind.pspToMeta,
      Kind.pspToWallet,
      Kind.walletToMeta,
      Kind.walletToPsp,
      Kind.walletToWallet,
    ],
  },
  deposit: { label: 'funds:transaction.types.deposit', value: [Kind.pspToMeta, Kind.pspToWallet] },
  withdrawal: { label: 'funds:transaction.types.withdrawal', value: [Kind.metaToPsp, Kind.walletToPsp] },
  transfer: {
    label: 'funds:transaction.types.transfer',
    value: [Kind.metaToMeta, Kind.metaToWallet, Kind.walletToMeta, Kind.walletToWallet],
  },
} satisfies Record<string, { label: TextKey; value: Kind[] }>;
