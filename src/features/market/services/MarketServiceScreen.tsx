import { ScrollView } from 'react-native';
import { api, type LpService } from '@/api';
import { areAwaited, useLocalizable, useParams, useTerms } from '@/core/hooks';
import { formatUsd } from '@/core/utils';
import { getPeriodText } from '@/features/promotions';
import { useTranslation } from '@/i18n';
import {
  Box,
  getCoinsText,
  InfoItem,
  LoadingFailed,
  LoadingOverlay,
  Pill,
  QueryView,
  RewardPoints,
  Screen,
  Separator,
  Text,
  TierBonus,
} from '@/ui/kit';
import { ProductPicture } from '../components/ProductPicture';
import { PurchaseNotAvailable } from '../components/PurchaseNotAvailable';
import { useCoinsAlongside } from '../useCoinsAlongside';
import { ConfirmServicePurchase } from './ConfirmServicePurchase';

const TEXTS = 'coinsTab.marketTab.service';
const inDollars = (amount?: number) => formatUsd(amount ?? 0);

export function MarketServiceScreen() {
  const localize = useLocalizable();
  const { service: opened } = useParams('MarketService');
  const record = api.user.lp.services.useGetSingleQuery(opened.id, {
    query: { queryKey: [opened.id], ...useTerms(), gcTime: 0 },
  });
  useCoinsAlongside(record);
  const service = record.data ?? opened;
  const { displayName, description, mainImageId, priceInPoints } = service;

  return (
    <Screen title={localize(displayName)}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box gap="s16" paddingTop="s12" paddingBottom="s32">
          <ProductPicture imageId={mainImageId} asLogo height={222} />
          <Text variant="primary24-600">{localize(displayName)}</Text>
          {localize(description) ? (
            <Text variant="secondary15-400" color="grayTitles">
              {localize(description)}
            </Text>
          ) : null}
          <QueryView query={record} waiting={null}>
            {(loaded) => <BonusTerms service={loaded} />}
          </QueryView>
          <Box flexDirection="row" alignItems="center" justifyContent="space-between" marginTop="s8">
            <RewardPoints value={getCoinsText(priceInPoints)} />
            <ConfirmServicePurchase serviceItem={service} canBuy={record.isSuccess && record.data.canBuy} />
          </Box>
          {record.isRefetchError && <LoadingFailed error={record.error} onRetry={() => record.refetch()} />}
          {record.data ? <PurchaseNotAvailable purchaseItem={record.data} marketType="service" /> : null}
        </Box>
      </ScrollView>
      <LoadingOverlay isVisible={areAwaited(record) && !record.isError} />
    </Screen>
  );
}

function BonusTerms({ service: { bonus, tiers } }: { service: LpService }) {
  const { t } = useTranslation('loyaltyProgram');
  if (!bonus) return null;
  const { minDepositRequired, durationDays } = bonus;
  const hasOwnAccount = bonus.type === 'metaAccount';

  return (
    <>
      {bonus.tiersBased ? (
        <>
          <TierBonus bonus={{ ...bonus, tiers }} variant="card" />
          <Separator backgroundColor="stroke" />
        </>
      ) : bonus.transactionValueType === 'percent' ? (
        <InfoItem name={t(`${TEXTS}.bonusPercent`)} value={`${bonus.value ?? '–'}%`} />
      ) : (
        <InfoItem
          name={t(`${TEXTS}.bonusAmount`)}
          value={inDollars(hasOwnAccount ? bonus.amountInUsd : bonus.value)}
        />
      )}
      <InfoItem name={t(`${TEXTS}.bonusPeriod`)} value={getPeriodText(bonus)} />
      {typeof durationDays === 'number' && (
        <InfoItem
          name={t(`${TEXTS}.bonusValidity`)}
          value={t(`${TEXTS}.durationDays`, { count: durationDays })}
        />
      )}
      {hasOwnAccount && (
        <InfoItem name={t(`${TEXTS}.requiredLots`)} value={String(bonus.requiredLots ?? 0)} />
      )}
      <Separator />
      {!hasOwnAccount && <NoWithdrawalLimits />}
      <Text variant="primary20-600">{t(`${TEXTS}.bonusConditions`)}</Text>
      {hasOwnAccount && <WithdrawalLimits least={bonus.minProfitForReturn} most={bonus.maxProfitForReturn} />}
      {minDepositRequired ? (
        <InfoItem name={t(`${TEXTS}.minimumDeposit`)} value={String(minDepositRequired)} />
      ) : null}
    </>
  );
}

function NoWithdrawalLimits() {
  const { t } = useTranslation('loyaltyProgram');
  return (
    <Pill
      text={t(`${TEXTS}.noWithdrawalLimit`)}
      alignSelf="flex-start"
      backgroundColor="inactiveStepsBackground"
    />
  );
}

function WithdrawalLimits({ least, most }: { least?: number; most?: number }) {
  const { t } = useTranslation('loyaltyProgram');
  return (
    <>
      {least ? <InfoItem name={t(`${TEXTS}.minProfitForReturn`)} value={inDollars(least)} /> : null}
      {most ? <InfoItem name={t(`${TEXTS}.maxProfitForReturn`)} value={inDollars(most)} /> : null}
    </>
  );
}
