import { BottomSheetView } from '@gorhom/bottom-sheet';
import { type Ref, useState } from 'react';
import { api, type MetaAccount } from '@/api';
import { invalidate } from '@/core/http/invalidate';
import type { ApiFailure } from '@/core/http/types';
import { processError } from '@/core/notices/processError';
import { type TextKey, useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, useSheet } from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/kit/Text';

/** What the person can do something about, by the type of the refusal. */
const REASONS = new Map<string | undefined, TextKey>([
  ['MetaAccountCannotDelete', 'common:overview.account.openTradesError'],
  ['MetaAccountJoinedContest', 'common:overview.account.participatingInContestError'],
]);

interface DeleteAccountBottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  account: Pick<MetaAccount, 'id' | 'login'>;
}

/** Asks before an account is deleted for good, and says why it cannot be. */
export function DeleteAccountBottomSheet({ ref, account: { id, login } }: DeleteAccountBottomSheetProps) {
  const { t } = useTranslation('common');
  const [reason, setReason] = useState<TextKey>();
  const sheet = useSheet(ref, () => setReason(undefined));
  const { mutateAsync: deleteAccount, isPending } = api.user.meta.account.useDelete_Mutation();

  const handleDeleteAccount = async () => {
    setReason(undefined);
    try {
      await deleteAccount({ params: { id } });
      // What was left on it is in the wallet now.
      invalidate(api.user.meta.account.getAllUrl, api.user.wallet.getAllUrl);
    } catch (error) {
      const refusal = REASONS.get((error as ApiFailure).type);
      if (refusal) {
        setReason(refusal);
        // The person may have closed the sheet while the answer was on its way.
        sheet.current?.present();
        return;
      }
      processError(error);
    }
    sheet.current?.dismiss();
  };

  return (
    <BottomSheetCustom ref={sheet} header={t('overview.account.delete_account')}>
      <BottomSheetView>
        <Box gap="s24" paddingHorizontal="s16" paddingBottom="s48">
          <Text variant="secondary16-400" textAlign="center">
            {t('overview.account.delete_question', { accountNumber: login })}
          </Text>
          {reason ? (
            <Box padding="s16" borderRadius={12} backgroundColor="card">
              <Text variant="secondary14-400" textAlign="center">
                {t(reason)}
              </Text>
            </Box>
          ) : null}
          <Box flexDirection="row" gap="s12">
            <Button flex={1} variant="greyButton" size="md" onPress={() => sheet.current?.dismiss()}>
              {t('alerts.cancel')}
            </Button>
            <Button
              flex={1}
              variant="red"
              size="md"
              loading={isPending}
              disabled={isPending}
              onPress={handleDeleteAccount}
            >
              {t('delete')}
            </Button>
          </Box>
        </Box>
      </BottomSheetView>
    </BottomSheetCustom>
  );
}
