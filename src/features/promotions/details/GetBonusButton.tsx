import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { api, type BonusProgram, type MetaAccount } from '@/api';
import { useAction, useDepositWithdrawalHandlers, useRegulation } from '@/core/hooks';
import { invalidate } from '@/core/http/queryClient';
import { MainStackScreens } from '@/core/navigation/routes';
import { showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Button, LoadingFailed, MaintenanceAlert } from '@/ui/kit';
import { bonusLists } from '../queries';
import { accountForBonus } from './accountForBonus';
import { FooterNote } from './DetailsPage';

const SOURCE = 'get_bonus';

interface GetBonusButtonProps {
  programme: BonusProgram;
  disabled: boolean;
  /** Whether the terms of the programme are still being fetched. */
  isAwaited: boolean;
}

/** Activates a bonus that comes with an account of its own. All other bonuses are taken with a deposit. */
export function GetBonusButton({ programme, disabled, isAwaited }: GetBonusButtonProps) {
  const { t } = useTranslation('promotions');
  const { navigate } = useNavigation();
  const accounts = api.user.meta.account.useGetAllQuery();
  const { account, isServerOff } = accountForBonus(programme, accounts.data ?? []);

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
        invalidate(api.user.meta.account.getAllUrl);
      }
      return api.user.meta.account.getSingle(openedId.current);
    },
    onward: deposit,
    onFailure: () => {
      showToastMessage({ type: 'error', title: t('common:error.create_account_first') });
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
  return (
    <>
      {hasNone && !mayOpenOne && isServerOff && (
        <MaintenanceAlert translationKey="common:maintenanceAlerts.bonus" marginTop="0" />
      )}
      {hasNone && !mayOpenOne && !isServerOff && (
        <FooterNote icon="ExclamationCircle">{t('common:error.create_account_first')}</FooterNote>
      )}
      <Button
        variant="primary"
        size="lg"
        disabled={disabled || !programme.metaAccountTypeIds?.length || !(account || mayOpenOne || isLooking)}
        loading={isAwaited || isLooking || activate.isBusy || openAccount.isBusy}
        onPress={take}
      >
        {t('getBonusButton')}
      </Button>
    </>
  );
}
