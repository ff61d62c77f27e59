import { useState } from 'react';
import { Pressable } from 'react-native';
import { setThemeMode, type ThemeMode, useSettings } from '@/core/stores/settings';
import { getShowTranslationKeys, setShowTranslationKeys } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { RadioGroupFormItem } from '@/ui/kit/RadioGroupFormItem';
import { Text } from '@/ui/kit/Text';
import { RV } from '@/ui/theme';
import { Backdrop } from './Backdrop';
import { EnvSelectionModal } from './EnvSelectionModal';
import { FloatingButton } from './FloatingButton';

export function DebugMenu() {
  const [shown, setShown] = useState<'menu' | 'backends'>();
  const close = () => setShown(undefined);

  return (
    <>
      <FloatingButton onPress={() => setShown('menu')} />
      <DebugMenuModal
        isVisible={shown === 'menu'}
        onClose={close}
        onPressEnvSelection={() => setShown('backends')}
      />
      <EnvSelectionModal isVisible={shown === 'backends'} onClose={close} />
    </>
  );
}

const THEMES: { id: ThemeMode; label: string }[] = [
  { id: 'light', label: 'Light' },
  { id: 'dark', label: 'Dark' },
  { id: 'system', label: 'System' },
];

interface DebugMenuModalProps {
  isVisible: boolean;
  onClose: () => void;
  onPressEnvSelection: () => void;
}

function DebugMenuModal({ isVisible, onClose, onPressEnvSelection }: DebugMenuModalProps) {
  const [showsKeys, setShowsKeys] = useState(getShowTranslationKeys);
  const themeMode = useSettings.use.themeMode();

  const toggleKeys = () => {
    setShowTranslationKeys(!showsKeys);
    setShowsKeys(!showsKeys);
  };

  return (
    <Backdrop isVisible={isVisible} animationType="fade" onClose={onClose}>
      <Pressable accessible={false}>
        <Box width={RV(300)} gap="s16" padding="s16" borderRadius={16} backgroundColor="bgPrimary">
          <Text variant="primary20-600" color="textPrimary">
            Debug Menu
          </Text>
          <Button variant="greyButton" size="md" color="staticGray900" onPress={onPressEnvSelection}>
            Select Env
          </Button>
          <Button variant="greyButton" size="md" color="staticGray900" onPress={toggleKeys}>
            {`Show localization Keys: ${showsKeys ? 'ON' : 'OFF'}`}
          </Button>
          <RadioGroupFormItem
            radioButtons={THEMES}
            selectedId={themeMode}
            onPress={setThemeMode}
            style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 }}
          />
        </Box>
      </Pressable>
    </Backdrop>
  );
}
