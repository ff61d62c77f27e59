import { useNavigation } from '@react-navigation/native';
import { type ComponentType, type Ref, useRef } from 'react';
import { Path, Rect, Svg } from 'react-native-svg';
import { DbMetaTypeEnumOptions, type MetaAccount } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { openMetatraderAccount } from '@/core/units/openMetatraderAccount';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, SheetContent } from '@/ui/kit/BottomSheetCustom';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { IconOption } from '@/ui/kit/IconOption';
import { Text } from '@/ui/kit/Text';
import { COLORS, RV, useTheme } from '@/ui/theme';

export interface TradeTriggerProps {
  onPress: () => void;
  disabled?: boolean;
}

interface TradeButtonProps {
  account: MetaAccount;
  CustomTrigger?: ComponentType<TradeTriggerProps>;
  /** Only passed to `CustomTrigger`. The default button can always be pressed. */
  disabled?: boolean;
}

/**
 * Opens the account in the MetaTrader app. For an MT5 account, the user can choose this app's own terminal instead.
 */
export function TradeButton({ account, CustomTrigger, disabled }: TradeButtonProps) {
  const { navigate } = useNavigation();
  const sheet = useRef<BottomSheetRef>(null);
  const { login, server, platform } = account;

  const start = () => {
    if (platform === DbMetaTypeEnumOptions.meta5) sheet.current?.present();
    else openMetatraderAccount(account);
  };

  const trade = (option: TradeOptionType) => {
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

function DefaultTradeTrigger({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('funds');
  const { colors } = useTheme();
  return (
    <Button
      height={RV(44)}
      paddingHorizontal="s20"
      alignItems="center"
      justifyContent="center"
      gap="s8"
      borderRadius={50}
      backgroundColor="primaryButtonBackground"
      onPress={onPress}
    >
      <Icon name="TrendingUp" width={RV(20)} height={RV(20)} color={colors.mainBackground} />
      <Text variant="secondary16-500" color="mainBackground">
        {t('trade.label')}
      </Text>
    </Button>
  );
}

type TradeOptionType = 'mt5' | 'app';

interface TradeButtonBottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  onSelectOption: (type: TradeOptionType) => void;
}

function TradeButtonBottomSheet({ ref, onSelectOption }: TradeButtonBottomSheetProps) {
  const { t } = useTranslation('funds');
  const { colors } = useTheme();
  return (
    <BottomSheetCustom ref={ref} header={t('trade.label')}>
      <SheetContent gap="s24" paddingBottom="s60">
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
      </SheetContent>
    </BottomSheetCustom>
  );
}

const MetatraderPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Path d="M4 5v12M10 2v12M16 4v13" stroke={COLORS.darkGreenTag} strokeWidth="1.4" strokeLinecap="round" />
    <Rect x="2" y="8" width="4" height="6" rx="1" fill={COLORS.mainGreen} />
    <Rect x="8" y="4.5" width="4" height="6" rx="1" fill={COLORS.mainGreen} />
    <Rect x="14" y="7" width="4" height="7" rx="1" fill={COLORS.blue} />
  </Svg>
);
