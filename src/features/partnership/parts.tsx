import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import {
  BottomSheetCustom,
  type BottomSheetCustomProps,
  Box,
  Card,
  type CardProps,
  CollapsibleContent,
  Disc,
  Icon,
  type IconName,
  Pressable,
  type PressableProps,
  ShowMoreAndLessButton,
  Text,
  type TextProps,
  Tooltip,
  useSheet,
} from '@/ui/kit';
import { COLORS, type ColorToken, RV } from '@/ui/theme';

export const PartnershipCard = (card: CardProps) => (
  <Card gap="s16" backgroundColor="partnershipCardBg" borderColor="partnershipCardBorder" {...card} />
);

const Help = ({ text }: { text?: string }) =>
  text ? <Tooltip tooltipText={text} iconColor="partnershipTooltipIconColor" /> : null;

export const CardTitle = ({ help, ...text }: TextProps & { help?: string }) => (
  <Box flexDirection="row" alignItems="center" gap="s6" flexShrink={1}>
    <Text variant="primary18-700" color="partnershipTitlesColor" role="heading" flexShrink={1} {...text} />
    <Help text={help} />
  </Box>
);

export const CardIcon = ({ name, background = 'greenTag' }: { name: IconName; background?: ColorToken }) => (
  <Disc size={RV(40)} backgroundColor={background}>
    <Icon name={name} width={RV(22)} />
  </Disc>
);

interface TextLinkProps extends Pick<PressableProps, 'onPress'>, Pick<TextProps, 'variant' | 'color'> {
  children: string;
}

export const TextLink = ({ onPress, ...text }: TextLinkProps) => (
  <Pressable hitSlop={{ top: 10, bottom: 10 }} flexShrink={1} onPress={onPress}>
    <Text variant="secondary14-500" color="partnershipClickable" textDecorationLine="underline" {...text} />
  </Pressable>
);

/** A sheet that grows with its content up to 90% of the window's height. Longer content scrolls. */
export function ScrollingSheet({ children, ...sheet }: BottomSheetCustomProps) {
  const { height } = useWindowDimensions();
  return (
    <BottomSheetCustom maxDynamicContentSize={0.9 * height} {...sheet}>
      {children}
    </BottomSheetCustom>
  );
}

interface CardHeadProps {
  iconName: IconName;
  background?: ColorToken;
  /** The icon above the explanation. Default: `iconName`. */
  sheetIconName?: IconName;
  howItWorksText: string;
}

/** A card's icon, with a link on the opposite side that opens an explanation. */
export function CardHead({ iconName, background, sheetIconName = iconName, howItWorksText }: CardHeadProps) {
  const { t } = useTranslation('settings');
  const sheet = useSheet();
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <CardIcon name={iconName} background={background} />
      <TextLink color="summerDark" onPress={() => sheet.current?.present()}>
        {t('partnershipSection.howItWorks')}
      </TextLink>
      <ScrollingSheet ref={sheet}>
        <BottomSheetScrollView>
          <Box gap="s16" padding="s16" paddingBottom="s32">
            <Disc size={RV(96)} alignSelf="center" backgroundColor="greenTag">
              <Icon name={sheetIconName} width={RV(48)} color={COLORS.summerDark} />
            </Disc>
            <Text variant="primary21-600" role="heading" textAlign="center">
              {t('partnershipSection.howItWorks')}
            </Text>
            <Text variant="secondary15-400" color="grayTitles">
              {howItWorksText}
            </Text>
          </Box>
        </BottomSheetScrollView>
      </ScrollingSheet>
    </Box>
  );
}

interface RowBlockCellProps {
  value: ReactNode;
  description: string;
  help?: string;
}

/** Longer figures get a smaller font, so that they fit beside the help icon. */
const LONGEST_FIGURE = 13;

/** A figure above its caption, for one half of a row. */
export const RowBlockCell = ({ value, description, help }: RowBlockCellProps) => (
  <Box flex={1} gap="s4" {...screenReader.frame({ role: 'group', 'aria-label': description })}>
    <Box flexDirection="row" alignItems="center" gap="s6">
      {typeof value === 'string' ? (
        <Text
          variant={value.length > LONGEST_FIGURE ? 'secondary14-600' : 'secondary18-600'}
          color="partnershipTitlesColor"
          flexShrink={1}
        >
          {value}
        </Text>
      ) : (
        value
      )}
      <Help text={help} />
    </Box>
    <Text variant="secondary13-400" color="partnershipMainColor">
      {description}
    </Text>
  </Box>
);

export function MoreInfo({ children }: { children: ReactNode }) {
  const { t } = useTranslation('settings');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Box>
      <ShowMoreAndLessButton
        title={t('partnershipSection.partnerProgress.learnMore')}
        textVariant="secondary14-600"
        alignSelf="flex-end"
        expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      <CollapsibleContent expanded={isOpen} gap="s16" paddingTop="s12">
        {children}
      </CollapsibleContent>
    </Box>
  );
}
