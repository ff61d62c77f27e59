import { useEffect, useRef, useState } from 'react';
import { api, type BonusProgram, type MetaAccount } from '@/api';
import { asSeen } from '@/core/forms/typedText';
import { useAction, useLocalizable, useParams, useTerms } from '@/core/hooks';
import { isAccount } from '@/core/utils';
import { isBonusVisibleButNotStarted } from '@/features/promotions';
import { useTranslation } from '@/i18n';
import { Box, Button, DashedLine, ErrorText, Input, InputLock, QueryView, Select, Text } from '@/ui/kit';
import { Link, Note } from '../components/parts';
import type { AmountProps } from '../providers/steps';
import { BonusInfoBlock } from './BonusInfoBlock';
import { activeBonusOf, type BonusChoice, holdsForMethod } from './bonusRules';

const started = (bonuses: BonusProgram[]) => bonuses.filter((bonus) => !isBonusVisibleButNotStarted(bonus));

/** The bonus programmes that are available for a deposit. Only trading accounts have any. */
export function useAvailableBonuses(account?: MetaAccount) {
  const options = useTerms();
  return api.user.bonus.program.useGetAvailableBonusesQuery(
    {
      includeLpBonus: true,
      includePromoCodeBonus: true,
      bonusProgramTypes: ['transaction', 'transactionWithCreditTransfer'],
      metaAccountId: account?.id,
    },
    {
      query: {
        ...options,
        queryKey: ['bonus', account?.id],
        ...(!account && { enabled: false }),
        select: started,
      },
    },
  );
}

/** The bonus programmes that are available for a deposit, and the selected one. */
export function useDepositBonus(
  { unit, paymentMethod }: AmountProps,
  choice: BonusChoice | undefined,
  setChoice: (choice?: BonusChoice) => void,
) {
  const account = isAccount(unit) ? unit : undefined;
  const list = useAvailableBonuses(account);
  const bonus = account && activeBonusOf(list.data ?? [], account, choice);
  const isForMethod = !bonus || holdsForMethod(bonus, paymentMethod.id);

  const choose = (chosen?: Pick<BonusProgram, 'id'>) =>
    setChoice({ accountId: unit.id, bonusId: chosen?.id });

  useEffect(() => {
    if (choice?.accountId && choice.accountId !== account?.id) setChoice(undefined);
  });

  // "Get bonus" on the page of a programme leads back here, with new parameters that name the programme.
  const params = useParams('Payment');
  const seen = useRef(params);
  useEffect(() => {
    if (seen.current === params) return;
    seen.current = params;
    if (params.bonusProgramId) choose({ id: params.bonusProgramId });
  });

  return {
    list,
    // While the list is loading, continuing could cost the user a bonus. If a refetch has failed, the deposit waits only
    // for a bonus that is selected or promised, as by a promo code. A list that never loaded must not block deposits.
    termsQueries: bonus || (choice?.orFirst && list.data) || !list.isError ? [list] : [],
    bonus,
    /** The user has selected a bonus that is not offered for the account, or no longer. */
    isLost: !bonus && !!choice?.accountId && !!choice.bonusId && !!list.data,
    isForMethod,
    choose,
    chooseFirst: () => setChoice({ orFirst: true }),
  };
}

type Offer = ReturnType<typeof useDepositBonus>;

export function DepositBonusBlock({ offer, amount }: { offer: Offer; amount: number }) {
  const { t } = useTranslation('payments');
  const localize = useLocalizable();
  const { list, bonus } = offer;
  const [isOpen, setIsOpen] = useState(false);
  if ((list.data?.length || offer.isLost) && !isOpen) setIsOpen(true);

  if (!isOpen) {
    return (
      <>
        <Link onPress={() => setIsOpen(true)}>{t('promo.have_a_promo_code')}</Link>
        <QueryView query={list} waiting={null} />
      </>
    );
  }

  const none = {
    label: t(list.data?.length ? 'promo.no_bonus' : 'promo.no_bonuses_available'),
    bonus: undefined,
  };
  const options = [
    none,
    ...(list.data ?? []).map((one) => ({ label: localize(one.displayName), bonus: one })),
  ];
  return (
    <>
      <DashedLine />
      <PromocodeInput onPromocodeApplied={offer.chooseFirst} />
      <Select
        label={t('promotions:bonus')}
        bottomSheetLabel={t('promotions:bonus')}
        data={options}
        value={options.find((option) => option.bonus === bonus)}
        inputValue={bonus ? localize(bonus.displayName) : t('promo.no_bonus')}
        getOptionValue={(option) => option.bonus?.id ?? 0}
        disabled={!list.data}
        onChange={(option) => offer.choose(option.bonus)}
      />
      <QueryView query={list} waiting={null} />
      {offer.isLost && <Note>{t('promotions:toastMessages.noAvailable')}</Note>}
      {bonus && <BonusInfoBlock bonus={bonus} amount={amount} isBonusAvailableForPsp={offer.isForMethod} />}
    </>
  );
}

function PromocodeInput({ onPromocodeApplied }: { onPromocodeApplied: () => void }) {
  const { t } = useTranslation('promotions');
  const [code, setCode] = useState('');
  const [status, setStatus] = useState<'idle' | 'success' | 'error'>('idle');

  const apply = useAction({
    name: 'PromocodeInput',
    perform: () => api.user.bonus.applyPromoCode(asSeen(code), true, 'transaction'),
    advice: true,
    invalidates: [api.user.bonus.program.getAvailableBonusesUrl, api.user.bonus.program.getRangeUrl],
    onSuccess: ({ resultType }) => {
      setStatus(resultType === 'success' ? 'success' : 'error');
      if (resultType === 'success') onPromocodeApplied();
    },
    onward: ({ resultType }) => setStatus(resultType === 'success' ? 'success' : 'error'),
  });

  return (
    <Box gap="s8">
      <Text variant="secondary14-400">{t('promocode')}</Text>
      <Box flexDirection="row" gap="s8">
        <InputLock when={apply.isBusy}>
          <Input
            containerProps={{ flex: 1 }}
            placeholder={t('your_promocode')}
            autoCorrect={false}
            value={code}
            invalid={status === 'error'}
            onChangeText={(typed) => {
              setCode(typed);
              setStatus('idle');
            }}
          />
        </InputLock>
        <Button
          variant="primary"
          size="md"
          paddingHorizontal="s20"
          disabled={!asSeen(code) || status !== 'idle'}
          loading={apply.isBusy}
          onPress={apply.run}
        >
          {t(status === 'success' ? 'applied' : 'apply_promocode')}
        </Button>
      </Box>
      {status === 'error' && <ErrorText message={t('no_bonuses_for_promocode')} />}
    </Box>
  );
}
