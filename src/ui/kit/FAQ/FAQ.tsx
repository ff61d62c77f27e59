import { type ComponentType, type ReactNode, useState } from 'react';
import { RV } from '@/ui/theme';
import { Box } from '../Box';
import { Button } from '../Button';
import { ChevronDisc } from '../ChevronDownButton';
import { Separator } from '../Separator';
import { FAQItem, type FAQItemProps } from './FAQItem';

interface FAQProps {
  title: ReactNode;
  questions: FAQItemProps[];
  Item?: ComponentType<FAQItemProps>;
  onExpand?: () => void;
}

export function FAQ({ title, questions, Item = FAQItem, onExpand }: FAQProps) {
  const [open, setOpen] = useState(false);
  return (
    <Box marginTop="s30">
      <Button
        aria-expanded={open}
        onPress={() => {
          if (!open) onExpand?.();
          setOpen(!open);
        }}
      >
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
      {open && questions.map((item) => <Item key={item.question} {...item} />)}
    </Box>
  );
}
