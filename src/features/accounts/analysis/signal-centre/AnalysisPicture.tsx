import type { ReactNode } from 'react';
import { Box, Icon, type IconName } from '@/ui/kit';
import { COLORS } from '@/ui/theme';

interface AnalysisPictureProps {
  icon: IconName;
  width: number;
  height: number;
  /** Shows the title bar of a desktop window above the icon. */
  isWindow?: boolean;
}

/** A simple illustration for the text beside it. */
export const AnalysisPicture = ({ icon, width, height, isWindow = false }: AnalysisPictureProps) => (
  <Box width={width} height={height} borderRadius={12} backgroundColor="greenTag" overflow="hidden">
    {isWindow ? (
      <Box flexDirection="row" gap="sz4" padding="sz8" backgroundColor="darkGreenTagBackground">
        <Dot color={COLORS.mainRed} />
        <Dot color={COLORS.orange} />
        <Dot color={COLORS.mainGreen} />
      </Box>
    ) : null}
    <Center>
      <Icon name={icon} height={height / 2.4} color={COLORS.darkGreenTag} />
    </Center>
  </Box>
);

const Center = ({ children }: { children: ReactNode }) => (
  <Box flex={1} alignItems="center" justifyContent="center">
    {children}
  </Box>
);

const Dot = ({ color }: { color: string }) => (
  <Box width={6} height={6} borderRadius={3} style={{ backgroundColor: color }} />
);
