import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from '@/i18n';
import { BottomSheetCustomHeaderAsHandle, type BottomSheetRef } from './BottomSheetCustom';
import { Box } from './Box';
import { Button } from './Button';
import { Icon } from './Icon';
import { QueryView } from './QueryView';
import { Text } from './Text';
import { type LanguageOption, useLanguagesList } from './useLanguagesList';

const MARGIN = 16;

interface LanguagesListModalProps {
  ref?: Ref<BottomSheetRef>;
  /** Codes of languages that are not offered. */
  excluded?: readonly string[];
  /** The sheet stays open until its owner closes it. */
  handlePressLanguage: (language: LanguageOption) => void;
}

export function LanguagesListModal({ ref, excluded, handlePressLanguage }: LanguagesListModalProps) {
  const { t } = useTranslation('common');
  const { languages, query } = useLanguagesList(excluded);

  return (
    <BottomSheetCustomHeaderAsHandle ref={ref} header={t('languageSelection.title')}>
      <BottomSheetScrollView bounces={false}>
        <Box paddingHorizontal="s16" gap="s6" style={{ paddingBottom: 2 * MARGIN }}>
          <QueryView query={query}>
            {() =>
              languages.map((language) => (
                <Button
                  key={language.id}
                  width="100%"
                  flexDirection="row"
                  justifyContent="flex-start"
                  gap="s16"
                  paddingVertical="s20"
                  paddingHorizontal="s18"
                  borderRadius={16}
                  backgroundColor="settingsButtonColor"
                  onPress={() => handlePressLanguage(language)}
                >
                  <Icon name={language.iconName ?? ''} width={27} height={20} />
                  <Text variant="secondary17-600" flexShrink={1}>
                    {language.label}
                  </Text>
                </Button>
              ))
            }
          </QueryView>
        </Box>
      </BottomSheetScrollView>
    </BottomSheetCustomHeaderAsHandle>
  );
}
