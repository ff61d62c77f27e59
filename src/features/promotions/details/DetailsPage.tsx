import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { BonusProgram } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, COLORS, Icon, type IconName, Screen, Separator, Text, type TextProps } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { ProgrammePicture } from '../components/terms';

interface BonusTitleProps {
  programme: BonusProgram;
  nameLook?: TextProps;
  lineLook?: TextProps;
}

interface DetailsPageProps extends BonusTitleProps {
  /** Shown above the title. */
  chip?: ReactNode;
  /** Stays visible below the scrolling page. Holds the button and the reasons why it is disabled. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A page with the picture and title of a programme above its terms. */
export function DetailsPage({ chip, footer, children, ...title }: DetailsPageProps) {
  const { t } = useTranslation('promotions');

  return (
    <Screen title={t('getBonus.headerTitle')}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box gap="s16" paddingVertical="s20">
          <BonusBanner programme={title.programme} />
          {chip ? <Box flexDirection="row">{chip}</Box> : null}
          <BonusTitle {...title} />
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

function BonusTitle({ programme, nameLook, lineLook }: BonusTitleProps) {
  const localize = useLocalizable();
  const name = localize(programme.displayName);
  const line = localize(programme.shortDescription);
  if (!name && !line) return null;
  return (
    <Box gap="s8">
      {name ? (
        <Text variant="primary20-600" {...nameLook}>
          {name}
        </Text>
      ) : null}
      {line ? (
        <Text variant="secondary15-400" {...lineLook}>
          {line}
        </Text>
      ) : null}
      <Separator marginTop="s8" />
    </Box>
  );
}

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
