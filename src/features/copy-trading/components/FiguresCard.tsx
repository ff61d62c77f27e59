import { type ComponentProps, type ReactNode, useState } from 'react';
import { Box, Card, InfoCardItem, Separator, ShowMoreAndLessButton, VerticalSeperator } from '@/ui/kit';

type Figure = ComponentProps<typeof InfoCardItem>;

interface FiguresCardProps {
  head: ReactNode;
  figures: Figure[];
  /** Shown below `figures` after a press on "Show more". */
  moreFigures: Figure[];
  /** Shown at the bottom of the card. */
  children: ReactNode;
}

const inPairs = (figures: Figure[]) =>
  figures.flatMap((first, index) => (index % 2 ? [] : [{ first, second: figures[index + 1] }]));

/** The number of characters that fit into half the width of a narrow phone at the larger text size. */
const LONGEST_VALUE = 11;
/** The same beside the button that updates the value. */
const LONGEST_UPDATED_VALUE = 9;

function Cell(figure: Figure) {
  const longest = figure.onUpdate ? LONGEST_UPDATED_VALUE : LONGEST_VALUE;
  return (
    <Box flex={1} flexDirection="row">
      <InfoCardItem
        valueTextVariant={(figure.value?.length ?? 0) > longest ? 'secondary16-600' : 'primary20-600'}
        titleTextVariant="secondary15-400"
        {...figure}
      />
    </Box>
  );
}

/** The card of a strategy or an investment, with two figures in each row. */
export function FiguresCard({ head, figures, moreFigures, children }: FiguresCardProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <Card padding="0">
      <Box flexDirection="row" alignItems="center" gap="s10" padding="s16">
        {head}
      </Box>
      <Separator />
      {inPairs(isExpanded ? [...figures, ...moreFigures] : figures).map(({ first, second }) => (
        <Box key={first.title} flexDirection="row" borderBottomWidth={1} borderColor="gray200">
          <Cell {...first} />
          {second ? (
            <>
              <VerticalSeperator />
              <Cell {...second} />
            </>
          ) : null}
        </Box>
      ))}
      <Box padding="s16" gap="s16">
        <ShowMoreAndLessButton
          alignSelf="stretch"
          expanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
        />
        {children}
      </Box>
    </Card>
  );
}
