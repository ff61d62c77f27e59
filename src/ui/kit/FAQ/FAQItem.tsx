import { useState } from 'react';
import { Box } from '../Box';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { Separator } from '../Separator';
import { Text } from '../Text';

export interface FAQItemProps {
  question: string;
  answer: string;
}

export function FAQItem({ question, answer }: FAQItemProps) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Box marginVertical="s16">
        <Button aria-expanded={open} onPress={() => setOpen(!open)}>
          <Box flex={1} flexDirection="row" alignItems="center" justifyContent="space-between">
            <Box flex={2}>
              <Text variant="secondary17-600">{question}</Text>
            </Box>
            <Box flex={1} alignItems="flex-end">
              {open ? (
                <Box width={24} height={2} borderRadius={1} backgroundColor="green" />
              ) : (
                <Icon name="Plus" />
              )}
            </Box>
          </Box>
        </Button>
        {open && (
          <Text variant="secondary15-400" color="grayTitles" marginTop="s18">
            {answer}
          </Text>
        )}
      </Box>
      <Separator />
    </>
  );
}
