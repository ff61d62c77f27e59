import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/api';
import { Box, Spinner } from '@/ui/kit';
import { depositRequest } from '../summary/depositRequest';
import { createPaymentSystem, type Declaration, paidTo } from './createPaymentSystem';
import { captions, text } from './fields';
import { announceContinue, useOwnRequest } from './ownRequest';
import type { SummaryProps } from './steps';

const INTERVAL = 5000;
const REPEATS = 7;

/** Polls until the deposit's page is ready. Gives up one interval after the last repeat. */
function Instructions({ transId, finish, openPage }: SummaryProps & { transId: number }) {
  const { data, isError, refetch } = api.user.psp.centaurum.useGetPaymentInstructionsQuery(transId, {
    query: { queryKey: [transId], gcTime: 0 },
  });
  const isReady = data?.status === 'paymentInstructionsReady';
  const isAwaited = !!data && !isReady;

  const giveUp = useEffectEvent(() => finish({ status: 'error' }));
  const open = useEffectEvent(() =>
    openPage({ url: data?.qrData ?? '', redirectType: 'url', method: 'get', webviewOptions: {} }),
  );

  useEffect(() => {
    if (isReady) open();
    else if (isError) giveUp();
  }, [isReady, isError]);

  useEffect(() => {
    if (!isAwaited) return;
    let firings = 0;
    // `cancelRefetch: false` lets a slow request finish. Otherwise no response would ever arrive on a slow
    // connection.
    const turn = () => (++firings > REPEATS ? giveUp() : refetch({ cancelRefetch: false }));
    const timer = setInterval(turn, INTERVAL);
    return () => clearInterval(timer);
  }, [isAwaited, refetch]);

  return null;
}

function CentaurumDepositStarter(summary: SummaryProps) {
  const [transId, setTransId] = useState<number>();
  const request = depositRequest(summary, {
    onResponse: ({ id }) => {
      if (!id) return summary.endInDoubt('No id');
      summary.setLoading(true);
      setTransId(id);
    },
    isUnfinished: () => true,
    staysOnFailure: true,
  });
  useOwnRequest(summary, request);
  return transId !== undefined && <Instructions {...summary} transId={transId} />;
}

const centaurumDeposit: Declaration = {
  PaymentSummary: {
    ContentWrapper: ({ loading, children }) => (
      <Box>
        <Box opacity={loading ? 0.3 : 1}>{children}</Box>
        {loading && (
          <Box style={StyleSheet.absoluteFill} justifyContent="center">
            <Spinner />
          </Box>
        )}
      </Box>
    ),
    AdditionalFields: CentaurumDepositStarter,
    customContinueHandler: announceContinue,
  },
};

export const CentaurumEgyptInstapay = createPaymentSystem({
  deposit: centaurumDeposit,
  withdrawal: { ...paidTo(text('number', captions('wallet_id'), { keyboard: 'number-pad' })), rowsOn: [] },
});

export const CentaurumEgyptFawry = createPaymentSystem({ deposit: centaurumDeposit });
