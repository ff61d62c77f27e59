import type { Ref } from 'react';
import { api, type MetaAccount } from '@/api';
import { useAction } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, InputLock, SheetContent, useSheet } from '@/ui/kit';
import { ChangePasswordForm } from './ChangePasswordForm';

/** The master password permits trading. The investor password permits only viewing the account. */
export type PasswordType = 'master' | 'investor';

interface ChangePasswordBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  account: MetaAccount;
  passwordType: PasswordType;
}

export function ChangePasswordBottomSheet({
  ref,
  account: { id, platform },
  passwordType,
}: ChangePasswordBottomSheetProps) {
  const { t } = useTranslation('editAccount');
  const sheet = useSheet(ref);

  const { title, change } = {
    master: { title: t('changeTraderPassword'), change: api.user.meta.changeMasterPassword },
    investor: { title: t('changeInvestorPassword'), change: api.user.meta.changeInvestorPassword },
  }[passwordType];
  const passwordChange = useAction({
    name: 'ChangePasswordBottomSheet',
    key: `${id} ${passwordType}`,
    perform: (password: string) => change(id, password),
    doneText: t('forgotPassword:passwordResetResult.success.title'),
    onward: () => sheet.current?.dismiss(),
  });

  return (
    <BottomSheetCustom ref={sheet} header={title}>
      <SheetContent paddingBottom="s16">
        <InputLock when={passwordChange.isBusy}>
          <ChangePasswordForm accountPlatform={platform} onPasswordChange={passwordChange.run} />
        </InputLock>
      </SheetContent>
    </BottomSheetCustom>
  );
}
