import type { ImageStyle, StyleProp } from 'react-native';
import { type ColorToken, RV } from '@/ui/theme';
import { Box } from '../Box';
import { Picture } from '../Picture';
import { Text, type TextProps } from '../Text';
import { initialsOf } from './initialsOf';

/** Large enough to make a circle of every avatar that is up to 100 wide. */
const RADIUS = 50;

interface AvatarProps {
  image?: string;
  backgroundColor?: ColorToken;
  fullName?: string;
  firstName?: string;
  lastName?: string;
  size?: number;
  style?: StyleProp<ImageStyle>;
  textProps?: TextProps;
}

/** A user's picture, or the initials if there is no picture or it cannot be loaded. */
export function Avatar({
  image,
  backgroundColor = 'defaultAvatarInnerBackground',
  size = RV(42),
  style,
  textProps,
  ...name
}: AvatarProps) {
  const round = { width: size, height: size, borderRadius: RADIUS };
  const initials = (
    <Box
      {...round}
      alignItems="center"
      justifyContent="center"
      backgroundColor={backgroundColor}
      // Callers only set properties that `ImageStyle` and `ViewStyle` have in common.
      style={style as object}
    >
      <Text {...textProps}>{initialsOf(name)}</Text>
    </Box>
  );
  if (!image) return initials;
  return <Picture source={{ uri: image }} fit="cover" style={[round, style]} fallback={initials} />;
}
