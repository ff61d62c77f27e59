import { ScrollView } from 'react-native';
import { useUserInfo } from '@/core/stores/userInfo';
import { fullNameOf } from '@/core/utils';
import { appVersion } from '@/platform/app-version';
import { BackButton, Box, LanguagesSelection, Screen, Text, VerificationInfo } from '@/ui/kit';
import { DefaultAvatar } from '@/ui/sheets';
import { RV } from '@/ui/theme';
import { ProfileButtonsBlock } from '../ProfileButtonsBlock';
import { ReferralProgram } from './ReferralProgram';
import { useSettingsList } from './useSettingsList';

/** The menu of all areas that have no tab of their own. */
export function SettingsScreen() {
  return (
    <Screen edgeToEdge>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box paddingHorizontal="s16" paddingTop="s10">
          <Box gap="s12">
            <SettingsScreenHeader />
            <VerificationInfo />
            <ReferralProgram />
          </Box>
          <AllButtonsBlock />
          <Text variant="secondary12-400" color="grayTitles" textAlign="center" marginVertical="s20">
            {`App Version: ${appVersion.name}(${appVersion.build})`}
          </Text>
        </Box>
      </ScrollView>
    </Screen>
  );
}

const AllButtonsBlock = () => <ProfileButtonsBlock buttonGroups={useSettingsList()} />;

function SettingsScreenHeader() {
  const user = useUserInfo.use.user();
  const name = fullNameOf(user);
  return (
    <Box gap="s4" marginBottom="s8">
      <Box flexDirection="row" alignItems="flex-start" marginBottom="s8">
        <Box flex={1} alignItems="flex-start">
          <BackButton />
        </Box>
        <DefaultAvatar
          size={RV(63)}
          textVariant="secondary23-400"
          textColor="defaultSettingsAvatarText"
          innerBackgroundColor="settingsDefaultAvatarInnerBackground"
          innerBorderColor="mainBackground"
          withIcon
        />
        <Box flex={1} flexDirection="row" justifyContent="flex-end">
          <LanguagesSelection />
        </Box>
      </Box>
      {name ? (
        <Text variant="primary21-600" textAlign="center" accessibilityRole="header">
          {name}
        </Text>
      ) : null}
      <Text variant="secondary14-400" textAlign="center">
        {user?.email}
      </Text>
    </Box>
  );
}
