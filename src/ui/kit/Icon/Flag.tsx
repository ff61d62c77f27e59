import { type ComponentProps, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type JsxAST, parse, type Svg, SvgAst } from 'react-native-svg';

const RATIO = 3 / 2;
const WIDTH = 24;

/** Flags that are requested by a name other than the country's code. */
const ALIASES: Partial<Record<string, string>> = { 'PT-BR': 'BR' };

let sources: Partial<Record<string, string>> | undefined;
const drawings = new Map<string, JsxAST | null>();

/** All flags together are large, so they are only loaded when the first flag is shown. */
const load = async () => {
  sources ??= { ...(await import('country-flag-icons/string/3x2')) };
};

const flagOf = (name: string) => {
  const code = ALIASES[name] ?? name;
  let drawing = drawings.get(code);
  if (drawing === undefined) {
    const source = sources?.[code];
    drawing = source ? parse(source) : null;
    drawings.set(code, drawing);
  }
  return drawing;
};

type Length = ComponentProps<typeof Svg>['width'];

interface FlagProps {
  name: string;
  width?: Length;
  height?: Length;
  style?: StyleProp<ViewStyle>;
}

export function Flag({ name, width, height, style }: FlagProps) {
  const [loaded, setLoaded] = useState(!!sources);
  useEffect(() => {
    let mounted = true;
    const show = () => mounted && setLoaded(true);
    // If loading fails, this flag stays empty, and the next flag that is mounted tries again.
    if (!loaded) load().then(show, () => {});
    return () => {
      mounted = false;
    };
  }, [loaded]);

  const size = {
    width: width ?? (typeof height === 'number' ? height * RATIO : WIDTH),
    height: height ?? (typeof width === 'number' ? width / RATIO : WIDTH / RATIO),
  } as ViewStyle; // a length for `Svg` is also valid in a style
  const drawing = loaded ? flagOf(name) : null;
  return (
    <View style={[size, style]}>
      {drawing && <SvgAst ast={drawing} override={{ width: '100%', height: '100%' }} />}
    </View>
  );
}
