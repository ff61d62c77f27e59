import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, Box, Icon, Pressable, Text, useSheet } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';

/**
 * An example document on a canvas of 220 by 157: the paper, an optional portrait, and the lines of text as an SVG
 * path.
 */
interface Specimen {
  paper: { x: number; y: number; width: number; height: number };
  portrait?: { x: number; y: number };
  print: string;
}

const CARD = { x: 6, y: 14, width: 208, height: 130 };
const LETTER = { x: 54, y: 2, width: 112, height: 153 };

const cardFront: Specimen = {
  paper: CARD,
  portrait: { x: 20, y: 52 },
  print: 'M90 58h100M90 76h70M90 94h88M90 112h46M150 112h40',
};
const cardBack: Specimen = { paper: CARD, print: 'M22 56h110M22 72h80M22 104h176M22 116h176M22 128h176' };
const passport: Specimen = {
  paper: { x: 6, y: 4, width: 208, height: 149 },
  portrait: { x: 20, y: 38 },
  print: 'M90 44h96M90 62h64M90 80h84M90 98h50M22 124h176M22 138h176',
};
const bill: Specimen = { paper: LETTER, print: 'M68 40h46M68 52h34M68 80h84M68 94h84M68 108h56M122 136h30' };
const statement: Specimen = {
  paper: LETTER,
  print: 'M68 40h46M68 52h34M68 80h48M134 80h18M68 98h40M134 98h18M68 116h52M134 116h18M68 134h36M134 134h18',
};

const SPECIMENS = new Map([
  ['Driving License', [cardFront]],
  ['Government Issued ID', [cardFront, cardBack]],
  ['Passport', [passport]],
  ['Utility Bill', [bill]],
  ['National ID', [cardFront]],
  ['Bank Statement', [statement]],
]);

function Drawing({ paper, portrait, print }: Specimen) {
  return (
    <Svg width={RV(220)} height={RV(157)} viewBox="0 0 220 157">
      <Rect {...paper} rx={8} fill={COLORS.gray100} stroke={COLORS.iconsLight} />
      <Rect
        x={paper.x + 12}
        y={paper.y + 12}
        width={paper.width - 24}
        height={10}
        rx={3}
        fill={COLORS.mainGreen}
      />
      {portrait && (
        <>
          <Rect {...portrait} width={56} height={68} rx={4} fill={COLORS.white} />
          <Circle cx={portrait.x + 28} cy={portrait.y + 26} r={13} fill={COLORS.iconsLight} />
          <Path d={`M${portrait.x + 6} ${portrait.y + 68}a22 24 0 0 1 44 0z`} fill={COLORS.iconsLight} />
        </>
      )}
      <Path d={print} stroke={COLORS.iconsLight} strokeWidth={5} strokeLinecap="round" />
    </Svg>
  );
}

/** A button that opens an example of the document, with the requirements for its picture. */
export function DocumentExampleBottomSheet({ name }: { name: string }) {
  const { t } = useTranslation('kyc');
  const sheet = useSheet();
  const column = (numbers: readonly (1 | 2 | 3 | 4 | 5 | 6)[]) => (
    <Text flex={1} variant="secondary14-400" lineHeight={24}>
      {numbers.map((number) => t(`passportExample.imageRequirements.text${number}`)).join('\n')}
    </Text>
  );
  return (
    <>
      <Pressable flexDirection="row" alignItems="center" gap="s8" onPress={() => sheet.current?.present()}>
        <Icon name="Plus" width={18} color={COLORS.mainGreen} />
        <Text flexShrink={1} variant="secondary16-500" color="greenTextButton">
          {t('showPassportExample', { document: name })}
        </Text>
      </Pressable>
      <BottomSheetCustom ref={sheet} header={t('documentHeader', { document: name })}>
        <BottomSheetScrollView>
          <Box gap="s12" paddingHorizontal="s16" paddingBottom="s32">
            <Box alignItems="center">
              {SPECIMENS.get(name)?.map((specimen) => (
                <Drawing key={specimen.print} {...specimen} />
              ))}
            </Box>
            <Text variant="secondary16-600">{t('passportExampleText1')}</Text>
            <Text variant="secondary14-400" lineHeight={24}>
              {([1, 2, 3] as const)
                .map((number) => t(`passportExample.requirements.text${number}`))
                .join('\n')}
            </Text>
            <Text variant="secondary16-600">{t('imageTxt')}</Text>
            <Box flexDirection="row" gap="s12">
              {column([1, 2, 3])}
              {column([4, 5, 6])}
            </Box>
          </Box>
        </BottomSheetScrollView>
      </BottomSheetCustom>
    </>
  );
}
