import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { api } from '@/api';
import { useDepositWithdrawalHandlers, useParams, useRegulation } from '@/core/hooks';
import type { PaymentRouteParams } from '@/core/navigation/params';
import { analyticsLogEvent, type FinancialUnit, showToastMessage, unitKey } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { combineQueries, QueryView, Screen, Spinner, Text } from '@/ui/kit';
import { useFreshUnit } from '../units';
import { PaymentScreens } from './PaymentScreens';

export function PaymentsScreen() {
  const { t } = useTranslation('funds');
  const params = useParams('Payment');
  const { type, unit, navigatedFrom, strategyRisk } = params;

  useEffect(() => {
    analyticsLogEvent(type, { action: 'open', form_source: navigatedFrom });
  }, [type, navigatedFrom]);

  const title = type === 'deposit' && strategyRisk ? 'depositToStrategy' : type;
  return (
    <Screen
      title={
        <Text variant="primary18-700" numberOfLines={1} accessibilityRole="header">
          {t(`transaction.types.${title}`)}
        </Text>
      }
      edgeToEdge
    >
      {/* A link can change the params of the open route. The key then starts another payment. */}
      <ForUnit key={`${type} ${unit && unitKey(unit)}`} {...params} />
    </Screen>
  );
}

function ForUnit(params: PaymentRouteParams) {
  const { type } = params;
  const [chosen, setChosen] = useState(params.unit);
  const [isPermitted, setIsPermitted] = useState(false);
  const unit = useFreshUnit(chosen) ?? chosen;
  if (!unit) return type === 'deposit' ? <FirstAccount {...params} onFound={setChosen} /> : <GoBack />;
  if (!isPermitted) return <Gate {...params} unit={unit} onPermitted={() => setIsPermitted(true)} />;
  return (
    <PaymentScreens
      paymentType={type}
      unit={unit}
      onUnitSelect={setChosen}
      onStartAgain={() => setIsPermitted(false)}
    />
  );
}

function GoBack() {
  const { goBack } = useNavigation();
  useEffect(() => goBack(), [goBack]);
  return null;
}

/**
 * Checks the user's rights before the payment starts, whatever opened the screen. The rights may still be loading.
 */
function Gate({
  type,
  unit,
  navigatedFrom,
  onPermitted,
}: PaymentRouteParams & { unit: FinancialUnit; onPermitted(): void }) {
  const { goBack } = useNavigation();
  const { check } = useDepositWithdrawalHandlers(navigatedFrom);
  const { isUndecided } = useRegulation();
  const rights = api.user.rights.useGet_Query();
  const isSettled = useRef(false);
  useEffect(() => {
    if (!rights.data || isUndecided(type) || isSettled.current) return;
    isSettled.current = true;
    check(type, { unit, successCallback: onPermitted, failureCallback: goBack });
  });

  return <QueryView query={rights}>{() => <Spinner />}</QueryView>;
}

/** A link names no account, so the payment goes to the first account that accepts deposits. */
function FirstAccount({
  navigatedFrom,
  onFound,
}: PaymentRouteParams & { onFound(unit: FinancialUnit): void }) {
  const { t } = useTranslation('common');
  const { goBack } = useNavigation();
  const { check } = useDepositWithdrawalHandlers(navigatedFrom);
  const user = api.def.user.user.useGetCurrentUserInfoQuery();
  const all = combineQueries(api.user.meta.account.useGetAllQuery(), api.user.rights.useGet_Query(), user);

  // For a pre-registered user the other queries are disabled, so they never return data.
  const accounts = user.data?.preRegistration ? [] : all.data?.[0];
  const isSettled = useRef(false);
  useEffect(() => {
    if (!accounts || isSettled.current) return;
    isSettled.current = true;
    const unit = accounts.find(({ isDemo, isDepositAllowed }) => !isDemo && isDepositAllowed);
    if (unit) return onFound(unit);
    check('deposit', {
      successCallback: () => showToastMessage({ type: 'info', title: t('error.create_account_first') }),
    });
    goBack();
  });

  return <QueryView query={all}>{() => <Spinner />}</QueryView>;
}
