import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { type ApplyContestPromoCodeResultOptions, contestApi } from '@/api';
import { requiredLine } from '@/core/forms/rules';
import { useAction } from '@/core/hooks';
import { invalidate } from '@/core/http/queryClient';
import { processError, showToastMessage } from '@/core/utils';
import { type TextKey, useTranslation } from '@/i18n';
import { Box, Button, Card, FormInput, InputLock } from '@/ui/kit';
import { PromocodeBackground } from './drawings';

const codeSchemaFormResolver = zodResolver(
  z.object({ promoCode: requiredLine('contests:promocode.promocode') }),
);

const TOLD: Partial<Record<ApplyContestPromoCodeResultOptions, TextKey>> = {
  success: 'promotions:toastMessages.promocodeSuccess',
  notFound: 'contests:promocode.noFound',
  alreadyApplied: 'contests:promocode.alreadyApplied',
};

/** Some contests are visible only to users who have entered their promo code. */
export function PromocodeCard() {
  const { t } = useTranslation('contests');
  // The code is optional, so this form validates only on submit. The app's `useValidatedForm` would also show an
  // error after the empty field has been left.
  const form = useForm({ resolver: codeSchemaFormResolver, defaultValues: { promoCode: '' } });
  const apply = useAction({
    name: 'applyContestPromoCode',
    perform: ({ promoCode }: { promoCode: string }) => {
      form.reset();
      return contestApi.user.contest.applyPromoCode(promoCode, true);
    },
    onSuccess: ({ applyResult }) => {
      const isApplied = applyResult === 'success';
      showToastMessage({
        type: isApplied ? 'success' : 'error',
        title: t(TOLD[applyResult] ?? 'promotions:toastMessages.wrongPromocode'),
      });
      if (isApplied) invalidate(contestApi.user.contest.getAllUrl);
    },
    onFailure: () => {
      // The code may have been accepted although no response arrived.
      invalidate(contestApi.user.contest.getAllUrl);
      processError();
      return true;
    },
  });

  return (
    <Card variant="promocode">
      <PromocodeBackground />
      <Box gap="s12" padding="s16">
        <InputLock when={apply.isBusy}>
          <FormInput
            control={form.control}
            name="promoCode"
            placeholder={t('promocode.enterCode')}
            accessibilityLabel={t('promocode.enterCode')}
            autoCapitalize="none"
            autoCorrect={false}
          />
        </InputLock>
        <Button variant="primary" size="ml" loading={apply.isBusy} onPress={form.handleSubmit(apply.run)}>
          {t('promocode.apply')}
        </Button>
      </Box>
    </Card>
  );
}
