import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { api, DbLpRulePeriodicityEnumOptions, type LpRule } from '@/api';
import { type Action, useAction, useCreateLinkWithToken, useLocalizable } from '@/core/hooks';
import { formatDateUtc } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  type BottomSheetRef,
  Box,
  Button,
  COLORS,
  CollapsibleContent,
  Disc,
  Icon,
  InfoItem,
  Picture,
  Pressable,
  Separator,
  Text,
} from '@/ui/kit';
import { Pill } from '@/ui/kit/Pill';
import { getCoinsText, RewardPoints } from '@/ui/kit/RewardPoints';

const TEXTS = 'coinsTab.achievementsTab';
const dayOf = (time: string) => formatDateUtc(time, 'DD.MM.YYYY');

/** An achievement's card, with the sheet in which its coins are claimed. */
export function AchievementsItem({ item }: { item: LpRule }) {
  const { t } = useTranslation('loyaltyProgram');
  const localize = useLocalizable();
  const sheet = useRef<BottomSheetRef>(null);
  const { canBeClaimed, lastTimeClaimed } = item;

  const claim = useAction({
    name: 'claimAchievement',
    key: item.ruleId,
    perform: () => api.user.lp.rule.claim(item.ruleId),
    outdates: [api.user.lp.getPointsUrl, api.user.lp.rule.getAllUrl, api.user.lp.operation.getRangeUrl],
    onward: () => sheet.current?.dismiss(),
  });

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
      <Pill text={getCoinsText(item.rewardInPoints)} backgroundColor={canBeClaimed ? 'greenTag' : 'stroke'} />
      <Text variant="secondary17-500" textAlign="center" numberOfLines={2}>
        {localize(item.displayName)}
      </Text>
      {lastTimeClaimed ? (
        <Text variant="secondary12-400" color="grayTitles">
          <Text variant="secondary12-400" color="green">{`${t(`${TEXTS}.claimed`)} `}</Text>
          {dayOf(lastTimeClaimed)}
        </Text>
      ) : null}
      <Button
        size="md"
        alignSelf="stretch"
        variant={canBeClaimed ? 'primary' : 'greyButton'}
        onPress={() => sheet.current?.present()}
      >
        {t(canBeClaimed ? 'claim' : 'open')}
      </Button>
      <BottomSheetCustom ref={sheet}>
        <BottomSheetScrollView showsVerticalScrollIndicator={false}>
          <AchievementDetails rule={item} claim={claim} />
        </BottomSheetScrollView>
      </BottomSheetCustom>
    </Box>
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
      <Box alignItems="center" gap="s16">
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
      {!achieved && (
        <Button
          variant="primary"
          size="lg"
          marginTop="s8"
          disabled={!canBeClaimed}
          loading={claim.isBusy}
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

function AchievementMoreDetails({ text }: { text: string }) {
  const { t } = useTranslation('loyaltyProgram');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Box>
      <Separator marginTop="s8" />
      <Pressable
        aria-expanded={isOpen}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        paddingVertical="s16"
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text variant="secondary17-400" color="green">
          {t(`${TEXTS}.moreDetails`)}
        </Text>
        <Icon
          name="ChevronDown"
          color={COLORS.mainGreen}
          transform={[{ rotate: isOpen ? '180deg' : '0deg' }]}
        />
      </Pressable>
      <CollapsibleContent expanded={isOpen}>
        <Text variant="secondary15-400">{text}</Text>
      </CollapsibleContent>
    </Box>
  );
}
