import { useNavigation } from '@react-navigation/native';
import type { BonusProgramToUser } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Button, Separator, Text } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { VoucherChip } from '../components/chips';
import { getLotsText, inDollars, ProgrammePicture, Term } from '../components/terms';

export function VoucherListItem({ item }: { item: BonusProgramToUser }) {
  const { t } = useTranslation('promotions');
  const name = useLocalizable()(item.bonusProgram.displayName);
  const { navigate } = useNavigation();
  const { voucher, status } = item;
  if (!voucher) return null;

  return (
    <Box testID="bonus" borderRadius={12} borderWidth={1} borderColor="voucherBorder" overflow="hidden">
      <ProgrammePicture programme={item.bonusProgram} height={RV(100)} />
      <Box padding="s16" gap="s12">
        <Box flexDirection="row" flexWrap="wrap" gap="s8">
          {status !== 'archived' && <VoucherChip bonus={item} forcedTitle={t('vouchers.voucherFirstChip')} />}
          <VoucherChip bonus={item} />
        </Box>
        {name ? <Text variant="secondary17-600">{name}</Text> : null}
        <Separator />
        <Term
          name={t('vouchers.voucherAmount')}
          value={voucher.amountInUsd && inDollars(voucher.amountInUsd)}
        />
        <Term name={t('vouchers.requiredLots')} value={getLotsText(voucher)} />
        <Term name={t('vouchers.payout')} value={t('vouchers.payoutType.creditOnly')} />
        <Button
          variant="primary"
          size="sm"
          alignSelf="flex-end"
          textProps={{ paddingHorizontal: 's10' }}
          onPress={() => navigate(MainStackScreens.VoucherDetails, { bonus: item })}
        >
          {t(status === 'active' ? 'vouchers.activateVoucher' : 'getBonus.showInfo')}
        </Button>
      </Box>
    </Box>
  );
}
