import { useState } from 'react';
import { Pressable, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { warn } from '@/core/errors/logError';
import { useDebounce } from '@/core/hooks';
import { API_URL, setTestEnv } from '@/core/http/apiUrl';
import { restartApp } from '@/core/links/restartApp';
import { files } from '@/platform/files';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { Input } from '@/ui/kit/Input';
import { Text } from '@/ui/kit/Text';
import { RV } from '@/ui/theme';
import { Backdrop } from './Backdrop';
import { ENV_PRESETS } from './backends';

/** Extensions of the app bundles that were downloaded from another backend. */
const BUNDLE_ENDINGS = ['.hbc', '.bundle', '.bundle.js', '.jsbundle'];

function clearAndroidCache() {
  try {
    files
      .list(files.cachesFolder)
      .filter((uri) => BUNDLE_ENDINGS.some((ending) => uri.endsWith(ending)))
      .forEach(files.remove);
  } catch (error) {
    warn('The cache could not be cleared:', error);
  }
}

function clearCacheAndRestart(): void {
  clearAndroidCache();
  restartApp();
}

/** Leaves time to choose another backend. */
const RESTART_DELAY = 1000;

interface EnvSelectionModalProps {
  isVisible: boolean;
  onClose: () => void;
}

export function EnvSelectionModal({ isVisible, onClose }: EnvSelectionModalProps) {
  const { bottom } = useSafeAreaInsets();
  const [selected, setSelected] = useState(API_URL);
  const [typed, setTyped] = useState(API_URL);
  const restartSoon = useDebounce(clearCacheAndRestart, RESTART_DELAY);

  const handlePressEnv = (address: string) => {
    setSelected(address);
    setTestEnv(address);
    onClose();
    restartSoon();
  };

  return (
    <Backdrop isVisible={isVisible} animationType="slide" onClose={onClose}>
      <Pressable accessible={false} style={{ marginTop: 'auto', alignSelf: 'stretch' }}>
        <Box
          gap="s16"
          padding="s20"
          borderTopLeftRadius={RV(20)}
          borderTopRightRadius={RV(20)}
          backgroundColor="bgPrimary"
          style={{ paddingBottom: bottom + RV(16) }}
        >
          <Text variant="primary20-600" color="textPrimary">
            Select Env
          </Text>
          <Box flexDirection="row" alignItems="center" gap="s8">
            <Box flex={1}>
              <Input accessibilityLabel="Address" value={typed} onChangeText={setTyped} />
            </Box>
            <Button
              variant="greyButton"
              size="md"
              color="staticGray900"
              paddingHorizontal="s16"
              disabled={!typed}
              onPress={() => handlePressEnv(typed)}
            >
              {'->'}
            </Button>
          </Box>
          <ScrollView style={{ maxHeight: RV(400) }} contentContainerStyle={{ gap: 16 }}>
            {ENV_PRESETS.map(({ label, address }) => (
              <Button
                key={label}
                size="md"
                color={address === selected ? 'textPrimary' : 'staticGray900'}
                alignItems="center"
                borderRadius={12}
                backgroundColor={address === selected ? 'cardReferralBackground' : 'settingsButtonColor'}
                onPress={() => handlePressEnv(address)}
              >
                {label}
              </Button>
            ))}
          </ScrollView>
        </Box>
      </Pressable>
    </Backdrop>
  );
}
