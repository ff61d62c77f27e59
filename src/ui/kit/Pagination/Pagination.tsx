import { useTranslation } from '@/i18n';
import { COLORS, RV } from '@/ui/theme';
import { Box, type BoxProps } from '../Box';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { triggerHapticFeedback } from '../triggerHapticFeedback';
import { ChangeTakeNumberBottomSheet } from './ChangeTakeNumberBottomSheet';
import { ELLIPSIS, pageEntries } from './pageEntries';

interface PaginationProps extends BoxProps {
  pages: number;
  /** Counted from 0, as in `onChangePage`. */
  currentPage: number;
  takeValues?: readonly number[];
  /**
   * The number of rows per page. Required if the owner stays mounted longer than the pagination, which forgets the
   * user's choice when it is unmounted.
   */
  take?: number;
  onChangePage: (page: number) => void;
  /** Without `onChangeTake`, the number of rows per page cannot be changed. */
  onChangeTake?: (take: number) => void;
}

const SIZE = RV(32);
const RADIUS = RV(20);
/** Extends the touch area of a button halfway to its neighbours. */
const REACH = { top: 8, bottom: 8, left: 4, right: 4 };

export function Pagination({
  pages,
  currentPage,
  takeValues,
  take,
  onChangePage,
  onChangeTake,
  ...row
}: PaginationProps) {
  const { t } = useTranslation('common');
  const goTo = (page: number) => {
    onChangePage(page);
    triggerHapticFeedback('effectTick');
  };

  const step = (label: string, page: number, exists: boolean, turn: string) => {
    return (
      <Button
        accessibilityLabel={label}
        aria-disabled={!exists}
        hitSlop={REACH}
        opacity={exists ? 1 : 0.6}
        activeOpacity={exists ? 0.7 : 0.6}
        backgroundColor="greyCards"
        alignItems="center"
        justifyContent="center"
        style={{ width: SIZE, height: SIZE, borderRadius: RADIUS }}
        onPress={exists ? () => goTo(page) : undefined}
      >
        <Icon
          name="ChevronRight"
          width={RV(11)}
          height={RV(11)}
          color={COLORS.black}
          transform={[{ rotate: turn }]}
        />
      </Button>
    );
  };

  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" marginTop="s24" {...row}>
      <Box>
        {onChangeTake ? (
          <ChangeTakeNumberBottomSheet
            takeValues={takeValues}
            take={take}
            onChangeTake={(take) => {
              onChangeTake(take);
              onChangePage(0);
            }}
          />
        ) : null}
      </Box>
      <Box flexDirection="row" gap="s8">
        {step(t('spoken.previousPage'), currentPage - 1, currentPage > 0, '180deg')}
        {pageEntries(pages, currentPage).map((entry, index) => {
          const isCurrent = entry === currentPage + 1;
          return (
            <Button
              // biome-ignore lint/suspicious/noArrayIndexKey: there may be two ellipses
              key={index}
              disabled={entry === ELLIPSIS}
              disabledColor="mainBackground"
              aria-current={isCurrent ? 'page' : undefined}
              accessibilityState={{ selected: isCurrent }}
              aria-hidden={entry === ELLIPSIS || undefined}
              hitSlop={REACH}
              paddingHorizontal="s6"
              backgroundColor={isCurrent ? 'chipBackground' : 'greyCards'}
              alignItems="center"
              justifyContent="center"
              textVariant="secondary14-400"
              // The round buttons do not grow with the system's font size, so their text may only grow a little.
              textProps={{ color: 'mainForeground', numberOfLines: 1, maxFontSizeMultiplier: 1.3 }}
              style={{ minWidth: SIZE, height: SIZE, borderRadius: RADIUS }}
              onPress={entry === ELLIPSIS || isCurrent ? undefined : () => goTo(entry - 1)}
            >
              {String(entry)}
            </Button>
          );
        })}
        {step(t('spoken.nextPage'), currentPage + 1, currentPage + 1 < pages, '0deg')}
      </Box>
    </Box>
  );
}
