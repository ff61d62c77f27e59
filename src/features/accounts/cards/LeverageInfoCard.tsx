import { useRef } from 'react';
import { api, DbBonusOperationStatusEnumOptions } from '@/api';
import { invalidate } from '@/core/http/invalidate';
import { reportFailure } from '@/core/utils';
import { useTranslation } from '@/i18n';
import type { BottomSheetRef } from '@/ui/kit';
import { LeverageBottomSheet } from './LeverageBottomSheet';
import { OverviewInfoCardItem } from './OverviewInfoCardItem';
import type { OverviewCardProps } from './overviewCard';

/** The account's leverage, to be changed unless a credited bonus has fixed it. */
export function LeverageInfoCard({ account, accountType, bonus }: OverviewCardProps) {
  const { t } = useTranslation('funds');
  const sheet = useRef<BottomSheetRef>(null);
  const change = api.user.meta.useChangeLeverageMutation();

  const isCredited = bonus?.bonusOperationStatus === DbBonusOperationStatusEnumOptions.creditedIn;
  const fixed = (isCredited && bonus.leverage) || undefined;
  const canChange = account.metaServerEnabled && !fixed;

  const changeLeverage = async (leverage: number) => {
    try {
      await change.mutateAsync({ params: { id: account.id, leverage } });
      await invalidate(api.user.meta.account.getAllUrl);
    } catch (error) {
      reportFailure('LeverageInfoCard', error);
    }
  };

  return (
    <OverviewInfoCardItem
      iconName="LeverageCircle"
      value={`1:${fixed ?? account.leverage}`}
      label={t('overview.leverage')}
      onPress={canChange ? () => sheet.current?.present() : undefined}
      rightButton={
        canChange ? (
          <LeverageBottomSheet
            ref={sheet}
            leverages={accountType?.leverages ?? []}
            currentLeverage={account.leverage}
            onChangeLeverage={changeLeverage}
          />
        ) : null
      }
    />
  );
}
