import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useStatusBar, useUnrecordedTouches } from '@/core/hooks';
import { Box, Container, Text } from '@/ui/kit';
import { scaleHeightSize, useTheme } from '@/ui/theme';
import { Numpad } from './Numpad';

interface PinPageProps {
  header: ReactNode;
  title: string;
  /** The rows of typed digits, with the texts and buttons that belong to them. */
  children: ReactNode;
  onDigit: (digit: string) => void;
  onClear: () => void;
  onBiometricPress?: () => void;
}

export function PinPage({ header, title, children, onDigit, onClear, onBiometricPress }: PinPageProps) {
  const { colors } = useTheme();
  useStatusBar({ background: colors.bgPrimary });
  useUnrecordedTouches();

  return (
    <Container backgroundColor="bgPrimary">
      {header}
      {/* In a short window, for example next to another app, the page scrolls. */}
      <ScrollView
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <Box
          flexGrow={1}
          alignItems="center"
          justifyContent="center"
          paddingVertical="s12"
          style={{ gap: scaleHeightSize(30) }}
        >
          <Text variant="primary27-700" textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          {children}
        </Box>
        <Box paddingBottom="s30">
          <Numpad onChangePin={onDigit} onClearPin={onClear} onBiometricPress={onBiometricPress} />
        </Box>
      </ScrollView>
    </Container>
  );
}
