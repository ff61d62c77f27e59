// `__iconData` is an internal export of lucide-react-native 1.89, whose icon components always render an `Svg` too.
import { __iconData as cog } from 'lucide-react-native/icons/cog';
import { __iconData as wrench } from 'lucide-react-native/icons/wrench';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useStatusBar } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { glyph } from '@/ui/kit/Icon/glyph';
import { Text } from '@/ui/kit/Text';
import { COLORS } from '@/ui/theme';

/** Has no button, because the app checks again whenever it returns to the foreground. */
export function MaintenanceScreen() {
  const { t } = useTranslation('common');
  useStatusBar({ background: 'darkBackground' });

  return (
    <Box flex={1} backgroundColor="darkBackground" alignItems="center" justifyContent="center">
      <MaintenancePicture />
      <Box alignItems="center" gap="s12" marginTop="s6">
        <Text variant="primary20-600" color="mainBackground" textAlign="center">
          {t('underMaintenance')}
        </Text>
        <Text variant="secondary16-400" color="mainBackground" textAlign="center">
          {t('underMaintenanceSubtitle')}
        </Text>
      </Box>
    </Box>
  );
}

function MaintenancePicture() {
  return (
    <Svg width={253} height={250} viewBox="0 0 253 250" fill="none">
      <Circle cx="126" cy="125" r="108" fill={COLORS.greyDark} />
      <Path
        d="M28 60h14M35 53v14M214 38h10M219 33v10M226 190h12M232 184v12"
        stroke={COLORS.mainGreen}
        strokeWidth="2"
        strokeLinecap="round"
      />
      <Rect
        x="74"
        y="38"
        width="104"
        height="178"
        rx="18"
        fill={COLORS.dark}
        stroke={COLORS.white}
        strokeWidth="4"
      />
      <Path d="M114 52h24" stroke={COLORS.white} strokeWidth="4" strokeLinecap="round" />
      {glyph(cog, { x: 86, y: 84, size: 80, color: COLORS.mainGreen, width: 4 })}
      <Path d="M96 186h60M110 198h32" stroke={COLORS.gray500} strokeWidth="4" strokeLinecap="round" />
      <G fill={COLORS.greyDark}>
        {glyph(wrench, { x: 138, y: 124, size: 84, color: COLORS.white, width: 4 })}
      </G>
    </Svg>
  );
}
