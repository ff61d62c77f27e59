import { useRef, useState } from 'react';
import { Modal } from 'react-native';
import { processError } from '@/core/notices/processError';
import { useLanguage, useTranslation } from '@/i18n';
import { push } from '@/platform/push';
import { COLORS } from '@/ui/theme';
import type { BottomSheetRef } from './BottomSheetCustom';
import { Button } from './Button';
import { Icon } from './Icon';
import { LanguagesListModal } from './LanguagesListModal';
import { LoadingOverlay } from './LoadingOverlay';
import { type LanguageOption, useLanguagesList } from './useLanguagesList';

const EXCLUDED = ['zh-tw'];

/**
 * A button with the flag of the app's language. It opens a sheet in which the user chooses another language, and the
 * app then restarts.
 */
export function LanguagesSelection() {
  const { t } = useTranslation();
  const { language, setLanguage } = useLanguage();
  const { languages } = useLanguagesList(EXCLUDED);
  const sheet = useRef<BottomSheetRef>(null);
  const [isChanging, setIsChanging] = useState(false);

  const change = async ({ code }: LanguageOption) => {
    sheet.current?.dismiss();
    setIsChanging(true); // `isChanging` stays true until the restart.
    try {
      await setLanguage(code);
      push.setLanguage(code);
    } catch {
      setIsChanging(false);
      processError();
    }
  };

  return (
    <>
      <Button
        alignSelf="center"
        gap="s4"
        accessibilityLabel={t('settings:language')}
        onPress={() => sheet.current?.present()}
      >
        <Icon
          name={languages.find(({ code }) => code === language)?.iconName ?? 'GB'}
          width={27}
          height={20}
        />
        <Icon name="ChevronDownSmall" color={COLORS.iconsGrey} />
      </Button>
      <LanguagesListModal ref={sheet} excluded={EXCLUDED} handlePressLanguage={change} />
      <Modal visible={isChanging} transparent statusBarTranslucent>
        <LoadingOverlay isVisible />
      </Modal>
    </>
  );
}
