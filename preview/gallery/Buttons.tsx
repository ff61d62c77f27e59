import { useState } from 'react';
import { BackButton } from '@/ui/kit/BackButton';
import { Box } from '@/ui/kit/Box';
import { Button, type ButtonProps, type ButtonVariant } from '@/ui/kit/Button';
import { ButtonIcon, type ButtonIconVariant } from '@/ui/kit/ButtonIcon';
import { Checkbox } from '@/ui/kit/Checkbox';
import { ChevronDownButton } from '@/ui/kit/ChevronDownButton';
import { FilterButton } from '@/ui/kit/FilterButton';
import { FundsButton } from '@/ui/kit/FundsButton';
import { Icon } from '@/ui/kit/Icon';
import { IconOption } from '@/ui/kit/IconOption';
import { ShowMoreAndLessButton } from '@/ui/kit/ShowMoreAndLessButton';
import { Text } from '@/ui/kit/Text';
import { useTheme } from '@/ui/theme';

const states: Record<string, ButtonProps> = {
  Loading: { loading: true },
  Disabled: { disabled: true },
  'Disabled, with a colour': { disabled: true, disabledColor: 'stroke' },
};

export function Buttons() {
  const { buttonVariants, buttonIconVariants } = useTheme();
  const looks = Object.keys(buttonVariants).slice(1) as ButtonVariant[];
  const iconLooks = Object.keys(buttonIconVariants).slice(1) as ButtonIconVariant[];
  const [open, setOpen] = useState(false);
  const toggle = () => setOpen(!open);

  return (
    <>
      {looks.map((look) => (
        <Button key={look} variant={look} size="lg">
          {look}
        </Button>
      ))}
      {Object.entries(states).map(([name, state]) => (
        <Button key={name} variant="primary" size="lg" {...state}>
          {name}
        </Button>
      ))}
      <Box flexDirection="row" gap="s8" alignItems="center">
        {(['sm', 'md', 'ml'] as const).map((size) => (
          <Button key={size} variant="primary" size={size}>
            {size}
          </Button>
        ))}
      </Box>
      <BackButton />
      <BackButton showBackButtonText={false} />
      {iconLooks.map((look) => (
        <ButtonIcon key={look} variant={look} iconName="Wallet" iconSize={18}>
          {look === 'smallRounded' ? undefined : look}
        </ButtonIcon>
      ))}
      <FundsButton iconName="Wallet" iconColor="green" balanceText="$ 12,345.67" subtitle="Wallet" />
      <FundsButton iconName="Bank" balanceText="$ 0.00" subtitle="Local Depositor" />
      <IconOption
        color="card"
        icon={<Icon name="Wallet" />}
        title="Deposit"
        subtitle="From a card or a bank"
        onPress={toggle}
      />
      <Checkbox title="Remember me" initialValue onPress={() => {}} containerProps={{ gap: 's8' }} />
      <Checkbox title="I am not a robot" onPress={() => {}} containerProps={{ gap: 's8' }} />
      <Box flexDirection="row" gap="s16" alignItems="center">
        <ChevronDownButton size={24} isExpanded={open} onPress={toggle} />
        <ShowMoreAndLessButton expanded={open} onPress={toggle} />
        <FilterButton label="This month" active={open} onPress={toggle} />
        <FilterButton label="A very long choice" />
      </Box>
      <Text>{open ? 'Open' : 'Closed'}</Text>
    </>
  );
}
