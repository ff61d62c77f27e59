import type { ComponentProps } from 'react';
import type { DbQFormStatusEnumOptions } from '@/api';
import { useTranslation } from '@/i18n';
import {
  Box,
  Button,
  type ButtonProps,
  FormPage,
  InputLock,
  LoadingOverlay,
  ReviewStatus,
  Text,
} from '@/ui/kit';
import { ProcessingOverlay } from './ProcessingOverlay';

interface KycPageProps extends ComponentProps<typeof FormPage> {
  isBusy?: boolean;
  /** Shows that the backend is checking what was just submitted. */
  isProcessing?: boolean;
}

/** The layout of every verification screen. */
export function KycPage({ isBusy = false, isProcessing, children, ...page }: KycPageProps) {
  const { t } = useTranslation('kyc');
  return (
    <Box flex={1}>
      <FormPage title={t('header')} backgroundColor="mainBackground" bottomOffset={20} {...page}>
        <Box flexGrow={1} gap="s20" paddingTop="s16" paddingBottom="s24">
          <InputLock when={isBusy}>{children}</InputLock>
        </Box>
      </FormPage>
      {isProcessing ? <ProcessingOverlay /> : <LoadingOverlay isVisible={isBusy} />}
    </Box>
  );
}

export function Heading({ status, children }: { status?: DbQFormStatusEnumOptions; children: string }) {
  return (
    <Box gap="s12">
      <ReviewStatus status={status} />
      <Text variant="primary27-700" accessibilityRole="header">
        {children}
      </Text>
    </Box>
  );
}

export const Subtitle = (text: ComponentProps<typeof Text>) => (
  <Text variant="secondary16-400" color="grayTitles" {...text} />
);

/** The main button of a page. The button lies at the bottom of the screen if the page is shorter than the screen. */
export const MainButton = (button: ButtonProps) => (
  <Button variant="primary" size="lg" marginTop="auto" {...button} />
);
