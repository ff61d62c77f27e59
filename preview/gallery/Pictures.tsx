import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { type IconName, icons } from '@/ui/kit/Icon/icons';

const SMALL = 48;

/** The icons that are at least `SMALL` wide, at their original size. */
export function Pictures() {
  const names = (Object.keys(icons) as IconName[]).filter((name) => icons[name]().width >= SMALL);
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s16" alignItems="center">
      {names.map((name) => (
        <Icon key={name} name={name} />
      ))}
    </Box>
  );
}
