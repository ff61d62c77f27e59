import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { BonusProgram } from '@/api';
import { useTranslation } from '@/i18n';
import { Box, COLORS, Icon, type IconName, Screen, Text } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { ProgrammePicture } from '../components/terms';

interface DetailsPageProps {
  programme: BonusProgram;
  /** Stays visible below the scrolling page. Holds the button and the reasons why it is disabled. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A page with the picture of a programme above its terms. */
export function DetailsPage({ programme, footer, children }: DetailsPageProps) {
  const { t } = useTranslation('promotions');

  return (
    <Screen title={t('getBonus.headerTitle')}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box gap="s16" paddingVertical="s20">
          <BonusBanner programme={programme} />
          {children}
        </Box>
      </ScrollView>
      {footer ? (
        <Box gap="s12" paddingTop="s12" paddingBottom="s30">
          {footer}
        </Box>
      ) : null}
    </Screen>
  );
}

const BonusBanner = ({ programme }: { programme: BonusProgram }) => (
  <Box borderRadius={12} overflow="hidden">
    <ProgrammePicture programme={programme} height={RV(109)} />
  </Box>
);

/** The reason why the button below is disabled. */
export const FooterNote = ({ icon, children }: { icon: IconName; children: string }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="s10"
    padding="s12"
    borderRadius={12}
    backgroundColor="greyCards"
  >
    <Icon name={icon} color={COLORS.warning} />
    <Text variant="secondary15-500" flexShrink={1}>
      {children}
    </Text>
  </Box>
);
