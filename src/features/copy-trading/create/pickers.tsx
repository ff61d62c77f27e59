import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, useWindowDimensions } from 'react-native';
import { api, type MetaAccount } from '@/api';
import { centCurrencies } from '@/core/money/fees';
import { MainStackScreens } from '@/core/navigation/routes';
import { convertAmount, formatWithCode, type Photo } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { CT_COEFFICIENTS } from '@/ui/constants';
import {
  BottomSheetCustom,
  Box,
  Disc,
  EmptyState,
  Icon,
  InputSelect,
  Picture,
  Pressable,
  QueryView,
  Select,
  Text,
  useSheet,
} from '@/ui/kit';
import { COLORS } from '@/ui/theme';

const LOGO_SIZE = 63;

interface StrategyLogoSelectProps {
  logo?: Photo;
  isLoading: boolean;
  onPress: () => void;
}

export function StrategyLogoSelect({ logo, isLoading, onPress }: StrategyLogoSelectProps) {
  const { t } = useTranslation('copyTrading');
  const picture = logo ? (
    <Picture source={{ uri: logo.uri }} width={LOGO_SIZE} height={LOGO_SIZE} fit="cover" />
  ) : (
    <Icon name="CreateStrategy" />
  );
  return (
    <Pressable alignSelf="center" alignItems="center" gap="s8" onPress={onPress}>
      <Disc size={LOGO_SIZE} overflow="hidden">
        {isLoading ? <ActivityIndicator color={COLORS.grayTitles} /> : picture}
      </Disc>
      <Text variant="secondary14-400">{t('forMoneyManager.uploadPicture')}</Text>
    </Pressable>
  );
}

const balanceText = ({ balance, currency }: MetaAccount) =>
  currency === centCurrencies.USC
    ? formatWithCode(convertAmount(balance, 0.01), 'USD')
    : formatWithCode(balance, currency);

export function SelectTradingAccount({
  value,
  onChange,
}: {
  value?: number;
  onChange: (id: number) => void;
}) {
  const { t } = useTranslation('copyTrading');
  const { navigate } = useNavigation();
  const { height } = useWindowDimensions();
  const sheet = useSheet();
  const query = api.user.ct.manager.useGetAllMetaAccountsThatAreReadyToBeManagersQuery({
    query: { staleTime: 0, gcTime: 0 },
  });
  const addAccount = () => {
    sheet.current?.dismiss();
    navigate(MainStackScreens.AddAccountType);
  };

  return (
    <>
      <InputSelect
        label={t('forMoneyManager.tradingAccount')}
        placeholder={t('forMoneyManager.tradingAccountPlaceholder')}
        value={query.data?.find(({ id }) => id === value)?.login.toString()}
        onPress={() => sheet.current?.present()}
      />
      <BottomSheetCustom
        ref={sheet}
        header={t('forMoneyManager.tradingAccount')}
        maxDynamicContentSize={height * 0.8}
      >
        <BottomSheetScrollView>
          <Box gap="s12" paddingHorizontal="s16" paddingBottom="s32">
            <QueryView
              query={query}
              empty={
                <EmptyState
                  picture={<Icon name="NoShowAccountsForContest" height={100} />}
                  text={t('forMoneyManager.tradingAccountEmptyText')}
                  action={{ label: t('addAccount:title'), onPress: addAccount }}
                />
              }
            >
              {(accounts) =>
                accounts.map((account) => (
                  <Pressable
                    key={account.id}
                    alignItems="flex-start"
                    padding="s16"
                    gap="s4"
                    borderRadius={12}
                    backgroundColor="greyCards"
                    onPress={() => {
                      onChange(account.id);
                      sheet.current?.dismiss();
                    }}
                  >
                    <Text variant="secondary17-600">{account.login}</Text>
                    <Text variant="secondary14-400">
                      {t('common:overview.balance')}{' '}
                      <Text variant="secondary14-400" color="green">
                        {balanceText(account)}
                      </Text>
                    </Text>
                  </Pressable>
                ))
              }
            </QueryView>
          </Box>
        </BottomSheetScrollView>
      </BottomSheetCustom>
    </>
  );
}

const COEFFICIENT_OPTIONS = Object.keys(CT_COEFFICIENTS)
  .map(Number)
  .sort((one, other) => one - other);

interface SelectStrategyCoefficientProps {
  value: number[];
  onChange: (coefficients: number[]) => void;
}

/** The coefficient 1 is always selected, because every strategy can be copied one to one. */
export const SelectStrategyCoefficient = ({ value, onChange }: SelectStrategyCoefficientProps) => (
  <Select
    isMulti
    showSelectAll
    label="Coefficient"
    data={COEFFICIENT_OPTIONS}
    getOptionLabel={(coefficient) => CT_COEFFICIENTS[coefficient]?.label ?? ''}
    getOptionDisabled={(coefficient) => coefficient === 1}
    value={value}
    onChange={(chosen) => onChange(chosen.length > 0 ? chosen : [1])}
  />
);
