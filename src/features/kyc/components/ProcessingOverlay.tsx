import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { api } from '@/api';
import { resetToMainBottomTabs } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Icon, LoadingOverlay, Pressable, Text } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';

const ASK_EVERY_MS = 15_000;

/** Shown while the backend checks the pictures automatically. Opens the home screen when the check has ended. */
export function ProcessingOverlay() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { data: record } = api.user.kyc.useGetSingleQuery({ query: { refetchInterval: ASK_EVERY_MS } });

  const isOver = !record?.isPendingAutoProcessing;
  useEffect(() => {
    if (isOver && isFocused) resetToMainBottomTabs(navigation);
  }, [isOver, isFocused, navigation]);

  return (
    <LoadingOverlay isVisible>
      <Box
        width={273}
        minHeight={150}
        alignItems="center"
        justifyContent="center"
        gap="sz16"
        borderRadius={RV(12)}
        backgroundColor="mainBackground"
      >
        <ActivityIndicator size="large" color={COLORS.grayTitles} />
        <Text variant="secondary15-400" color="grayTitles" accessibilityLiveRegion="polite">
          {t('kyc:processingTheImage')}
        </Text>
        <Pressable
          accessibilityLabel={t('tickets:close.close')}
          hitSlop={16}
          style={styles.close}
          onPress={() => resetToMainBottomTabs(navigation)}
        >
          <Icon name="XMark" width={14} height={14} color={COLORS.grayTitles} />
        </Pressable>
      </Box>
    </LoadingOverlay>
  );
}

const styles = StyleSheet.create({ close: { position: 'absolute', top: 20, end: 20 } });
