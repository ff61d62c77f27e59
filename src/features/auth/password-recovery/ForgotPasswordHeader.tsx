import { Box, LanguagesSelection, NavigationBar } from '@/ui/kit';
import { Logo } from '../components/Logo';

interface ForgotPasswordHeaderProps {
  onBackPress?: () => void;
  hideLogo?: boolean;
}

export function ForgotPasswordHeader({ onBackPress, hideLogo = false }: ForgotPasswordHeaderProps) {
  return (
    <NavigationBar
      backgroundColor="transparent"
      title={hideLogo ? undefined : <Logo height={38} />}
      onBackPress={onBackPress}
      rightComponent={
        <Box flex={1} alignItems="flex-end">
          <LanguagesSelection />
        </Box>
      }
    />
  );
}
