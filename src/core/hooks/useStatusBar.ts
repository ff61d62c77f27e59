import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { type BarStyle, statusBar } from '@/platform/status-bar';
import { type ColorToken, lightTheme } from '@/ui/theme';
import { getContrastingBarStyle } from './getContrastingBarStyle';

interface Look {
  background: string;
  barStyle: BarStyle;
}

/** The screens that ask for a look now, the one on top last. */
const owners: Look[] = [];
const WITHOUT_OWNER: Look = { background: lightTheme.colors.mainBackground, barStyle: 'dark-content' };

const applyTop = () => statusBar.apply({ ...(owners.at(-1) ?? WITHOUT_OWNER) });

function leave(owner: Look) {
  const place = owners.indexOf(owner);
  if (place >= 0) owners.splice(place, 1);
}

/** What stands outside any navigator is always shown. */
function useIsShown(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const ends = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

const colors: Partial<Record<string, string>> = lightTheme.colors;

/** The look of the status bar while the calling screen is shown. The screen on top wins. */
export function useStatusBar(wanted: { background: ColorToken | (string & {}); barStyle?: BarStyle }): void {
  const background = colors[wanted.background] ?? wanted.background;
  const barStyle = wanted.barStyle ?? getContrastingBarStyle(background);
  const isShown = useIsShown();
  const [owner] = useState<Look>(() => ({ background, barStyle }));

  useEffect(() => {
    Object.assign(owner, { background, barStyle });
    if (!isShown) leave(owner);
    else if (!owners.includes(owner)) owners.push(owner);
    applyTop();
  }, [owner, isShown, background, barStyle]);

  useEffect(
    () => () => {
      leave(owner);
      applyTop();
    },
    [owner],
  );
}
