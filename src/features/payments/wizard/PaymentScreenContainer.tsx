import { memo, type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { areAwaited, type TermsQuery } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, DashedLine, FailedTerms, HiddenButton, Icon, InputLock, Pressable, Text } from '@/ui/kit';
import { RV, useTheme } from '@/ui/theme';
import type { PaymentType } from '../payment';

interface StepperProps {
  paymentType: PaymentType;
  step: 'method' | 'amount' | 'summary';
  /** Without it, the earlier steps cannot be pressed. */
  onStep?: (step: 'method' | 'amount') => void;
}

interface PaymentScreenContainerProps {
  stepper?: StepperProps;
  button: { label: string; onPress: () => void; disabled?: boolean; hidden?: boolean; isLoading?: boolean };
  /**
   * The queries with `useTerms` for which the button waits once nothing else prevents the user from pressing it. If one
   * has failed, a message above the button offers a retry.
   */
  termsQueries?: TermsQuery[];
  /** What prevents the user from continuing. Shown above the button, because the content may be scrolled. */
  obstacle?: ReactNode;
  /** While the content is being checked or sent, it cannot be edited and the button is busy. */
  isSending?: boolean;
  /** Keeps the button above the keyboard. */
  followsKeyboard?: boolean;
  children: ReactNode;
}

/** The layout of every step: the content scrolls, and the button stays at the bottom. */
export function PaymentScreenContainer({
  stepper,
  button,
  termsQueries = [],
  obstacle,
  isSending = false,
  followsKeyboard,
  children,
}: PaymentScreenContainerProps) {
  const [buttonHeight, setButtonHeight] = useState(100);
  const { colors } = useTheme();
  const inset = button.hidden ? 0 : buttonHeight;
  const isBusy = isSending || button.isLoading || (!button.disabled && areAwaited(...termsQueries));
  return (
    <>
      <KeyboardAwareScrollView
        bottomOffset={inset + RV(40)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: RV(16), paddingBottom: inset }}
      >
        <InputLock when={isSending}>
          <Box gap="s20" paddingVertical="s20">
            {stepper && <PaymentStepper {...stepper} />}
            {children}
          </Box>
        </InputLock>
      </KeyboardAwareScrollView>
      <HiddenButton
        hidden={!!button.hidden}
        above={
          <>
            {obstacle && <Box paddingBottom="s12">{obstacle}</Box>}
            <FailedTerms termsQueries={termsQueries} />
          </>
        }
        shouldAwareKeyboard={followsKeyboard}
        loading={isBusy}
        disabled={button.disabled || button.hidden || isBusy}
        containerStyle={{ backgroundColor: colors.mainBackground, paddingTop: RV(8) }}
        style={{ paddingHorizontal: RV(16) }}
        textProps={{ textAlign: 'center' }}
        onHeightChange={setButtonHeight}
        onPress={() => {
          Keyboard.dismiss();
          button.onPress();
        }}
      >
        {button.label}
      </HiddenButton>
    </>
  );
}

/** Memoised, so that it does not re-render with every digit of the amount. */
const PaymentStepper = memo(function PaymentStepper({ paymentType, step, onStep }: StepperProps) {
  const { t } = useTranslation('payments');
  const { colors } = useTheme();
  const stages = [
    { name: 'method', icon: 'Collection', label: t(`stepper.select_${paymentType}_method`) },
    { name: 'amount', icon: 'DollarCircle', label: t('stepper.specify_amount') },
    { name: 'summary', icon: 'CheckCircle', label: t('stepper.payment_summary') },
  ] as const;
  const current = stages.findIndex(({ name }) => name === step);
  const line = (isDrawn: boolean) => <Box flex={1}>{isDrawn && <DashedLine />}</Box>;

  return (
    <Box flexDirection="row">
      {stages.map(({ name, icon, label }, index) => (
        <Pressable
          key={name}
          flex={1}
          gap="s8"
          hitSlop={{ top: 16, bottom: 16 }}
          aria-selected={index === current}
          disabled={!onStep || index >= current}
          onPress={() => name !== 'summary' && onStep?.(name)}
        >
          <Box flexDirection="row" alignItems="center" gap="s8">
            {line(index > 0)}
            <Icon name={icon} height={RV(24)} color={index === current ? colors.green : colors.grayTitles} />
            {line(index < stages.length - 1)}
          </Box>
          <Text
            variant="secondary13-400"
            color={index === current ? 'mainForeground' : 'grayTitles'}
            textAlign="center"
            paddingHorizontal="s2"
            // Each label has only a third of the screen's width, so a long word would not fit in a larger size.
            maxFontSizeMultiplier={1.5}
          >
            {label}
          </Text>
        </Pressable>
      ))}
    </Box>
  );
});
