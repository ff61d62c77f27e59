import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { api, type MetaAccount } from '@/api';
import { useAction } from '@/core/hooks';
import { isAccount, showToastMessage } from '@/core/utils';
import { translate } from '@/i18n';
import type { BottomSheetRef } from '@/ui/kit';
import {
  BonusCreditOutBottomSheet,
  DisconnectInvestorBottomSheet,
  LeaveContestFundsModal,
} from '../components/warnings';
import { staysConnected, transfer } from '../requests';
import { followsStrategy, holdsBonus, leavesContest } from '../units';
import type { Order } from './transferRules';

/** The bonus and the strategy count as one warning, so confirming either of them skips both. */
type Warning = 'sourceContest' | 'targetContest' | 'bonusOrStrategy';

/**
 * Sends the transfer once the user has confirmed its warnings. Each confirmation calls `press` again. While the rate on
 * screen `isOutdated`, for example when the app returns with an open warning, nothing is sent.
 */
export function useTransferAction(order: Order | undefined, isOutdated: boolean, onEnded: () => void) {
  const { isFocused } = useNavigation();
  const confirmed = useRef(new Set<Warning>());
  const sourceContest = useRef<BottomSheetRef>(null);
  const targetContest = useRef<BottomSheetRef>(null);
  const bonus = useRef<BottomSheetRef>(null);
  const investor = useRef<BottomSheetRef>(null);
  const forgetConfirmations = () => confirmed.current.clear();

  /** The transfer for which the user is waiting. After a long silence the form may contain another one. */
  const awaited = useRef<Order>(undefined);
  const end = (ended: Order) => {
    if (awaited.current !== ended) return;
    awaited.current = undefined;
    onEnded();
  };

  const sending = useAction({
    name: 'InternalTransferScreen',
    movesMoney: true,
    invalidates: [api.user.psp.getConversionRatesUrl],
    perform: (next: Order) => {
      awaited.current = next;
      forgetConfirmations();
      return transfer(next.from, next.to, next.amount);
    },
    onSuccess: (_, ended) => {
      end(ended);
      showToastMessage({ type: 'success', title: translate('internalTransfer:success_message') });
    },
    onFailure: (_, __, ended) => end(ended),
  });

  const investorCheck = useAction({
    name: 'InternalTransferScreen - onSubmit',
    perform: ({ amount }: Order, from: MetaAccount) => staysConnected(from, amount),
    // The user has already requested the transfer, so it is sent even if the user has left the screen. It is not sent
    // if it has a consequence that the user has not accepted yet.
    onSuccess: (stays, checked) => {
      if (stays) sending.run(checked);
      else if (isFocused()) investor.current?.present();
      else showToastMessage({ type: 'info', title: translate('internalTransfer:not_confirmed') });
    },
  });

  function press() {
    if (!order || isOutdated) return;
    const isDue = (warning: Warning) => !confirmed.current.has(warning);
    if (isDue('sourceContest') && leavesContest(order.from, 'withdrawal')) sourceContest.current?.present();
    else if (isDue('targetContest') && leavesContest(order.to, 'deposit')) targetContest.current?.present();
    else if (isDue('bonusOrStrategy') && holdsBonus(order.from)) bonus.current?.present();
    else if (isDue('bonusOrStrategy') && followsStrategy(order.from)) investorCheck.run(order, order.from);
    else sending.run(order);
  }

  const confirm = (warning: Warning) => () => {
    confirmed.current.add(warning);
    press();
  };

  return {
    press,
    forgetConfirmations,
    isBusy: sending.isBusy || investorCheck.isBusy,
    sheets: (
      <>
        <LeaveContestFundsModal ref={sourceContest} type="withdrawal" onConfirm={confirm('sourceContest')} />
        <LeaveContestFundsModal ref={targetContest} type="deposit" onConfirm={confirm('targetContest')} />
        <BonusCreditOutBottomSheet ref={bonus} onConfirm={confirm('bonusOrStrategy')} />
        {order && isAccount(order.from) && (
          <DisconnectInvestorBottomSheet
            ref={investor}
            account={order.from}
            onConfirm={confirm('bonusOrStrategy')}
          />
        )}
      </>
    ),
  };
}
