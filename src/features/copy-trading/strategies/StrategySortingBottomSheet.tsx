import { Path, Svg } from 'react-native-svg';
import type { CtRatingFilter } from '@/api';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, Box, ButtonIcon, Pressable, SheetContent, Text, useSheet } from '@/ui/kit';
import { COLORS } from '@/ui/theme';

const SORTINGS = [
  { title: 'growth', orderBy: 'cache.rating' },
  { title: 'min_investment', orderBy: 'calc.minInvestment' },
  { title: 'investors_number', orderBy: 'cache.numberOfActiveInvestors' },
] as const;

interface StrategySortingBottomSheetProps {
  filter: CtRatingFilter;
  onChange: (change: Partial<CtRatingFilter>) => void;
}

export function StrategySortingBottomSheet({ filter, onChange }: StrategySortingBottomSheetProps) {
  const { t } = useTranslation('copyTrading');
  const sheet = useSheet();
  const isAscending = filter.direction === 'asc';

  return (
    <>
      <ButtonIcon
        iconName="FilterSliders"
        iconColor="green"
        hitSlop={12}
        accessibilityLabel={t('strategyDetails.sortBy')}
        onPress={() => sheet.current?.present()}
      />
      <BottomSheetCustom ref={sheet} header={t('strategyDetails.sortBy')}>
        <SheetContent paddingBottom="s48">
          {SORTINGS.map(({ title, orderBy }) => {
            const isChosen = orderBy === filter.orderBy;
            return (
              <Box key={orderBy} flexDirection="row" alignItems="center">
                <Pressable
                  flex={1}
                  paddingVertical="s12"
                  aria-selected={isChosen}
                  onPress={() => onChange({ orderBy })}
                >
                  <Text variant="secondary17-400" color={isChosen ? 'green' : 'mainForeground'}>
                    {t(`strategyDetails.sorting.${title}`)}
                  </Text>
                </Pressable>
                {isChosen ? (
                  <Pressable
                    flexDirection="row"
                    alignItems="center"
                    gap="s8"
                    paddingVertical="s12"
                    onPress={() => onChange({ direction: isAscending ? 'desc' : 'asc' })}
                  >
                    <Text variant="secondary15-400" color="grayTitles">
                      {t(`strategyDetails.sorting.${isAscending ? 'lowToHigh' : 'highToLow'}`)}
                    </Text>
                    <DirectionIcon isAscending={isAscending} />
                  </Pressable>
                ) : null}
              </Box>
            );
          })}
        </SheetContent>
      </BottomSheetCustom>
    </>
  );
}

const DirectionIcon = ({ isAscending }: { isAscending: boolean }) => (
  <Svg width={17} height={16} fill="none" strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
    <Path d="M4.5 14V2M1.5 5l3-3 3 3" stroke={isAscending ? COLORS.mainGreen : COLORS.iconsGrey} />
    <Path d="M12.5 2v12M9.5 11l3 3 3-3" stroke={isAscending ? COLORS.iconsGrey : COLORS.mainGreen} />
  </Svg>
);
