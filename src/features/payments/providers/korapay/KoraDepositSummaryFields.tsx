import { useRef, useState } from 'react';
import type { KoraPayV2DepositResult } from '@/api';
import { isStrategy } from '@/core/utils';
import type { BottomSheetRef } from '@/ui/kit';
import { depositRequest } from '../../summary/depositRequest';
import { useOwnRequest } from '../ownRequest';
import type { SummaryProps } from '../steps';
import { isUnfinished, type KoraAuthRequest, KoraOtpBottomSheet } from './KoraOtpBottomSheet';

/**
 * Sends the deposit and does what each response asks for. A page takes precedence over a code, and a code over a
 * prompt.
 */
export function KoraDepositSummaryFields(summary: SummaryProps) {
  const { unit, formData, finish, openPage, endInDoubt } = summary;
  const sheet = useRef<BottomSheetRef>(null);
  const [request, setRequest] = useState<KoraAuthRequest>();

  function follow(response: KoraPayV2DepositResult) {
    const { id, redirectToUrl: url, otpAuthRequired } = response;
    if (url) return openPage({ url, redirectType: 'url', method: 'get', webviewOptions: {} });
    if (!isUnfinished(response)) return finish({ status: 'success', data: response });
    if (!id) return endInDoubt('No id');
    setRequest({
      type: otpAuthRequired ? 'otp' : 'stkPrompt',
      transId: id,
      resolve: ({ pendingAuth: _, ...next }) => follow(next),
    });
    sheet.current?.present();
  }

  // The phone number is only displayed and not sent. A deposit into a strategy still sends the strategy's own fields of
  // `extra`.
  const { extra: { mobile_number: _, ...connection } = {}, ...plain } = formData;
  const body = isStrategy(unit) ? { ...plain, extra: connection } : plain;
  const reactions = { onResponse: follow, isUnfinished, staysOnFailure: true };
  useOwnRequest(summary, depositRequest({ ...summary, formData: body }, reactions));

  return <KoraOtpBottomSheet ref={sheet} request={request} summary={summary} />;
}
