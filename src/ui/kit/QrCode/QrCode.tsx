import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTranslation } from '@/i18n';
import { Picture, type PictureSource } from '../Picture';
import { Text } from '../Text';
import { drawCode } from './drawCode';

interface QrCodeProps {
  value: string;
  /** The side length of the square, including its white border. */
  size?: number;
  /** The side length of one module. It replaces `size`, so that the code grows with its text. */
  moduleSize?: number;
  /** A picture for the centre. It gets as much space as the code can spare, which may be none. */
  logo?: PictureSource;
  /** The label for screen readers. */
  label?: string;
}

/** A QR code, dark on white in both themes, because many scanners cannot read anything else. */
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
  // Leaves half a module of white around the logo.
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
