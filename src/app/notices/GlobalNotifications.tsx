import { ThemeProvider } from '@shopify/restyle';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { api } from '@/api';
import { useAuth } from '@/core/stores/auth';
import {
  clearOutdatedClosedNotifications,
  setClosedNotifications,
  useClosedNotifications,
} from '@/core/stores/closedNotifications';
import { lightTheme, RV } from '@/ui/theme';
import { GlobalNotificationItem } from './GlobalNotificationItem';
import { placeNotices } from './placeNotices';

const TOP_GAP = RV(20);

function dismiss(id: number) {
  const { closedNotifications } = useClosedNotifications.getState();
  setClosedNotifications([...closedNotifications.filter((closed) => closed !== id), id]);
}

/**
 * The broker's notices to all users, above every screen. The home screen fetches them, and this component only reads
 * the cache.
 */
export function GlobalNotifications() {
  const { top } = useSafeAreaInsets();
  const isSignedIn = useAuth((state) => Boolean(state.fxToken));
  const { data } = api.user.notification.global.useGetAllQuery({ query: { enabled: false } });
  const closed = useClosedNotifications.use.closedNotifications();
  const [heights, setHeights] = useState<Partial<Record<number, number>>>({});
  const notices = useMemo(() => placeNotices(data ?? [], closed, heights), [data, closed, heights]);

  useEffect(() => clearOutdatedClosedNotifications(data), [data]);

  const measure = useCallback(
    (id: number, height: number) => setHeights((known) => ({ ...known, [id]: Math.round(height) })),
    [],
  );

  const last = notices.at(-1);
  if (!isSignedIn || !last) return null;
  const stackTop = top + TOP_GAP;
  return (
    // The cards are light in both themes, so their content needs the light theme.
    <ThemeProvider theme={lightTheme}>
      <View
        pointerEvents="box-none"
        // As high as all cards together, because React Native 0.86 may ignore touches on cards that a transform has
        // moved out of their parent.
        style={[styles.stack, { top: stackTop, height: last.offset + (last.height ?? 0) }]}
      >
        {notices.map((notice) => (
          <GlobalNotificationItem
            key={notice.id}
            notification={notice}
            stackTop={stackTop}
            onRemove={dismiss}
            onLayout={measure}
          />
        ))}
      </View>
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({ stack: { position: 'absolute', start: 0, end: 0, zIndex: 999 } });
