import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { api, type BonusProgram, type MetaAccount } from '@/api';
import { useAction, useDepositWithdrawalHandlers, useRegulation } from '@/core/hooks';
import { dataHasChanged } from '@/core/http/changedData';
import type { PaymentRouteParams } from '@/core/navigation/params';
import { MainStackScreens } from '@/core/navigation/routes';
import { showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Button, LoadingFailed, MaintenanceAlert } from '@/ui/kit';
import { bonusLists } from '../queries';
import { accountForBonus, typesForBonus } from './accountForBonus';
import { FooterNote } from './DetailsPage';

const SOURCE = 'get_bonus';

interface GetBonusButtonProps {
  programme: BonusProgram;
  disabled: boolean;
  /** Whether the terms of the programme are still being fetched. */
  isAwaited: boolean;
}

/** Returns the parameters of the deposit from which this page was opened, if it was. */
export function useOpenDeposit() {
  const { key } = useRoute();
  return useNavigationState(({ routes }) => {
    const below = routes[routes.findIndex((route) => route.key === key) - 1];
    // The library's type does not connect the name of a route with its parameters.
    return below?.name === MainStackScreens.Payment ? (below.params as PaymentRouteParams) : undefined;
  });
}

export function GetBonusButton(props: GetBonusButtonProps) {
  const openDeposit = useOpenDeposit();
  return openDeposit ? <SelectInDeposit {...props} openDeposit={openDeposit} /> : <TakeBonus {...props} />;
}

/** Leads back to the open deposit, in which the programme is then selected. */
function SelectInDeposit({
  programme,
  isAwaited,
  openDeposit,
}: GetBonusButtonProps & { openDeposit: PaymentRouteParams }) {
  const { t } = useTranslation('promotions');
  const { navigate } = useNavigation();
  const select = () =>
    navigate(MainStackScreens.Payment, { ...openDeposit, bonusProgramId: programme.id }, { pop: true });
  return (
    <Button variant="primary" size="lg" loading={isAwaited} onPress={select}>
      {t('getBonusButton')}
    </Button>
  );
}

/** Activates a bonus that comes with an account of its own. All other bonuses are taken with a deposit. */
function TakeBonus({ programme, disabled, isAwaited }: GetBonusButtonProps) {
  const { t } = useTranslation('promotions');
  const { navigate } = useNavigation();
  const accounts = api.user.meta.account.useGetAllQuery();
  const { account, isServerOff } = accountForBonus(programme, accounts.data ?? []);
  const { data: info } = api.user.meta.useGetInfoQuery();
  const suitableTypes = typesForBonus(programme, info?.accountTypes ?? []);

  const { depositAfterCheck } = useDepositWithdrawalHandlers(SOURCE);
  const { isUndecided } = useRegulation();

  // The button waits for an up-to-date list, which alone can show that there is no suitable account. It also waits
  // until it is known whether the user may deposit, so that no account is opened for a deposit that is then refused.
  const isLooking = !account && ((accounts.isFetching && !accounts.isError) || isUndecided('deposit'));
  const hasNone = !account && accounts.isSuccess && !accounts.isFetching;
  const mayOpenOne = hasNone && programme.autoCreateMetaAccountEnabled;

  const deposit = (unit: MetaAccount) =>
    navigate(MainStackScreens.Payment, {
      type: 'deposit',
      unit,
      navigatedFrom: SOURCE,
      bonusProgramId: programme.id,
    });

  const [isActivated, setIsActivated] = useState(false);
  const activate = useAction({
    name: 'activateBonusProgram',
    key: programme.id,
    perform: () => api.user.bonus.activateBonusProgram(programme.id),
    advice: t('common:commonToastsErrors.checkAccounts'),
    invalidates: [...bonusLists(), api.user.meta.account.getAllUrl],
    onSuccess: () => {
      setIsActivated(true);
      showToastMessage({
        type: 'success',
        title: t('getBonus.successApplyToast.title'),
        subtitle: t('getBonus.successApplyToast.subtitle'),
      });
    },
    onward: () => setIsActivated(true),
  });

  // The id of an account that was opened but could not be fetched. The next press fetches it instead of opening
  // another one.
  const openedId = useRef<number>(undefined);
  const openAccount = useAction({
    name: 'createAccountForBonus',
    key: programme.id,
    perform: async () => {
      try {
        openedId.current ??= await api.user.bonus.createAccountForTransactionBonus(programme.id);
      } finally {
        dataHasChanged(api.user.meta.account.getAllUrl);
      }
      return api.user.meta.account.getSingle(openedId.current);
    },
    advice: t('common:commonToastsErrors.checkAccounts'),
    onward: deposit,
    onFailure: (_, { isUncertain }) => {
      // The account may exist already.
      if (isUncertain) return false;
      showToastMessage({
        type: 'error',
        title: t('common:error.create_account_first'),
        subtitle: suitableTypes,
      });
      return true;
    },
  });

  const take = () => {
    if (programme.type === 'metaAccount') return activate.run();
    depositAfterCheck({
      unit: account,
      successCallback: () => (account ? deposit(account) : openAccount.run()),
    });
  };

  if (isActivated) return null;
  if (!account && accounts.isError && !isLooking)
    return <LoadingFailed error={accounts.error} onRetry={() => accounts.refetch()} />;
  const isForNoAccount = !programme.metaAccountTypeIds?.length;
  return (
    <>
      {isForNoAccount && !disabled && (
        <FooterNote icon="ExclamationCircle">{t('toastMessages.noAvailable')}</FooterNote>
      )}
      {hasNone && !mayOpenOne && isServerOff && (
        <MaintenanceAlert translationKey="common:maintenanceAlerts.bonus" marginTop="0" />
      )}
      {hasNone && !mayOpenOne && !isServerOff && !isForNoAccount && (
        <FooterNote icon="ExclamationCircle">
          {[t('common:error.create_account_first'), suitableTypes].filter(Boolean).join(': ')}
        </FooterNote>
      )}
      <Button
        variant="primary"
        size="lg"
        disabled={disabled || isForNoAccount || !(account || mayOpenOne || isLooking)}
        loading={isAwaited || isLooking || activate.isBusy || openAccount.isBusy}
        onPress={take}
      >
        {t('getBonusButton')}
      </Button>
    </>
  );
}
