import { type ReactNode, type Ref, useRef } from 'react';
import type { Action } from '@/core/hooks/useAction';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, SheetContent, useSheet } from '../BottomSheetCustom';
import { Box } from '../Box';
import { Button, type ButtonVariant } from '../Button';
import { Text } from '../Text';

export interface ConfirmSheetProps {
  ref?: Ref<BottomSheetRef>;
  title?: string;
  /** The question; a text is drawn in the middle. */
  children?: ReactNode;
  /** The sheet closes when it has gone through, and stays for another try when it has not. */
  action: Action;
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

/** Asks once more before an action is taken. */
export function ConfirmSheet({
  ref,
  title,
  children,
  action,
  confirmText,
  cancelText,
  isBlocked,
  confirmVariant = 'primary',
  staysCancellable,
  onDismiss,
}: ConfirmSheetProps) {
  const { t } = useTranslation('common');
  // The buttons can still be touched while the sheet slides away.
  const isAsking = useRef(false);
  const sheet = useSheet(ref, () => {
    isAsking.current = true;
  });
  const close = () => {
    isAsking.current = false;
    sheet.current?.dismiss();
  };
  const shownKey = useRef(action.key);
  shownKey.current = action.key;

  const confirm = async () => {
    const { key } = action;
    if (!isAsking.current || !(await action.run())) return;
    // Opened again meanwhile, the sheet may be asking about another record.
    if (shownKey.current === key) close();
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
              disabled={action.isBusy && !staysCancellable}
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
            loading={action.isBusy}
            onPress={confirm}
          >
            {confirmText ?? t('alerts.yes')}
          </Button>
        </Box>
      </SheetContent>
    </BottomSheetCustom>
  );
}
