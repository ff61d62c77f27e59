import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import type { Action } from '@/core/hooks/useAction';
import { useAwaitedTerms } from '@/core/hooks/useTerms';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, SheetContent, useSheet } from '../BottomSheetCustom';
import { Box } from '../Box';
import { Button, type ButtonVariant } from '../Button';
import { FailedTerms } from '../LoadingFailed';
import { Text } from '../Text';

interface ConfirmSheetLook {
  ref?: Ref<BottomSheetRef>;
  title?: string;
  /** The question. A string is centred. */
  children?: ReactNode;
  /** Default: "Yes". */
  confirmText?: string;
  /** Default: "No". `null` hides the button, for a sheet whose own close button is enough. */
  cancelText?: string | null;
  /** Disables the confirm button. The content must explain why. */
  isBlocked?: boolean;
  confirmVariant?: ButtonVariant;
  /** The operation from which the terms in the question come. The confirm button waits while they are outdated. */
  termsFrom?: string;
  /** Lets the user close the sheet with the cancel button while the action is in progress. */
  staysCancellable?: boolean;
  onDismiss?: () => void;
}

export interface ConfirmSheetProps extends ConfirmSheetLook {
  /** Run by the confirm button. The sheet closes after a success and stays open for another try after a failure. */
  action: Action;
}

interface ConfirmFirstProps extends ConfirmSheetLook {
  action?: undefined;
  /** Called on confirmation, after the sheet has begun to close. For an action whose outcome is shown elsewhere. */
  onConfirm: () => void;
  isBusy: boolean;
}

export function ConfirmSheet({
  ref,
  title,
  children,
  confirmText,
  cancelText,
  isBlocked,
  confirmVariant = 'primary',
  termsFrom,
  staysCancellable,
  onDismiss,
  ...confirmed
}: ConfirmSheetProps | ConfirmFirstProps) {
  const { t } = useTranslation('common');
  const sheet = useSheet(ref);
  const close = () => sheet.current?.dismiss();
  const { isBusy } = confirmed.action ?? confirmed;
  const awaited = useAwaitedTerms(termsFrom);
  const key = confirmed.action?.key;
  const shownKey = useRef(key);
  shownKey.current = key;

  // The action may have been started on a screen that the user has left since. When such an action ends, the sheet
  // closes, so that the user is not asked to do the same again.
  const isOwnPress = useRef(false);
  const before = useRef({ key, isBusy });
  useEffect(() => {
    const hasEnded = before.current.isBusy && before.current.key === key && !isBusy;
    before.current = { key, isBusy };
    if (!hasEnded) return;
    if (!isOwnPress.current) sheet.current?.dismiss();
    isOwnPress.current = false;
  }, [key, isBusy, sheet]);

  const confirm = async () => {
    if (!confirmed.action) {
      close();
      return confirmed.onConfirm();
    }
    isOwnPress.current = true;
    const isDone = await confirmed.action.run();
    // The sheet may have been opened again for another record in the meantime.
    if (isDone && shownKey.current === key) close();
  };

  return (
    <BottomSheetCustom ref={sheet} header={title} onDismiss={onDismiss}>
      <SheetContent gap="s24">
        {typeof children === 'string' ? (
          <Text variant="secondary16-400" textAlign="center">
            {children}
          </Text>
        ) : (
          children
        )}
        {awaited && <FailedTerms termsQueries={[awaited]} />}
        <Box flexDirection="row" gap="s12">
          {cancelText === null ? null : (
            <Button
              flex={1}
              variant="greyButton"
              size="md"
              disabled={isBusy && !staysCancellable}
              onPress={close}
            >
              {cancelText ?? t('alerts.no')}
            </Button>
          )}
          <Button
            flex={1}
            variant={confirmVariant}
            // Two large buttons do not fit side by side.
            size={cancelText === null ? 'lg' : 'md'}
            disabled={isBlocked}
            loading={isBusy || !!awaited}
            onPress={confirm}
          >
            {confirmText ?? t('alerts.yes')}
          </Button>
        </Box>
      </SheetContent>
    </BottomSheetCustom>
  );
}
