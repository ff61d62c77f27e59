import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { MetaAccount } from '@/api';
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

/** Sends the transfer once the user has confirmed its warnings. Each confirmation calls `press` again. */
export function useTransferAction(order: Order | undefined, onEnded: () => void) {
  const { isFocused } = useNavigation();
  const confirmed = useRef(new Set<Warning>());
  const sourceContest = useRef<BottomSheetRef>(null);
  const targetContest = useRef<BottomSheetRef>(null);
  const bonus = useRef<BottomSheetRef>(null);
  const investor = useRef<BottomSheetRef>(null);
  const forgetConfirmations = () => confirmed.current.clear();

  const sending = useAction({
    name: 'InternalTransferScreen',
    movesMoney: true,
    perform: ({ from, to, amount }: Order) => {
      forgetConfirmations();
      return transfer(from, to, amount).finally(onEnded);
    },
    onSuccess: () =>
      showToastMessage({ type: 'success', title: translate('internalTransfer:success_message') }),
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
    if (!order) return;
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
