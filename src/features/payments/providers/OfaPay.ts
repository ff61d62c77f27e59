import {
  depositBanks,
  indonesianBanks,
  vietnameseNumberedBanks,
  vietnameseOnlineBanks,
} from './banks/ofaPay';
import { createPaymentSystem } from './createPaymentSystem';
import { captions, choice, type Option, saved, text } from './fields';
import { opens } from './redirects';

const bank = (banks: readonly Option[]) =>
  choice('bankNo', captions('bank'), banks, {
    sendsNameAs: 'bankName',
    empties: ['accountNumber'],
  });

/**
 * `paidTo` lists the banks for withdrawals. With `paidFrom`, a deposit first asks which bank the money comes from.
 */
const ofaPay = (paidTo: readonly Option[], paidFrom?: readonly Option[]) =>
  createPaymentSystem({
    deposit: {
      fields: paidFrom && [bank(paidFrom)],
      redirect: opens('redirectUrl', { webviewOptions: { sharedCookiesEnabled: true, cacheEnabled: false } }),
    },
    withdrawal: {
      fields: [bank(paidTo), text('accountNumber', captions('bankAccountNumber')), saved('accountNumber')],
      validatingFields: ['bankName', 'bankNo', 'accountNumber'],
    },
  });

const vietnam = ofaPay(vietnameseNumberedBanks);

export const ofaPaySystems = {
  OfaPayIndonesiaOB: ofaPay(indonesianBanks, depositBanks.OfaPayIndonesiaOB),
  OfaPayIndonesiaVA: ofaPay(indonesianBanks, depositBanks.OfaPayIndonesiaVA),
  OfaPayIndonesiaQRIS: ofaPay(indonesianBanks),
  OfaPayVietnamMOMO: vietnam,
  OfaPayVietnamZalo: vietnam,
  OfaPayVietnamViettelpay: vietnam,
  OfaPayVietnamVietQR: vietnam,
  OfaPayVietnamOB: ofaPay(vietnameseOnlineBanks),
};
