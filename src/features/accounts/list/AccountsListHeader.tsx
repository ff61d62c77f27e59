import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, Box, ButtonIcon, Text } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { AccountTypeBottomSheet } from './AccountTypeBottomSheet';
import type { AccountKind } from './accountKind';

interface AccountsListHeaderProps {
  accountType: AccountKind;
  onAccountTypeChange: (value: AccountKind) => void;
}

const small = {
  textVariant: 'secondary14-500',
  gap: 's4',
  paddingHorizontal: 's12',
  height: RV(32),
} as const;

export function AccountsListHeader({ accountType, onAccountTypeChange }: AccountsListHeaderProps) {
  const { t } = useTranslation('home');
  const { navigate } = useNavigation();
  const sheet = useRef<BottomSheetRef>(null);

  return (
    <Box flexDirection="row" alignItems="center" gap="s10">
      <Text variant="primary21-600" accessibilityRole="header">
        {t('accounts.title')}
      </Text>
      <ButtonIcon
        {...small}
        iconName="ChevronDown"
        iconSize={RV(14)}
        variant="smallPrimary"
        onPress={() => sheet.current?.present()}
      >
        {t(`accounts.${accountType}`)}
      </ButtonIcon>
      <Box flex={1} />
      <ButtonIcon
        {...small}
        iconName="Add"
        iconSize={RV(14)}
        variant="smallSecondary"
        onPress={() => navigate(MainStackScreens.AddAccountType)}
      >
        {t('add_button')}
      </ButtonIcon>
      <AccountTypeBottomSheet
        ref={sheet}
        onAccountTypeChange={(value) => {
          sheet.current?.dismiss();
          onAccountTypeChange(value);
        }}
      />
    </Box>
  );
}
