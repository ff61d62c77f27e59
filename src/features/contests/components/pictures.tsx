import { Circle, Path, Svg } from 'react-native-svg';
import { contestApi } from '@/api';
import { useCreateLinkWithToken } from '@/core/hooks';
import { Box, Picture } from '@/ui/kit';
import { COLORS, LAYOUT, RV } from '@/ui/theme';

const PICTURE_HEIGHT = (LAYOUT.window.width - RV(16)) / 2.3;

export function AvailableContestsImage({ contestId }: { contestId: number }) {
  const uri = useCreateLinkWithToken({ baseUrl: `${contestApi.user.contest.getImageUrl}/${contestId}` });
  if (!uri) return null;
  return (
    <Box height={PICTURE_HEIGHT} borderRadius={RV(12)} overflow="hidden" backgroundColor="gray100">
      <Picture source={{ uri }} fit="cover" style={{ flex: 1 }} />
    </Box>
  );
}

export const AvatarImage = ({ uri, size = RV(40) }: { uri?: string | null; size?: number }) =>
  uri ? (
    <Picture source={{ uri }} fit="cover" width={size} height={size} style={{ borderRadius: size / 2 }} />
  ) : null;

/** The face and rim colours of gold, silver and bronze. */
const METALS = [
  ['#FFD24C', '#E0A100'],
  ['#DDE2E8', '#9BA5B1'],
  ['#E8AE7C', '#B8743B'],
];

export function Medal({ place, size = RV(22) }: { place: number; size?: number }) {
  const [face, rim] = METALS[place - 1] ?? [COLORS.greenTag, COLORS.mainGreen];
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path d="M5 1h5l4 8H9z" fill={COLORS.gray400} />
      <Path d="M19 1h-5l-4 8h5z" fill={COLORS.mainGreen} />
      <Circle cx="12" cy="15" r="7.2" fill={face} stroke={rim} strokeWidth="1.5" />
      <Path d="m12 11 1.2 2.6 2.8.3-2.1 1.9.6 2.8-2.5-1.4-2.5 1.4.6-2.8L8 13.9l2.8-.3z" fill={rim} />
    </Svg>
  );
}
