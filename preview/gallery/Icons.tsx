import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { type IconName, icons } from '@/ui/kit/Icon/icons';
import { Text } from '@/ui/kit/Text';
import { LANGUAGE_FLAGS } from '@/ui/kit/useLanguagesList';

const FLAGS = Object.values(LANGUAGE_FLAGS);

export function Icons() {
  const names = Object.keys(icons) as IconName[];
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s8">
      {[...names, ...FLAGS].map((name) => (
        <Box key={name} minWidth={80} height={56} alignItems="center" justifyContent="space-between">
          <Icon name={name} />
          <Text variant="secondary8-400">{name}</Text>
        </Box>
      ))}
    </Box>
  );
}
