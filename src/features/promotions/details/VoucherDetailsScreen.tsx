import { useState } from 'react';
import { api, type BonusVoucher } from '@/api';
import { areAwaited, useAction, useLocalizable, useParams, useTerms } from '@/core/hooks';
import { showToastMessage } from '@/core/utils';
import { Trans, useTranslation } from '@/i18n';
import { Box, Button, FailedTerms, Icon, Screen, Separator, Text } from '@/ui/kit';
import { getPeriodText, getPromocodeResultKey, getVoucherValidityText } from '../bonuses';
import { VoucherChip } from '../components/chips';
import { getLotsText, inDollars, Term } from '../components/terms';
import { bonusLists, useUserBonuses } from '../queries';
import { DetailsPage } from './DetailsPage';

export function VoucherDetailsScreen() {
  const { t } = useTranslation('promotions');
  const localize = useLocalizable();
  const given = useParams('VoucherDetails').bonus;
  const own = useUserBonuses(useTerms());
  const bonus = own.data?.find(({ voucher }) => voucher && voucher.id === given.voucher?.id) ?? given;
  const { voucher, bonusProgram: programme } = bonus;
  if (!voucher) return <Screen title={t('getBonus.headerTitle')} />;

  const name = localize(programme.displayName);
  const description = localize(programme.shortDescription);
  const minProfit = voucher.minProfitForReturnInUsd;
  return (
    <DetailsPage
      programme={programme}
      footer={
        bonus.status === 'active' && (
          <>
            <ActivationProblem voucher={voucher} />
            <FailedTerms termsQueries={[own]} />
            <GetVoucherButton
              key={voucher.id}
              programmeId={programme.id}
              voucher={voucher}
              isAwaited={areAwaited(own)}
            />
          </>
        )
      }
    >
      <Box flexDirection="row">
        <VoucherChip bonus={bonus} />
      </Box>
      {name ? (
        <Text variant="secondary20-600" color="voucherTitle">
          {name}
        </Text>
      ) : null}
      {description ? (
        <Text variant="secondary14-400" color="voucherDescription">
          {description}
        </Text>
      ) : null}
      <Separator />
      <Term name={t('vouchers.voucherAmount')} value={inDollars(voucher.amountInUsd)} />
      <Term name={t('vouchers.bonusPeriod')} value={getPeriodText(programme)} />
      <Term name={t('vouchers.bonusValid')} value={getVoucherValidityText(programme)} />
      <Term name={t('vouchers.requiredLots')} value={getLotsText(voucher)} />
      <Term name={t('vouchers.payoutMode')} value={t('vouchers.payoutType.creditOnly')} />
      <Term name={t('vouchers.minProfit')} value={minProfit && inDollars(minProfit)} />
      <Term name={t('vouchers.youWillReceive')} value={inDollars(voucher.amountInUsd)} />
      <Separator />
      <Text variant="secondary14-400" color="voucherDescription">
        {t('vouchers.descriptionSecond')}
      </Text>
    </DetailsPage>
  );
}

function ActivationProblem({ voucher: { canActivate, canActivateError } }: { voucher: BonusVoucher }) {
  if (canActivate) return null;
  const key = getPromocodeResultKey(canActivateError) ?? 'promotions:vouchers.cannotActivate';
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s10"
      padding="s12"
      borderRadius={12}
      borderWidth={1}
      borderColor="voucherBorder"
    >
      <Icon
        name={canActivateError === 'voucherMetaMaintence' ? 'SettingsAlert' : 'ExclamationCircle'}
        width={20}
        height={20}
        color="#F69441"
      />
      <Text variant="secondary14-400" color="gray900" flex={1}>
        <Trans i18nKey={key} components={{ orange: <Text variant="secondary14-400" color="orangeDark" /> }} />
      </Text>
    </Box>
  );
}

interface GetVoucherButtonProps {
  programmeId: number;
  voucher: BonusVoucher;
  isAwaited: boolean;
}

function GetVoucherButton({ programmeId, voucher, isAwaited }: GetVoucherButtonProps) {
  const { t } = useTranslation('promotions');
  const [isActivated, setIsActivated] = useState(false);
  const activate = useAction({
    name: 'activateVoucher',
    key: voucher.id,
    perform: () => api.user.bonus.activateVoucher(programmeId, voucher.id),
    advice: t('common:commonToastsErrors.checkAccounts'),
    invalidates: [...bonusLists(), api.user.meta.account.getAllUrl],
    onSuccess: () => {
      setIsActivated(true);
      showToastMessage({
        type: 'success',
        title: t('vouchers.successApplyToast.title'),
        subtitle: t('vouchers.successApplyToast.subtitle'),
      });
    },
    onward: () => setIsActivated(true),
  });
  if (isActivated) return null;

  return (
    <Button
      variant="primary"
      size="lg"
      disabled={!voucher.canActivate}
      loading={isAwaited || activate.isBusy}
      onPress={activate.run}
    >
      {t('vouchers.activateVoucher')}
    </Button>
  );
}
