import { type ReactNode, useState } from 'react';
import { RV } from '@/ui/theme';
import { Box } from '../Box';
import { Button } from '../Button';
import { ChevronDisc } from '../ChevronDownButton';
import { Separator } from '../Separator';
import { FAQItem, type FAQItemProps } from './FAQItem';

interface FAQProps {
  title: ReactNode;
  questions: FAQItemProps[];
}

export function FAQ({ title, questions }: FAQProps) {
  const [open, setOpen] = useState(false);
  return (
    <Box marginTop="s30">
      <Button aria-expanded={open} onPress={() => setOpen(!open)}>
        <Box flex={1}>
          <Box
            flexDirection="row"
            alignItems="center"
            justifyContent="space-between"
            marginVertical={open ? 's16' : '0'}
          >
            {title}
            <ChevronDisc size={RV(24)} isExpanded={open} />
          </Box>
          {open && <Separator />}
        </Box>
      </Button>
      {open && questions.map((item) => <FAQItem key={item.question} {...item} />)}
    </Box>
  );
}
