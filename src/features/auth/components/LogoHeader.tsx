import { StyleSheet } from 'react-native';
import { Box, LanguagesSelection } from '@/ui/kit';
import { Logo } from './Logo';

/** The head of the screens before the home screen: the logo, and the language at the end of the row. */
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
