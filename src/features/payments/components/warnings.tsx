import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useRef } from 'react';
import type { MetaAccount } from '@/api';
import { getUnitName } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  type BottomSheetRef,
  Box,
  Button,
  type ButtonVariant,
  Disc,
  Icon,
  type IconName,
  Text,
  useSheet,
} from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';

interface Answer {
  label: string;
  variant?: ButtonVariant;
  /** Called after the sheet has closed, so that the callback can open another sheet. */
  onChosen?: () => void;
}

interface NoticeSheetProps {
  ref?: Ref<BottomSheetRef>;
  picture?: ReactNode;
  title: string;
  children: ReactNode;
  answers: Answer[];
  /** The user must choose one of the answers. Dragging the sheet down or pressing outside does not close it. */
  isInsistent?: boolean;
}

export const SheetBadge = ({ icon }: { icon: IconName }) => (
  <Disc size={RV(100)} backgroundColor="pspNotificationBackground">
    <Icon name={icon} width={RV(50)} height={RV(50)} color={COLORS.orangeDark} />
  </Disc>
);

export const SheetText = ({ children }: { children: ReactNode }) => (
  <Text variant="secondary15-400" color="grayTitles" textAlign="center">
    {children}
  </Text>
);

/** Informs the user before a payment continues, and reports the chosen answer. It sends no request itself. */
export function NoticeSheet({ ref, picture, title, children, answers, isInsistent }: NoticeSheetProps) {
  const given = useRef<number>(undefined);
  const sheet = useSheet(ref, () => {
    given.current = undefined;
  });
  const latest = useRef(answers);
  latest.current = answers;

  const report = () => {
    const index = given.current;
    given.current = undefined;
    if (index !== undefined) latest.current[index]?.onChosen?.();
  };

  return (
    <BottomSheetCustom
      ref={sheet}
      onDismiss={report}
      isInsistent={isInsistent}
      header={isInsistent ? undefined : ''}
    >
      <BottomSheetScrollView>
        <Box gap="s16" paddingHorizontal="s16" paddingBottom="s24">
          <Box alignItems="center">{picture}</Box>
          <Text variant="primary20-600" textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          {children}
          <Box flexDirection="row" gap="s12" marginTop="s8">
            {answers.map(({ label, variant = 'primary' }, index) => (
              <Button
                key={label}
                flex={1}
                minHeight={RV(50)}
                paddingHorizontal="s8"
                style={{ borderRadius: 12 }}
                variant={variant}
                size="md"
                textProps={{ textAlign: 'center' }}
                onPress={() => {
                  given.current ??= index;
                  sheet.current?.dismiss();
                }}
              >
                {label}
              </Button>
            ))}
          </Box>
        </Box>
      </BottomSheetScrollView>
    </BottomSheetCustom>
  );
}

interface WarningProps {
  ref?: Ref<BottomSheetRef>;
  onConfirm: () => void;
}

export function BonusCreditOutBottomSheet({ ref, onConfirm }: WarningProps) {
  const { t } = useTranslation('payments');
  return (
    <NoticeSheet
      ref={ref}
      isInsistent
      picture={<SheetBadge icon="BonusCircle" />}
      title={t('bonus_credit_out.title')}
      answers={[
        { label: t('common:alerts.cancel'), variant: 'red' },
        { label: t('bonus_credit_out.confirm_withdrawal'), onChosen: onConfirm },
      ]}
    >
      <SheetText>{t('bonus_credit_out.description')}</SheetText>
    </NoticeSheet>
  );
}

export function DisconnectInvestorBottomSheet({
  ref,
  account,
  onConfirm,
}: WarningProps & { account: MetaAccount }) {
  const { t } = useTranslation('payments');
  return (
    <NoticeSheet
      ref={ref}
      isInsistent
      picture={<SheetBadge icon="ExclamationCircle" />}
      title={t('disconnect_investor.title')}
      answers={[
        { label: t('common:alerts.cancel'), variant: 'red' },
        { label: t('common:alerts.accept'), onChosen: onConfirm },
      ]}
    >
      <SheetText>{t('disconnect_investor.description_1')}</SheetText>
      <SheetText>{t('disconnect_investor.description_2', { account: getUnitName(account) })}</SheetText>
      <Text variant="secondary17-600" textAlign="center">
        {t('disconnect_investor.description_3')}
      </Text>
    </NoticeSheet>
  );
}

export function LeaveContestFundsModal({
  ref,
  type,
  onConfirm,
}: WarningProps & { type: 'deposit' | 'withdrawal' }) {
  const { t } = useTranslation('funds');
  return (
    <NoticeSheet
      ref={ref}
      picture={<Icon name="LeaveContestFunds" />}
      title={t('common:warning')}
      answers={[
        { label: t('common:alerts.cancel'), variant: 'leaveContest' },
        { label: t(`contestModal.${type}ButtonTitle`), onChosen: onConfirm },
      ]}
    >
      <SheetText>{t('contestModal.description')}</SheetText>
    </NoticeSheet>
  );
}
