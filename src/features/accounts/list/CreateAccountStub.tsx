import { useNavigation } from '@react-navigation/native';
import { api } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Button, Stub, Text } from '@/ui/kit';
import { CardsPicture } from './CardsPicture';

export function CreateAccountStub({ isDemo }: { isDemo: boolean }) {
  const { t } = useTranslation('home');
  const { navigate } = useNavigation();
  const { data: info } = api.user.meta.useGetInfoQuery();

  const openForm = () => {
    const types = info?.accountTypes ?? [];
    const accountType =
      (isDemo && types.find((type) => type.isDemo)) ||
      types.find((type) => !type.isDemo && type.type === 'Standard');
    if (accountType) navigate(MainStackScreens.AddAccount, { accountType });
  };

  return (
    <Stub image={<CardsPicture />}>
      <Text variant="secondary16-400" color="grayTitles" textAlign="center">
        {t('accounts.no_account', { account_type: t(isDemo ? 'accounts.demo' : 'accounts.real') })}
      </Text>
      <Button variant="primary" size="md" paddingHorizontal="s32" onPress={openForm}>
        {t('accounts.create_account')}
      </Button>
    </Stub>
  );
}
