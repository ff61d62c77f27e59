import { useNavigation } from '@react-navigation/native';
import { api, DbMailUserStatusEnumOptions } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { Pressable } from '@/ui/kit/Pressable';
import { Text } from '@/ui/kit/Text';
import { COLORS, type ColorToken, RV } from '@/ui/theme';

const SIZE = 42;
const UNREAD = { search: '', userStatus: DbMailUserStatusEnumOptions.none };

interface NotificationsButtonProps {
  backgroundColor?: ColorToken;
  /** A colour value, not a token of the theme. */
  iconColor?: string;
}

/** The bell with the number of unread mails. All bells share one cached query. */
export function NotificationsButton({
  backgroundColor = 'notificationsIconBackground',
  iconColor = COLORS.white,
}: NotificationsButtonProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { data: unread } = api.user.mail.useGetRangeQuery(0, 3, UNREAD, { query: { queryKey: [] } });
  const count = unread?.count ?? 0;

  return (
    <Pressable
      width={SIZE}
      height={SIZE}
      borderRadius={SIZE / 2}
      alignItems="center"
      justifyContent="center"
      backgroundColor={backgroundColor}
      accessibilityLabel={t('settings:notifications')}
      onPress={() => navigate(MainStackScreens.NotificationsList)}
    >
      <Icon name="NotificationsBell" color={iconColor} />
      {count > 0 && (
        <Box
          position="absolute"
          minWidth={RV(24)}
          paddingHorizontal="s4"
          height={RV(24)}
          borderRadius={RV(12)}
          alignItems="center"
          justifyContent="center"
          backgroundColor="prominentBackground"
          style={{ top: -5, end: -10 }}
        >
          <Text variant={count > 99 ? 'secondary13-400' : 'secondary15-500'} color="mainBackground">
            {count}
          </Text>
        </Box>
      )}
    </Pressable>
  );
}
