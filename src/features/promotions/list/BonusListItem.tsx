import { useNavigation } from '@react-navigation/native';
import type { BonusProgram, BonusProgramToUser } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { formatMoney, openInAppBrowser, processError } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, InfoItem, Separator, Text, TierBonus, Tooltip } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { getPeriodText, getValidityText } from '../bonuses';
import { BonusCominSoonChip, BonusQjclusiveChip, BonusStatusChip } from '../components/chips';
import { BonusValue, isPercent, ProgrammePicture, Term } from '../components/terms';

/** A programme on offer, or a bonus that the user already has. */
export function BonusListItem({ item }: { item: BonusProgramToUser }) {
  const { t } = useTranslation('promotions');
  const localize = useLocalizable();
  const { navigate } = useNavigation();
  const programme = item.bonusProgram;
  const { currency, maxCreditValue, documentRegulatingUrl } = programme;

  return (
    <Box testID="bonus" borderRadius={12} overflow="hidden" backgroundColor="greyCards">
      <ProgrammePicture programme={programme} height={RV(100)} />
      <Box padding="s16" gap="s12">
        <Box flexDirection="row" flexWrap="wrap" gap="s8">
          <BonusStatusChip bonus={item} />
          <BonusQjclusiveChip bonus={item} />
          <BonusCominSoonChip bonus={item} />
        </Box>
        <Text variant="secondary17-600">{localize(programme.displayName)}</Text>
        <Separator />
        {programme.tiersBased ? <TierRange programme={programme} /> : <BonusValue bonus={item} />}
        <Term name={t('bonusesCard.bonusPeriod')} value={getPeriodText(programme)} />
        <Term
          name={t('max_credit_value')}
          value={isPercent(programme) && maxCreditValue && formatMoney(maxCreditValue, { currency })}
        />
        <Term name={t('bonus_validity')} value={getValidityText(programme) || null} />
        <Box flexDirection="row" gap="s12" marginTop="s4">
          {documentRegulatingUrl ? (
            <Button
              flex={1}
              size="md"
              alignItems="center"
              borderRadius={50}
              backgroundColor="greenTag"
              color="darkGreenTag"
              onPress={() => openInAppBrowser(documentRegulatingUrl).catch(processError)}
            >
              {t('learnMoreButton')}
            </Button>
          ) : null}
          <Button
            flex={1}
            size="md"
            variant="primary"
            onPress={() => navigate(MainStackScreens.BonusDetails, { bonus: item })}
          >
            {t(item.status === 'active' ? 'getBonusButton' : 'getBonus.showInfo')}
          </Button>
        </Box>
      </Box>
    </Box>
  );
}

function TierRange({ programme }: { programme: BonusProgram }) {
  const { t } = useTranslation('promotions');
  const values = programme.tiers?.map(({ value }) => value) ?? [];
  if (values.length === 0) return null;

  const write = (value: number) =>
    isPercent(programme)
      ? `${value}%`
      : formatMoney(value, { currency: programme.currency || 'USD', separator: '' });
  return (
    <InfoItem
      name={t(isPercent(programme) ? 'getBonus.bonusPercent' : 'getBonus.bonusAmount')}
      ValueComponent={
        <>
          <Text variant="secondary15-400">{`${write(Math.min(...values))}-${write(Math.max(...values))}`}</Text>
          <Tooltip maxWidth={320} tooltipText={<TierBonus bonus={programme} variant="tooltip" />} />
        </>
      }
    />
  );
}
