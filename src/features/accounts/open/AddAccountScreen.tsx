import { useParams } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, FormPage } from '@/ui/kit';
import { AddAccountForm } from './AddAccountForm';

export function AddAccountScreen() {
  const { t } = useTranslation('addAccount');
  const { accountType } = useParams('AddAccount');
  return (
    <FormPage
      title={t('titleType', { type: accountType.displayName })}
      showBackButtonText={false}
      bottomOffset={300}
    >
      <Box paddingVertical="s20">
        <AddAccountForm accountType={accountType} />
      </Box>
    </FormPage>
  );
}
