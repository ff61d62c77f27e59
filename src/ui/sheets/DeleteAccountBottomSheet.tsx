import { type Ref, useState } from 'react';
import { api, type MetaAccount } from '@/api';
import { useAction } from '@/core/hooks/useAction';
import type { ApiFailure } from '@/core/http/types';
import { type TextKey, useTranslation } from '@/i18n';
import { type BottomSheetRef, useSheet } from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { ConfirmSheet } from '@/ui/kit/ConfirmSheet';
import { Text } from '@/ui/kit/Text';

/** The refusals that the user can do something about, by the type of the error response. */
const REASONS = new Map<string | undefined, TextKey>([
  ['MetaAccountCannotDelete', 'common:overview.account.openTradesError'],
  ['MetaAccountJoinedContest', 'common:overview.account.participatingInContestError'],
]);

interface DeleteAccountBottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  account: Pick<MetaAccount, 'id' | 'login'>;
}

/**
 * Asks for confirmation before an account is deleted for good. If the backend refuses, the sheet shows the reason.
 */
export function DeleteAccountBottomSheet({ ref, account: { id, login } }: DeleteAccountBottomSheetProps) {
  const { t } = useTranslation('common');
  const [reason, setReason] = useState<TextKey>();
  const sheet = useSheet(ref, () => setReason(undefined));
  const deletion = useAction({
    name: 'DeleteAccountBottomSheet',
    key: id,
    perform: () => {
      setReason(undefined);
      return api.user.meta.account.delete_(id);
    },
    // The remaining balance of the account goes to the wallet.
    movesMoney: true,
    advice: t('commonToastsErrors.checkAccounts'),
    // The user may have cancelled too late.
    doneText: t('overview.account.deleted', { accountNumber: login }),
    onFailure: (failure, { isHere }) => {
      const refusal = REASONS.get((failure as ApiFailure | null)?.type);
      if (!refusal || !isHere) return sheet.current?.dismiss();
      setReason(refusal);
      // The user may have closed the sheet while the request was in progress.
      sheet.current?.present();
      return true;
    },
  });

  return (
    <ConfirmSheet
      ref={sheet}
      title={t('overview.account.delete_account')}
      action={deletion}
      cancelText={t('alerts.cancel')}
      confirmText={t('delete')}
      confirmVariant="red"
      staysCancellable
    >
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
    </ConfirmSheet>
  );
}
