import { useRef } from 'react';
import { useLocalizable } from '@/core/hooks';
import {
  type FinancialUnit,
  getUnitCurrency,
  isNowInsideDayTimeRange,
  isPsp,
  isStrategy,
  isWallet,
} from '@/core/utils';
import { Trans, useTranslation } from '@/i18n';
import { type BottomSheetRef, combineQueries, DashedLine, LoadingFailed, QueryView, Text } from '@/ui/kit';
import { SelectUnit } from '@/ui/sheets';
import { AvailableCaption } from '../components/parts';
import { NoticeSheet, SheetBadge, SheetText } from '../components/warnings';
import { logPayment } from '../logPayment';
import type { PaymentMethod, PaymentType } from '../payment';
import { getAvailableForWithdrawal } from '../units';
import { useWithdrawalLimits } from '../useWithdrawalLimits';
import { PaymentScreenContainer } from '../wizard/PaymentScreenContainer';
import { PaymentChannelBreakdownChip, PaymentChannelsBreakdown } from './breakdown';
import { PspCategory, WalletCategory } from './cards';
import { usePspCategories } from './offers';

/** The daily hours in which a method pays out no withdrawals, and how they are displayed. */
const DAILY_MAINTENANCE_WINDOWS = new Map([
  [
    'SmilepayzIndonesia',
    {
      data: { start: { hour: 15 }, end: { hour: 20, minute: 30 }, isUtc: true },
      displayData: { range: '11:00PM – 04:30AM', offset: 'GMT+8' },
    },
  ],
]);

interface ListProps {
  unit: FinancialUnit;
  onUnitSelect: (unit: FinancialUnit) => void;
  paymentMethod?: PaymentMethod;
  onSelectPaymentMethod: (method: PaymentMethod) => void;
}

export function SelectPaymentMethodScreen({
  paymentType,
  onNext,
  ...list
}: ListProps & { paymentType: PaymentType; onNext: () => void }) {
  const { t } = useTranslation('payments');
  const localize = useLocalizable();
  const maintenance = useRef<BottomSheetRef>(null);
  const notice = useRef<BottomSheetRef>(null);

  const { paymentMethod } = list;
  const psp = paymentMethod && isPsp(paymentMethod) ? paymentMethod : undefined;
  const pause = DAILY_MAINTENANCE_WINDOWS.get(psp?.type ?? '');
  const isDeposit = paymentType === 'deposit';

  const proceed = () => {
    if (psp) logPayment(paymentType, 'select_method', psp);
    onNext();
  };
  const onPress = () => {
    if (!isDeposit && pause && isNowInsideDayTimeRange(pause.data)) return maintenance.current?.present();
    if (isDeposit && psp?.category?.showNotification && psp.category.notificationText)
      return notice.current?.present();
    proceed();
  };

  return (
    <PaymentScreenContainer
      stepper={{ paymentType, step: 'method' }}
      button={{ label: t('next'), hidden: !paymentMethod, onPress }}
    >
      {isDeposit ? (
        <SelectDepositPaymentMethod {...list} />
      ) : (
        !isStrategy(list.unit) && <SelectWithdrawalPaymentMethod {...list} />
      )}
      {pause && (
        <NoticeSheet
          ref={maintenance}
          title={t('paymentSystems:maintenanceWork.title')}
          answers={[{ label: t('paymentSystems:globXPay.gotIt') }]}
        >
          <SheetText>
            <Trans
              i18nKey="paymentSystems:maintenanceWork.description"
              values={pause.displayData}
              components={{ black: <Text variant="secondary15-400" color="mainForeground" /> }}
            />
          </SheetText>
        </NoticeSheet>
      )}
      <NoticeSheet
        ref={notice}
        picture={<SheetBadge icon="PspNotification" />}
        title={t('pspCard.notification.title')}
        answers={[
          { label: t('common:alerts.cancel'), variant: 'greyButton' },
          { label: t('pspCard.notification.continue'), onChosen: proceed },
        ]}
      >
        <SheetText>{localize(psp?.category?.notificationText)}</SheetText>
      </NoticeSheet>
    </PaymentScreenContainer>
  );
}

/** An empty list can be a fault of the backend, so the user can load it again. */
function NoMethods({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useTranslation('payments');
  return <LoadingFailed error={{ data: { message: t('no_methods') } }} onRetry={onRetry} />;
}

function SelectDepositPaymentMethod({ unit, paymentMethod, onSelectPaymentMethod }: ListProps) {
  const categories = usePspCategories('deposit', unit);
  return (
    <>
      {isStrategy(unit) && (
        <WalletCategory isSelected={isWallet(paymentMethod)} onSelect={onSelectPaymentMethod} />
      )}
      <QueryView query={categories} empty={!isStrategy(unit) && <NoMethods onRetry={categories.refetch} />}>
        {(groups) =>
          groups.map((category) => (
            <PspCategory
              key={category.name}
              type="deposit"
              category={category}
              unitCurrency={getUnitCurrency(unit)}
              selected={paymentMethod}
              onSelect={onSelectPaymentMethod}
            />
          ))
        }
      </QueryView>
    </>
  );
}

function SelectWithdrawalPaymentMethod({
  unit,
  onUnitSelect,
  paymentMethod,
  onSelectPaymentMethod,
}: ListProps) {
  const { t } = useTranslation('payments');
  const categories = usePspCategories('withdrawal', unit);
  const { read, limitOf, availableThrough } = useWithdrawalLimits(unit);
  const currency = getUnitCurrency(unit);
  const available = getAvailableForWithdrawal(unit);
  const breakdowns = (categories.data ?? []).flatMap(({ name, color }) => {
    const breakdown = limitOf(name);
    return breakdown === undefined ? [] : [{ name, color, breakdown }];
  });

  return (
    <>
      <SelectUnit
        operationType="withdrawal"
        label={t('withdraw_from')}
        selectedUnit={unit}
        onUnitSelect={onUnitSelect}
        caption={<AvailableCaption amount={available} currency={currency} />}
      />
      <DashedLine />
      <PaymentChannelsBreakdown
        read={combineQueries(categories, read)}
        breakdowns={breakdowns}
        currency={currency}
      />
      {categories.data && <QueryView query={read} waiting={null} />}
      <QueryView query={categories} empty={<NoMethods onRetry={categories.refetch} />}>
        {(groups) =>
          groups.map((category) => (
            <PspCategory
              key={category.name}
              type="withdrawal"
              category={category}
              unitCurrency={currency}
              selected={paymentMethod}
              onSelect={onSelectPaymentMethod}
              chip={
                // Keeps the room while the limits are loading, because otherwise the methods would jump away.
                <PaymentChannelBreakdownChip
                  isInvisible={!read.data}
                  breakdown={availableThrough(category.name) ?? available}
                  color={category.color}
                  currency={currency}
                />
              }
            />
          ))
        }
      </QueryView>
    </>
  );
}
