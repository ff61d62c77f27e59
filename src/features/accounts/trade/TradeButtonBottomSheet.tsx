/*
 * Offers two ways to trade and reports the chosen one to the parent. It keeps no state of its own:
 * the parent presents and dismisses the sheet through `ref`, and a press on an option just calls
 * `onSelectOption`. Closing the sheet after a choice is therefore up to the parent.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { RV, useTheme } from '@/ui/theme';
import { IconOption } from '../components/IconOption';
import { MetatraderPicture } from './MetatraderPicture';

/**
 * `mt5` leads to the MetaTrader app and `app` to the terminal screen. `TradeButton` treats a value
 * other than `mt5` as `app`, so a third option needs a branch there too.
 */
export type TradeOptionType = 'mt5' | 'app';

interface TradeButtonBottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  onSelectOption: (type: TradeOptionType) => void;
}

export function TradeButtonBottomSheet({ ref, onSelectOption }: TradeButtonBottomSheetProps) {
  const { t } = useTranslation('funds');
  const { colors } = useTheme();
  return (
    <BottomSheetCustom ref={ref} header={t('trade.label')}>
      <BottomSheetView>
        <Box gap="s24" paddingHorizontal="s16" paddingBottom="s60">
          <IconOption
            color="darkGreenTagBackground"
            icon={<MetatraderPicture size={RV(20)} />}
            title={t('trade.trade_in_mt5.title')}
            subtitle={t('trade.trade_in_mt5.subtitle')}
            onPress={() => onSelectOption('mt5')}
          />
          <IconOption
            color="darkBackground"
            icon={<Icon name="Logo" width={RV(20)} color={colors.mainBackground} />}
            title={t('trade.trade_in_app.title')}
            subtitle={t('trade.trade_in_app.subtitle')}
            onPress={() => onSelectOption('app')}
          />
        </Box>
      </BottomSheetView>
    </BottomSheetCustom>
  );
}
