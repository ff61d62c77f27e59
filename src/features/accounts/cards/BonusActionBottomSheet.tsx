import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { api, type MetaAccountBonus } from '@/api';
import { formatMoney, processError } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, Box, Button, Disc, Icon, Text, useSheet } from '@/ui/kit';
import { RV } from '@/ui/theme';
import type { BonusAction } from './bonusActions';

interface BonusActionBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  action: BonusAction;
  bonus: MetaAccountBonus;
  /** Of the account, in which the bonus counts its money. */
  currency: string;
  /** Called when the backend has answered, whatever it said. */
  onSettled: () => void;
}

/** Asks once more before the money of a bonus moves. */
export function BonusActionBottomSheet({
  ref,
  action,
  bonus,
  currency,
  onSettled,
}: BonusActionBottomSheetProps) {
  const { t } = useTranslation('funds');
  const sheet = useSheet(ref);

  const operations = {
    transferCreditToBalance: api.user.bonus.program.useTransferCreditToBalanceMutation(),
    deactivateBonus: api.user.bonus.program.useDeactivateBonusMutation(),
  };
  const { mutateAsync, isPending } = operations[action.operation];
  const confirm = async () => {
    await mutateAsync({ params: { bonusOperationId: bonus.bonusOperationId } }).catch(processError);
    onSettled();
    sheet.current?.dismiss();
  };

  const sum = action.sum(bonus);
  return (
    <BottomSheetCustom ref={sheet}>
      <BottomSheetView>
        <Box alignItems="center" gap="s16" padding="s16" paddingBottom="s40">
          <Disc size={RV(96)} backgroundColor="card">
            <Icon name="Withdrawal" width={RV(40)} height={RV(40)} />
          </Disc>
          <Text variant="primary20-600" color="mainForeground" textAlign="center">
            {t(action.title)}
          </Text>
          {sum ? (
            <Text variant="secondary16-400" color="grayTitles" textAlign="center">
              {t(action.description, { sum: formatMoney(sum, { currency }) })}
            </Text>
          ) : null}
          <Box flexDirection="row" alignSelf="stretch" gap="s12" marginTop="s8">
            <Button
              variant="greyButton"
              size="md"
              flex={1}
              disabled={isPending}
              onPress={() => sheet.current?.dismiss()}
            >
              {t('common:alerts.no')}
            </Button>
            <Button variant="primary" size="md" flex={1} loading={isPending} onPress={confirm}>
              {t('common:alerts.yes')}
            </Button>
          </Box>
        </Box>
      </BottomSheetView>
    </BottomSheetCustom>
  );
}
