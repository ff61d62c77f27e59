import type { BonusProgram, BonusProgramToUser } from '@/api';
import { areAwaited, useLocalizable, useParams, useTerms } from '@/core/hooks';
import { formatMoney } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, FailedTerms, Separator, Text, TierBonus } from '@/ui/kit';
import { getPeriodText, getRequiredLots, getValidityText, isBonusVisibleButNotStarted } from '../bonuses';
import { BonusValue, isPercent, Term } from '../components/terms';
import { useOfferedProgrammes, useUserBonuses } from '../queries';
import { DetailsPage, FooterNote } from './DetailsPage';
import { GetBonusButton, useOpenDeposit } from './GetBonusButton';

/** Returns the bonus as it is now, and the queries from which its terms come. */
function useCurrentBonus(opened: BonusProgramToUser) {
  const { id } = opened.bonusProgram;
  const terms = useTerms();
  const own = useUserBonuses(terms);
  const offers = useOfferedProgrammes(terms);
  // A deposit offers the programme anew, perhaps with other terms than the bonuses that the user has had from it.
  const isForDeposit = !!useOpenDeposit();
  const taken = own.data?.filter(({ bonusProgram }) => !isForDeposit && bonusProgram.id === id) ?? [];
  const offered = offers.data?.find((programme) => programme.id === id);
  // A programme that can be taken several times is offered again while one of its bonuses is in progress.
  const bonus =
    taken.find(({ status }) => status === opened.status) ??
    (offered ? { ...opened, bonusProgram: offered } : taken[0]) ??
    opened;
  return { bonus, termsQueries: isForDeposit ? [offers] : [own, offers] };
}

export function BonusDetailsScreen() {
  const { t } = useTranslation('promotions');
  const { bonus, termsQueries } = useCurrentBonus(useParams('BonusDetails').bonus);
  const programme = bonus.bonusProgram;
  const isToCome = isBonusVisibleButNotStarted(programme);
  const canBeTaken = bonus.status === 'active';

  return (
    <DetailsPage
      programme={programme}
      footer={
        (isToCome || canBeTaken) && (
          <>
            {isToCome && <FooterNote icon="FilledClock">{t('willBeAvailableSoon')}</FooterNote>}
            {canBeTaken && (
              <>
                <FailedTerms termsQueries={termsQueries} />
                <GetBonusButton
                  key={programme.id}
                  programme={programme}
                  disabled={isToCome}
                  isAwaited={areAwaited(...termsQueries)}
                />
              </>
            )}
          </>
        )
      }
    >
      <BonusTitle programme={programme} />
      <BonusPeriodAmount bonus={bonus} />
      <Separator />
      <BonusConditions bonusProgram={programme} />
    </DetailsPage>
  );
}

function BonusTitle({ programme }: { programme: BonusProgram }) {
  const localize = useLocalizable();
  const name = localize(programme.displayName);
  const description = localize(programme.shortDescription);
  if (!name && !description) return null;
  return (
    <>
      <Box gap="s8">
        {name ? <Text variant="primary20-600">{name}</Text> : null}
        {description ? <Text variant="secondary15-400">{description}</Text> : null}
      </Box>
      <Separator marginVertical="s4" />
    </>
  );
}

function BonusPeriodAmount({ bonus }: { bonus: BonusProgramToUser }) {
  const { t } = useTranslation('promotions');
  const programme = bonus.bonusProgram;
  return (
    <>
      {programme.tiersBased ? (
        <TierBonus bonus={programme} variant="card" />
      ) : (
        <BonusValue bonus={bonus} large />
      )}
      <Separator />
      <Term large name={t('getBonus.bonusPeriod')} value={getPeriodText(programme, 'local')} />
      <Term large name={t('getBonus.bonusValidity')} value={getValidityText(programme) || null} />
      <Term
        large
        name={t('getBonus.fixedLeverage')}
        value={programme.leverage && `1:${programme.leverage}`}
      />
    </>
  );
}

function BonusConditions({ bonusProgram: programme }: { bonusProgram: BonusProgram }) {
  const { t } = useTranslation('promotions');
  const description = useLocalizable()(programme.description);
  const { type, minDepositRequired, minProfitForReturn: least, maxProfitForReturn: most } = programme;
  const money = (amount: number) => formatMoney(amount, { currency: programme.currency || 'USD' });

  const lots = type === 'transaction' ? undefined : getRequiredLots(programme);
  const areLotsFixed = programme.transactionValueType === 'fixedAmount' || type === 'metaAccount';
  const allowedTimes = programme.purchasedInMarket ? 0 : (programme.maxNumberOfActivations ?? 0);

  return (
    <>
      <Text variant="primary20-600">{t('getBonus.bonusConditions')}</Text>
      <Term
        name={t('getBonus.reqTradedLots')}
        value={lots !== undefined && (areLotsFixed ? String(lots) : t('getBonus.dependsOnAmount'))}
      />
      <Term
        name={t('getBonus.minimumDepositRequired')}
        value={minDepositRequired && money(minDepositRequired)}
      />
      <Term
        name={t('max_credit_value')}
        value={isPercent(programme) && money(programme.maxCreditValue ?? 0)}
      />
      <Term
        name={t('getBonus.claimedTimes')}
        value={allowedTimes > 1 && `${programme.currentNumberOfActivations ?? '–'}/${allowedTimes}`}
      />
      {least || most ? (
        <>
          <Text variant="secondary15-500">{`${t('getBonus.withdrawalLimits')}:`}</Text>
          <Term name={t('getBonus.minProfitToBeWithdrawn')} value={least && money(least)} />
          <Term name={t('getBonus.maxProfitToBeWithdrawn')} value={most && money(most)} />
        </>
      ) : (
        <Text variant="secondary15-400" color="green" textDecorationLine="underline">
          {t('getBonus.noWithdrawalLimitation')}
        </Text>
      )}
      {description ? <Text variant="secondary15-400">{description}</Text> : null}
    </>
  );
}
