import { type Ref, useRef } from 'react';
import { api, DbBonusOperationStatusEnumOptions } from '@/api';
import { useAction } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, ButtonIcon, SelectBottomSheet, useSheet } from '@/ui/kit';
import type { OverviewCardProps } from './OverviewInfoCardItem';
import { OverviewInfoCardItem } from './OverviewInfoCardItem';

/** The account's leverage. The user can change it unless a credited bonus sets the leverage. */
export function LeverageInfoCard({ account, accountType, bonus }: OverviewCardProps) {
  const { t } = useTranslation('funds');
  const sheet = useRef<BottomSheetRef>(null);
  const change = useAction({
    name: 'LeverageInfoCard',
    key: account.id,
    perform: (leverage: number) => api.user.meta.changeLeverage(account.id, leverage),
    // A refusal may mean that the broker no longer offers the leverage.
    invalidates: [api.user.meta.account.getAllUrl, api.user.meta.getInfoUrl],
  });

  const isCredited = bonus?.bonusOperationStatus === DbBonusOperationStatusEnumOptions.creditedIn;
  const fixed = (isCredited && bonus.leverage) || undefined;
  const canChange = account.metaServerEnabled && !fixed;

  return (
    <OverviewInfoCardItem
      iconName="LeverageCircle"
      value={`1:${fixed ?? account.leverage}`}
      label={t('overview.leverage')}
      onPress={canChange && !change.isBusy ? () => sheet.current?.present() : undefined}
      rightButton={
        canChange ? (
          <LeverageBottomSheet
            ref={sheet}
            leverages={accountType?.leverages ?? []}
            currentLeverage={account.leverage}
            onChangeLeverage={change.run}
            isBusy={change.isBusy}
          />
        ) : null
      }
    />
  );
}

interface LeverageBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  /** The leverages that the account's type allows, in display order. */
  leverages: readonly number[];
  currentLeverage: number;
  isBusy: boolean;
  onChangeLeverage: (leverage: number) => void;
}

const HALF = ['50%'];

/** The sheet with the available leverages, and the button that opens it. */
function LeverageBottomSheet({
  ref,
  leverages,
  currentLeverage,
  isBusy,
  onChangeLeverage,
}: LeverageBottomSheetProps) {
  const { t } = useTranslation('common');
  const sheet = useSheet(ref);
  const info = api.user.meta.useGetInfoQuery();

  return (
    <>
      <ButtonIcon
        iconName="PenInSquare"
        iconColor="green"
        color="green"
        gap="s6"
        padding="s16"
        textVariant="secondary18-400"
        disabled={isBusy}
        onPress={() => sheet.current?.present()}
      >
        {t('edit')}
      </ButtonIcon>
      <SelectBottomSheet
        ref={sheet}
        label={t('addAccount:leverageHeader')}
        query={info}
        data={leverages}
        value={currentLeverage}
        onChange={onChangeLeverage}
        snapPoints={HALF}
      />
    </>
  );
}
