import { useRegulation } from '@/core/hooks/useRegulation';
import { useUserInfo } from '@/core/stores/userInfo';
import { useTranslation } from '@/i18n';
import { Avatar } from '@/ui/kit/Avatar';
import { Box } from '@/ui/kit/Box';
import { GradientBorderView } from '@/ui/kit/GradientBorderView';
import { Icon, type IconName } from '@/ui/kit/Icon';
import { Pressable } from '@/ui/kit/Pressable';
import type { TextVariant } from '@/ui/kit/Text';
import { type ColorToken, RV, useTheme } from '@/ui/theme';

interface Look {
  ring?: readonly [string, string];
  badge: IconName;
  color: string;
}

const RED = { ring: ['#FF6E30', '#E64646'], color: '#E64746' } as const;
const ORANGE: Look = { ring: ['#FFC530', '#E68046'], badge: 'Shield', color: '#FF9029' };

const UNCONFIRMED: Look = { ...RED, badge: 'AlertOctagon' };

/** The looks for a confirmed profile, by the state of the identity verification. */
const LOOKS: Partial<Record<string, Look>> = {
  rejected: { ...RED, badge: 'XMark' },
  notVerified: ORANGE,
  inReview: ORANGE,
  verified: { badge: 'Check', color: '#21B67F' },
};

interface DefaultAvatarProps {
  /** Must open the settings, because screen readers announce the avatar as "Settings". */
  onPress?: () => void;
  size?: number;
  textVariant?: TextVariant;
  textColor?: ColorToken;
  innerBackgroundColor?: ColorToken;
  innerBorderColor?: ColorToken;
  /** Whether a badge shows the state of the verification. */
  withIcon?: boolean;
}

/** The initials of the signed-in user, with a coloured ring until their verification is complete. */
export function DefaultAvatar({
  onPress,
  size = RV(42),
  textVariant = 'secondary15-500',
  textColor = 'textDefaultAvatar',
  innerBackgroundColor = 'defaultAvatarInnerBackground',
  innerBorderColor = 'mainForeground',
  withIcon = false,
}: DefaultAvatarProps) {
  const { t } = useTranslation('settings');
  const { colors } = useTheme();
  const user = useUserInfo.use.user();
  const { isVerified, kycStatus } = useRegulation();
  const look = isVerified ? LOOKS[kycStatus] : UNCONFIRMED;
  const badgeSize = size * 0.4;

  const avatar = (
    <Avatar
      firstName={user?.firstName || user?.email}
      lastName={user?.lastName}
      size={size}
      style={{ borderRadius: size / 2 }}
      backgroundColor={innerBackgroundColor}
      textProps={{ variant: textVariant, color: textColor }}
    />
  );

  const picture = (
    <>
      {look?.ring ? (
        <GradientBorderView
          borderWidth={2}
          borderRadius={100}
          padding={2}
          gradientProps={{ colors: look.ring }}
        >
          {avatar}
        </GradientBorderView>
      ) : (
        avatar
      )}
      {withIcon && look ? (
        <Box
          position="absolute"
          width={badgeSize}
          height={badgeSize}
          borderRadius={badgeSize / 2}
          borderWidth={2}
          borderColor={innerBorderColor}
          alignItems="center"
          justifyContent="center"
          style={{ end: -4, bottom: -4, backgroundColor: look.color }}
        >
          <Icon
            name={look.badge}
            width={badgeSize * 0.6}
            height={badgeSize * 0.6}
            color={colors[innerBorderColor]}
          />
        </Box>
      ) : null}
    </>
  );
  return onPress ? (
    <Pressable accessibilityLabel={t('settings')} onPress={onPress}>
      {picture}
    </Pressable>
  ) : (
    <Box>{picture}</Box>
  );
}
