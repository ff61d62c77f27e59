import { StyleSheet } from 'react-native';
import { Box, COLORS, Icon, LanguagesSelection } from '@/ui/kit';
import { useTheme } from '@/ui/theme';

export function Logo({ height = 32 }: { height?: number }) {
  const { isDark } = useTheme();
  return <Icon name="QJLogo" width={43} height={height} color={isDark ? COLORS.white : COLORS.darkBlue} />;
}

/** The header of the sign-in, sign-up and PIN screens, with the logo and the language selection. */
export function LogoHeader() {
  return (
    <Box alignItems="center" justifyContent="center" paddingVertical="s8">
      <Logo />
      <Box style={styles.atEnd}>
        <LanguagesSelection />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  atEnd: { position: 'absolute', end: 0, top: 0, bottom: 0, justifyContent: 'center' },
});
