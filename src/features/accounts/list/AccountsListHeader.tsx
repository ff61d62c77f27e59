import { useNavigation } from '@react-navigation/native';
import { type Ref, useRef } from 'react';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  type BottomSheetRef,
  Box,
  ButtonIcon,
  Icon,
  IconOption,
  SheetContent,
  Text,
} from '@/ui/kit';
import { RV, useTheme } from '@/ui/theme';
import { type AccountKind, accountKinds } from './accountKind';

interface AccountsListHeaderProps {
  accountType: AccountKind;
  onAccountTypeChange: (value: AccountKind) => void;
}

const small = {
  textVariant: 'secondary14-500',
  gap: 's4',
  paddingHorizontal: 's12',
  minHeight: RV(32),
} as const;

export function AccountsListHeader({ accountType, onAccountTypeChange }: AccountsListHeaderProps) {
  const { t } = useTranslation('home');
  const { navigate } = useNavigation();
  const sheet = useRef<BottomSheetRef>(null);

  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap="s10">
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s10">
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
      </Box>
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

interface AccountTypeBottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  onAccountTypeChange: (value: AccountKind) => void;
}

function AccountTypeBottomSheet({ ref, onAccountTypeChange }: AccountTypeBottomSheetProps) {
  const { t } = useTranslation('home');
  const { colors } = useTheme();
  return (
    <BottomSheetCustom ref={ref} header={t('accounts.account_type')}>
      <SheetContent gap="s24" paddingBottom="s60">
        {accountKinds.map(({ value, title, subtitle, icon, iconColor }) => (
          <IconOption
            key={value}
            color={iconColor}
            icon={<Icon name={icon} width={20} height={20} color={colors.mainBackground} />}
            title={t(title)}
            subtitle={t(subtitle)}
            onPress={() => onAccountTypeChange(value)}
          />
        ))}
      </SheetContent>
    </BottomSheetCustom>
  );
}
