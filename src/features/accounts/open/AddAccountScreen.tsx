import { api } from '@/api';
import { areAwaited, useParams, useTerms } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, FailedTerms, FormPage } from '@/ui/kit';
import { AddAccountForm } from './AddAccountForm';

export function AddAccountScreen() {
  const { t } = useTranslation('addAccount');
  const { accountType: opened } = useParams('AddAccount');
  const info = api.user.meta.useGetInfoQuery({ query: useTerms() });
  const accountType = info.data?.accountTypes.find(({ id }) => id === opened.id) ?? opened;
  return (
    <FormPage
      title={t('titleType', { type: accountType.displayName })}
      showBackButtonText={false}
      bottomOffset={300}
    >
      <Box paddingVertical="s20">
        <AddAccountForm accountType={accountType} isAwaited={areAwaited(info)} />
        <FailedTerms termsQueries={[info]} />
      </Box>
    </FormPage>
  );
}
