import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useTranslation } from '@/i18n';
import { Box, Checkbox, ChevronDisc, CollapsibleContent, Pressable, Screen, Text } from '@/ui/kit';
import { RV } from '@/ui/theme';

const OPTIONS = ['accounts', 'identity', 'pSP', 'bonus', 'cT', 'email', 'partner'] as const;
const ACCOUNT_KINDS = ['Live', 'Bonus', 'Demo'];

/** The backend cannot store these options, so nothing is saved and no menu opens this screen. */
export function EmailSettingsScreen() {
  const { t } = useTranslation('settings');
  return (
    <Screen title={t('email.title')}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box gap="s32" paddingVertical="s32">
          {OPTIONS.map((option) => (
            <SettingsOptionItem key={option} title={t(`email.options.${option}`)} />
          ))}
        </Box>
      </ScrollView>
    </Screen>
  );
}

function SettingsOptionItem({ title }: { title: string }) {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <Box>
      <Pressable
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
      >
        <Text variant="secondary17-600">{title}</Text>
        <ChevronDisc size={RV(24)} isExpanded={isExpanded} />
      </Pressable>
      <CollapsibleContent
        expanded={isExpanded}
        duration={300}
        flexDirection="row"
        flexWrap="wrap"
        gap="sz32"
        paddingTop="s30"
      >
        {ACCOUNT_KINDS.map((kind) => (
          <Checkbox key={kind} title={kind} containerProps={{ gap: 's8' }} onPress={() => {}} />
        ))}
      </CollapsibleContent>
    </Box>
  );
}
