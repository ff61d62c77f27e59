import type { ReactNode } from 'react';
import { Box } from '@/ui/kit/Box';
import { Disc } from '@/ui/kit/Disc';
import { Pressable } from '@/ui/kit/Pressable';
import { Text } from '@/ui/kit/Text';
import type { ColorToken } from '@/ui/theme';

interface IconOptionProps {
  /** The colour of the disc behind the icon. */
  color: ColorToken;
  icon: ReactNode;
  title: string;
  subtitle: string;
  onPress: () => void;
}

/** One of a few options in a sheet, with a line that explains it. */
export function IconOption({ color, icon, title, subtitle, onPress }: IconOptionProps) {
  return (
    <Pressable flexDirection="row" alignItems="center" gap="s16" onPress={onPress}>
      <Disc size={40} backgroundColor={color}>
        {icon}
      </Disc>
      <Box flex={1} gap="s2">
        <Text variant="secondary17-500" textAlign="left">
          {title}
        </Text>
        <Text variant="secondary14-400" textAlign="left">
          {subtitle}
        </Text>
      </Box>
    </Pressable>
  );
}
