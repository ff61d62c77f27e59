import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTranslation } from '@/i18n';
import { Picture, type PictureSource } from '../Picture';
import { Text } from '../Text';
import { drawCode } from './drawCode';

export interface QrCodeProps {
  value: string;
  /** The side of the square, its white border included. */
  size?: number;
  /** In place of `size`: the side of one module, so that the code grows with its text. */
  moduleSize?: number;
  /** A picture file for the middle. It gets as much room as the code can spare, which may be none. */
  logo?: PictureSource;
  /** What a screen reader says. */
  label?: string;
}

/** Dark on white in both themes: many scanners read nothing else. */
export function QrCode({ value, size = 220, moduleSize, logo, label }: QrCodeProps) {
  const { t } = useTranslation('common');
  const withLogo = Boolean(logo);
  const code = useMemo(() => drawCode(value, withLogo), [value, withLogo]);

  if (!value) return null;
  if (!code) {
    return (
      <Text variant="secondary14-400" color="grayTitles" textAlign="center">
        {t('qrCode.tooLong')}
      </Text>
    );
  }

  const side = moduleSize ? moduleSize * code.side : size;
  // Half a module of white stays around the logo.
  const logoSize = ((code.logoSide - 1) * side) / code.side;
  return (
    <View
      accessible
      role="img"
      aria-label={label ?? t('qrCode.label')}
      style={[styles.paper, { width: side, height: side }]}
    >
      <Svg width={side} height={side} viewBox={`0 0 ${code.side} ${code.side}`}>
        <Path d={code.path} fill="#000000" />
      </Svg>
      {logo && logoSize > 0 ? (
        <View style={[StyleSheet.absoluteFill, styles.middle]}>
          <Picture source={logo} width={logoSize} height={logoSize} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  paper: { backgroundColor: '#FFFFFF' },
  middle: { alignItems: 'center', justifyContent: 'center' },
});
