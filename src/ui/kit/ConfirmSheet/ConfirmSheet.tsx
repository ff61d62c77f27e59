import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import type { Action } from '@/core/hooks/useAction';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, SheetContent, useSheet } from '../BottomSheetCustom';
import { Box } from '../Box';
import { Button, type ButtonVariant } from '../Button';
import { Text } from '../Text';

interface ConfirmSheetLook {
  ref?: Ref<BottomSheetRef>;
  title?: string;
  /** The question; a text is drawn in the middle. */
  children?: ReactNode;
  /** "Yes" and "No" unless given. */
  confirmText?: string;
  /** `null` leaves the button out: the sheet's own close button does the same. */
  cancelText?: string | null;
  /** The action cannot be taken now; the content says why. */
  isBlocked?: boolean;
  confirmVariant?: ButtonVariant;
  /** Lets the cancel button close the sheet while the answer is on its way. */
  staysCancellable?: boolean;
  onDismiss?: () => void;
}

export interface ConfirmSheetProps extends ConfirmSheetLook {
  /** The sheet closes when it has gone through, and stays for another try when it has not. */
  action: Action;
}

interface ConfirmFirstProps extends ConfirmSheetLook {
  action?: undefined;
  /** The sheet closes first: the outcome shows elsewhere. */
  onConfirm: () => void;
  isBusy: boolean;
}

/** Asks once more before an action is taken. */
export function ConfirmSheet({
  ref,
  title,
  children,
  confirmText,
  cancelText,
  isBlocked,
  confirmVariant = 'primary',
  staysCancellable,
  onDismiss,
  ...confirmed
}: ConfirmSheetProps | ConfirmFirstProps) {
  const { t } = useTranslation('common');
  const sheet = useSheet(ref);
  const close = () => sheet.current?.dismiss();
  const { isBusy } = confirmed.action ?? confirmed;
  const key = confirmed.action?.key;
  const shownKey = useRef(key);
  shownKey.current = key;

  // What was begun on a screen that was left has ended: nobody is asked to do it once more.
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
    // Opened again meanwhile, the sheet may be asking about another record.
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
            size="md"
            disabled={isBlocked}
            loading={isBusy}
            onPress={confirm}
          >
            {confirmText ?? t('alerts.yes')}
          </Button>
        </Box>
      </SheetContent>
    </BottomSheetCustom>
  );
}
