import { type RouteProp, useRoute } from '@react-navigation/native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import type { MainStackParams } from '@/core/navigation/params';
import { useTranslation } from '@/i18n';
import { Container, NavigationBar } from '@/ui/kit';
import { UNITS } from '@/ui/theme';
import { AddAccountForm } from './AddAccountForm';

export function AddAccountScreen() {
  const { t } = useTranslation('addAccount');
  const { accountType } = useRoute<RouteProp<MainStackParams, 'AddAccountScreen'>>().params;
  return (
    <Container backgroundColor="bgPrimary">
      <NavigationBar
        showBackButtonText={false}
        title={t('titleType', { type: accountType.displayName })}
        backgroundColor="bgPrimary"
      />
      <KeyboardAwareScrollView
        bottomOffset={300}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingVertical: UNITS.s20 }}
      >
        <AddAccountForm accountType={accountType} />
      </KeyboardAwareScrollView>
    </Container>
  );
}
