import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { type BarStyle, statusBar } from '@/platform/status-bar';
import { type ColorToken, lightTheme } from '@/ui/theme';

/**
 * Returns red, green and blue from 0 to 255 and the opacity from 0 to 1, or `undefined` if the text is not a colour.
 */
function read(color: string): number[] | undefined {
  const text = color.trim().toLowerCase();
  const [, hex] = /^#((?:[\da-f]{3,4}){1,2})$/.exec(text) ?? [];
  if (hex) {
    const digits = hex.length < 6 ? hex.replace(/./g, '$&$&') : hex;
    const [red = 0, green = 0, blue = 0, opacity = 255] = (digits.match(/../g) ?? []).map((pair) =>
      Number.parseInt(pair, 16),
    );
    return [red, green, blue, opacity / 255];
  }
  const [, list = ''] = /^rgba?\(([\d\s.,]+)\)$/.exec(text) ?? [];
  const parts = list.split(',').map((part) => (part.trim() ? Number(part) : Number.NaN));
  const isColor = (parts.length === 3 || parts.length === 4) && parts.every(Number.isFinite);
  return isColor ? [...parts, 1].slice(0, 4) : undefined;
}

const linear = (channel: number) =>
  channel <= 0.03928 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;

/** Returns dark icons for light colours and light icons for dark ones. */
export function getContrastingBarStyle(color: string): BarStyle {
  const [red = 255, green = 255, blue = 255, opacity = 1] = read(color) ?? [];
  // A translucent colour counts as if it lay on white.
  const onWhite = (channel: number) => linear((channel * opacity + 255 * (1 - opacity)) / 255);
  const luminance = 0.2126 * onWhite(red) + 0.7152 * onWhite(green) + 0.0722 * onWhite(blue);
  return luminance > 0.5 ? 'dark-content' : 'light-content';
}

interface Look {
  background: string;
  barStyle: BarStyle;
}

/** The looks that the visible screens have set. The last one belongs to the top screen. */
const owners: Look[] = [];
const WITHOUT_OWNER: Look = { background: lightTheme.colors.mainBackground, barStyle: 'dark-content' };

const applyTop = () => statusBar.apply({ ...(owners.at(-1) ?? WITHOUT_OWNER) });

function leave(owner: Look) {
  const index = owners.indexOf(owner);
  if (index >= 0) owners.splice(index, 1);
}

/** Whether the calling screen has the focus. A component outside of any navigator is always shown. */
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

/**
 * Sets the look of the status bar while the calling screen is shown. If several screens are shown, the top one wins.
 */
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
