import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { api, DbLpRulePeriodicityEnumOptions, type LpRule } from '@/api';
import {
  type Action,
  areAwaited,
  useAction,
  useCreateLinkWithToken,
  useLocalizable,
  useTermsFirst,
} from '@/core/hooks';
import { formatDateUtc } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  type BottomSheetRef,
  Box,
  Button,
  Disc,
  FailedTerms,
  getCoinsText,
  InfoItem,
  Picture,
  Pill,
  RewardPoints,
  Separator,
  Text,
} from '@/ui/kit';
import { AchievementMoreDetails } from './AchievementMoreDetails';

const TEXTS = 'coinsTab.achievementsTab';
const ONE_MINUTE = 60_000;
const dayOf = (time: string) => formatDateUtc(time, 'DD.MM.YYYY');

export function AchievementsItem({ item }: { item: LpRule }) {
  const localize = useLocalizable();
  return (
    <Box
      testID="achievement"
      alignItems="center"
      gap="s12"
      padding="s16"
      marginBottom="s12"
      borderRadius={12}
      backgroundColor="greyCards"
    >
      <AchievementsImage rule={item} />
      <Pill
        marginTop="s8"
        text={getCoinsText(item.rewardInPoints)}
        backgroundColor={item.canBeClaimed ? 'greenTag' : 'stroke'}
      />
      <Text variant="secondary17-500" textAlign="center" numberOfLines={2}>
        {localize(item.displayName)}
      </Text>
      {item.lastTimeClaimed ? <ClaimedText lastClaimed={item.lastTimeClaimed} /> : null}
      <AchievementButton rule={item} />
    </Box>
  );
}

function ClaimedText({ lastClaimed }: { lastClaimed: string }) {
  const { t } = useTranslation('loyaltyProgram');
  return (
    <Text variant="secondary12-400" color="grayTitles">
      <Text variant="secondary12-400" color="green">{`${t(`${TEXTS}.claimed`)} `}</Text>
      {dayOf(lastClaimed)}
    </Text>
  );
}

/** Opens the details of an achievement, in which its coins can be claimed. */
function AchievementButton({ rule }: { rule: LpRule }) {
  const { t } = useTranslation('loyaltyProgram');
  const sheet = useRef<BottomSheetRef>(null);
  const open = () => sheet.current?.present();
  const openClaim = useTermsFirst(api.user.lp.rule.getAllUrl, open);
  const claim = useAction({
    name: 'claimAchievement',
    key: rule.ruleId,
    perform: () => api.user.lp.rule.claim(rule.ruleId),
    advice: true,
    invalidates: [api.user.lp.getPointsUrl, api.user.lp.rule.getAllUrl, api.user.lp.operation.getRangeUrl],
    onward: () => sheet.current?.dismiss(),
  });

  return (
    <>
      <Button
        size="sm"
        alignSelf="stretch"
        alignItems="center"
        marginTop="s8"
        backgroundColor={rule.canBeClaimed ? 'darkBlue' : 'lightSilver'}
        color={rule.canBeClaimed ? 'mainBackground' : 'mainForeground'}
        loading={openClaim.isBusy}
        onPress={rule.canBeClaimed ? openClaim.run : open}
      >
        {t(rule.canBeClaimed ? 'claim' : 'open')}
      </Button>
      <BottomSheetCustom ref={sheet}>
        <BottomSheetScrollView showsVerticalScrollIndicator={false}>
          <AchievementDetails rule={rule} claim={claim} />
        </BottomSheetScrollView>
      </BottomSheetCustom>
    </>
  );
}

function AchievementsImage({ rule }: { rule: LpRule }) {
  const look = rule.canBeClaimed ? 'ActiveLogo' : 'InactiveLogo';
  const uri = useCreateLinkWithToken({ baseUrl: `${api.user.lp.rule.getLogoUrl}/${rule.ruleId}/${look}` });
  return uri ? <Picture source={{ uri }} width={60} height={60} style={{ borderRadius: 30 }} /> : null;
}

function AchievementDetails({ rule, claim }: { rule: LpRule; claim: Action }) {
  const { t } = useTranslation('loyaltyProgram');
  const localize = useLocalizable();
  // Nothing else refetches the data while the sheet is open, and the button waits for newer data after ten minutes.
  const rules = api.user.lp.rule.useGetAllQuery({ query: { refetchInterval: ONE_MINUTE } });
  const { achieved, canBeClaimed, expirationPeriodInDays: days, periodicity, lastTimeClaimed } = rule;
  const toAchieve = localize(rule.toAchieve);
  const helpText = localize(rule.helpText);

  const explained = (row: 'reward' | 'expirationPeriod' | 'frequency' | 'toAchieve' | 'lastClaimed') => ({
    name: t(`${TEXTS}.${row}`),
    tooltipText: t(`${TEXTS}.tooltips.${row}`),
  });
  const units = { none: '', lots: t(`${TEXTS}.achievedLots`), clients: t(`${TEXTS}.achievedReferrals`) };
  const progress = `${rule.remainingAmount ?? 0} of ${rule.amountToAchieve ?? 0} ${units[rule.remainingAmountType] ?? ''}`;

  return (
    <Box gap="s12" paddingHorizontal="s16" paddingBottom="s32">
      <Box alignItems="center" gap="s20">
        <Disc size={60} backgroundColor="darkGreenTagBackground">
          <AchievementsImage rule={rule} />
        </Disc>
        <Text variant="primary20-600" textAlign="center">
          {localize(rule.displayName)}
        </Text>
        <Text variant="secondary15-400" color="grayTitles" textAlign="center">
          {localize(rule.description)}
        </Text>
      </Box>
      <Separator marginVertical="s8" />
      <InfoItem
        {...explained('reward')}
        ValueComponent={<RewardPoints value={getCoinsText(rule.rewardInPoints)} />}
      />
      {days ? (
        <InfoItem
          {...explained('expirationPeriod')}
          value={t('coinsTab.marketTab.service.durationDays', { count: days })}
        />
      ) : null}
      {periodicity ? (
        <InfoItem
          {...explained('frequency')}
          value={
            periodicity in DbLpRulePeriodicityEnumOptions ? t(`${TEXTS}.periodicity.${periodicity}`) : ''
          }
        />
      ) : null}
      {toAchieve ? <InfoItem {...explained('toAchieve')} value={toAchieve} /> : null}
      {rule.remainingAmount || rule.amountToAchieve ? (
        <InfoItem name={t(`${TEXTS}.achieved`)} value={progress.trim()} />
      ) : null}
      {lastTimeClaimed ? <InfoItem {...explained('lastClaimed')} value={dayOf(lastTimeClaimed)} /> : null}
      {helpText ? <AchievementMoreDetails text={helpText} /> : null}
      {canBeClaimed && <FailedTerms termsQueries={[rules]} />}
      {(canBeClaimed || !achieved) && (
        <Button
          variant="primary"
          size="lg"
          marginTop="s6"
          disabled={!canBeClaimed}
          loading={areAwaited(rules) || claim.isBusy}
          onPress={claim.run}
        >
          {t('claimCoins')}
        </Button>
      )}
      {achieved && !canBeClaimed ? (
        <Text variant="secondary15-400" color="grayTitles" textAlign="center" marginTop="s8">
          {t(`${TEXTS}.coinsAlreadyBeenClaimed`)}
        </Text>
      ) : null}
    </Box>
  );
}
