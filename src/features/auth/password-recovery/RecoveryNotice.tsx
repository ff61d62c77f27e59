import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useStatusBar } from '@/core/hooks';
import { AuthStackScreens } from '@/core/navigation/routes';
import { Box, Container, Icon, type IconName, Text } from '@/ui/kit';
import { useTheme } from '@/ui/theme';
import { ScreenTitle } from '../components/ScreenTitle';

interface RecoveryNoticeProps {
  header: ReactNode;
  icon: IconName;
  title: string;
  subtitle: string;
  /** Highlighted text after the subtitle. */
  detail?: string;
  /** The controls for the user's next step. */
  children: ReactNode;
}

export function RecoveryNotice({ header, icon, title, subtitle, detail, children }: RecoveryNoticeProps) {
  const { colors } = useTheme();
  useStatusBar({ background: colors.bgPrimary });
  return (
    <Container backgroundColor="bgPrimary">
      {header}
      <Box flex={1} alignItems="center" justifyContent="center">
        <Icon name={icon} width={144} height={144} />
        <ScreenTitle title={title} subtitle={subtitle}>
          <Text variant="secondary17-400" color="textPrimary">
            {detail}
          </Text>
        </ScreenTitle>
      </Box>
      <Box gap="s20" paddingVertical="s20">
        {children}
      </Box>
    </Container>
  );
}

type Exit = 'SignIn' | 'ForgotPassword';

/**
 * Returns a function that leaves the recovery. The navigation state is reset, so that the user cannot go back into
 * the recovery.
 */
export function useLeaveRecovery() {
  const navigation = useNavigation();
  return (to: Exit) => navigation.reset({ index: 0, routes: [{ name: AuthStackScreens[to] }] });
}
