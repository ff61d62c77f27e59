import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, Box, Icon } from '@/ui/kit';
import { useTheme } from '@/ui/theme';
import { IconOption } from '../components/IconOption';
import { type AccountKind, accountKinds } from './accountKind';

interface AccountTypeBottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  onAccountTypeChange: (value: AccountKind) => void;
}

export function AccountTypeBottomSheet({ ref, onAccountTypeChange }: AccountTypeBottomSheetProps) {
  const { t } = useTranslation('home');
  const { colors } = useTheme();
  return (
    <BottomSheetCustom ref={ref} header={t('accounts.account_type')}>
      <BottomSheetView>
        <Box gap="s24" paddingHorizontal="s16" paddingBottom="s60">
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
        </Box>
      </BottomSheetView>
    </BottomSheetCustom>
  );
}
