import { useRef, useState } from 'react';
import { FlatList } from 'react-native';
import { api } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { capitalize, openInAppBrowser, processError } from '@/core/utils';
import { useCoinsAlongside } from '@/features/market';
import { useTranslation } from '@/i18n';
import {
  type BottomSheetRef,
  Box,
  Button,
  COLORS,
  CoinScene,
  EmptyList,
  FilterButton,
  Icon,
  QueryView,
  type ScrollingPage,
  SelectBottomSheet,
  Spinner,
  Text,
} from '@/ui/kit';
import { RV, UNITS } from '@/ui/theme';
import { AchievementsItem } from './AchievementsItem';
import { type Chip, filterRules, type Group } from './filter';

const TEXTS = 'coinsTab.achievementsTab';

export function Achievements({
  header,
  onScroll,
  onOpenMarket,
}: ScrollingPage & { onOpenMarket: () => void }) {
  const { t } = useTranslation('loyaltyProgram');
  const [group, setGroup] = useState<Group>('active');
  const [chips, setChips] = useState<Chip[]>([]);
  const rules = api.user.lp.rule.useGetAllQuery();
  // An achievement may have been claimed on the web.
  useCoinsAlongside(rules);

  const toggle = (chip: Chip) =>
    setChips((chosen) => (chosen.includes(chip) ? chosen.filter((one) => one !== chip) : [...chosen, chip]));

  return (
    <FlatList
      data={filterRules(rules.data ?? [], group, chips)}
      keyExtractor={({ ruleId }) => String(ruleId)}
      renderItem={({ item }) => <AchievementsItem item={item} />}
      ListHeaderComponent={
        <>
          {header}
          <AchievementsDescription onOpenMarket={onOpenMarket} />
          <Box
            flexDirection="row"
            flexWrap="wrap"
            alignItems="center"
            justifyContent="space-between"
            gap="s8"
            marginTop="s23"
          >
            <Text variant="primary20-600">{t(`${TEXTS}.title`)}</Text>
            <AchievementsFilter activeFilter={group} onChangeFilter={setGroup} />
          </Box>
          <AchievementsConditionFilter chosen={chips} onToggle={toggle} />
        </>
      }
      ListEmptyComponent={
        <QueryView query={rules}>
          {() => <EmptyList image={<CoinScene motif="cup" />} text={t(`${TEXTS}.achievementsEmpty`)} />}
        </QueryView>
      }
      ListFooterComponent={rules.isRefetching && !rules.isError ? <Spinner /> : null}
      contentContainerStyle={{ paddingBottom: UNITS.s24 }}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
    />
  );
}

const LINK = {
  accessibilityRole: 'link',
  variant: 'secondary15-400',
  color: 'green',
  textDecorationLine: 'underline',
} as const;

function AchievementsDescription({ onOpenMarket }: { onOpenMarket: () => void }) {
  const { t } = useTranslation('loyaltyProgram');
  const terms = useLocalizable()(api.user.lp.useGetTermsAndConditionsUrlQuery().data?.termsAndConditionsUrl);
  return (
    <Text variant="secondary15-400">
      {t(`${TEXTS}.description.part1`)}
      <Text {...LINK} onPress={onOpenMarket}>
        {t(`${TEXTS}.description.brimoraStoreButton`)}
      </Text>
      {t(`${TEXTS}.description.part2`)}
      <Text {...LINK} onPress={() => terms && openInAppBrowser(terms).catch(processError)}>
        {t(`${TEXTS}.description.termsButton`)}
      </Text>
      {t(`${TEXTS}.description.part3`)}
    </Text>
  );
}

const GROUPS: Group[] = ['active', 'past'];

interface AchievementsFilterProps {
  activeFilter: Group;
  onChangeFilter: (group: Group) => void;
}

function AchievementsFilter({ activeFilter, onChangeFilter }: AchievementsFilterProps) {
  const { t } = useTranslation('loyaltyProgram');
  const sheet = useRef<BottomSheetRef>(null);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <FilterButton
        label={t(`${TEXTS}.menuItems.${activeFilter}`)}
        active={isOpen}
        onPress={() => {
          setIsOpen(true);
          sheet.current?.present();
        }}
      />
      <SelectBottomSheet
        ref={sheet}
        data={GROUPS}
        value={activeFilter}
        getOptionLabel={capitalize}
        onChange={onChangeFilter}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  );
}

const ROWS: Chip[][] = [
  ['kyc', 'deposit', 'trading'],
  ['partners', 'own', 'others'],
];

interface AchievementsConditionFilterProps {
  chosen: Chip[];
  onToggle: (chip: Chip) => void;
}

const AchievementsConditionFilter = ({ chosen, onToggle }: AchievementsConditionFilterProps) => (
  <Box gap="s12" marginTop="s20" marginBottom="s23">
    {ROWS.map((row) => (
      <Box key={row[0]} flexDirection="row" gap="s12">
        {row.map((chip) => (
          <AchievementsConditionFilterButtonRow
            key={chip}
            chip={chip}
            isSelected={chosen.includes(chip)}
            onPress={() => onToggle(chip)}
          />
        ))}
      </Box>
    ))}
  </Box>
);

interface ChipProps {
  chip: Chip;
  isSelected: boolean;
  onPress: () => void;
}

function AchievementsConditionFilterButtonRow({ chip, isSelected, onPress }: ChipProps) {
  const { t } = useTranslation('loyaltyProgram');
  return (
    <Button
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      flex={1}
      size="md"
      gap="s6"
      variant={isSelected ? 'primary' : 'greyButton'}
      onPress={onPress}
    >
      <Text
        variant="secondary14-500"
        color={isSelected ? 'mainBackground' : 'mainForeground'}
        numberOfLines={1}
        flexShrink={1}
      >
        {t(`conditionsFilter.${chip}`)}
      </Text>
      <Icon
        name={isSelected ? 'Check' : 'RoundedPlus'}
        width={RV(12)}
        color={isSelected ? COLORS.white : COLORS.black}
      />
    </Button>
  );
}
