/*
 * Turns a press on a trade trigger into one of two destinations for the given account. On MT5
 * `start` presents the sheet, and the user's choice comes back through `trade`; on other platforms
 * `start` calls `openMetatraderAccount` at once and the sheet stays closed. The sheet is driven
 * through its ref, so opening and closing it does not render this component again.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useRef } from 'react';
import { DbMetaTypeEnumOptions, type MetaAccount } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { openMetatraderAccount } from '@/core/units/openMetatraderAccount';
import type { BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { DefaultTradeTrigger } from './DefaultTradeTrigger';
import { TradeButtonBottomSheet, type TradeOptionType } from './TradeButtonBottomSheet';

export interface TradeTriggerProps {
  onPress: () => void;
  disabled?: boolean;
}

interface TradeButtonProps {
  account: MetaAccount;
  CustomTrigger?: ComponentType<TradeTriggerProps>;
  /** Reaches a `CustomTrigger` only: the default button can always be pressed. */
  disabled?: boolean;
}

/** Starts trading: in the MetaTrader app, on MT5 also in the app's own terminal. */
export function TradeButton({ account, CustomTrigger, disabled }: TradeButtonProps) {
  const { navigate } = useNavigation();
  const sheet = useRef<BottomSheetRef>(null);
  const { login, server, platform } = account;

  const start = () => {
    if (platform === DbMetaTypeEnumOptions.meta5) sheet.current?.present();
    else openMetatraderAccount(account);
  };

  const trade = (option: TradeOptionType) => {
    // Nothing else in this component closes the sheet after a choice, so it is dismissed before
    // the user is taken elsewhere.
    sheet.current?.dismiss();
    if (option === 'mt5') openMetatraderAccount(account);
    else navigate(MainStackScreens.Terminal, { login, server });
  };

  return (
    <>
      {CustomTrigger ? (
        <CustomTrigger onPress={start} disabled={disabled} />
      ) : (
        <DefaultTradeTrigger onPress={start} />
      )}
      <TradeButtonBottomSheet ref={sheet} onSelectOption={trade} />
    </>
  );
}
