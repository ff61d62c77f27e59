import { View, type ViewProps } from 'react-native';
import { create } from 'zustand';

/** The open sheets. The last one is the topmost. */
const useOpenSheets = create<object[]>(() => []);

/** Marks a sheet as the topmost one. Returns a function that removes the sheet from the open sheets. */
export function layOnTop(sheet: object) {
  useOpenSheets.setState((open) => [...open, sheet], true);
  return () => useOpenSheets.setState((open) => open.filter((other) => other !== sheet), true);
}

interface LayerProps extends ViewProps {
  /** `undefined` for the page that lies below all sheets. */
  sheet?: object;
}

/** Wraps the page or a sheet. While another sheet lies on top, screen readers cannot reach the content. */
export function Layer({ sheet, ...view }: LayerProps) {
  const isCovered = useOpenSheets((open) => open.length > 0 && open.at(-1) !== sheet);
  return (
    <View
      // Otherwise React Native 0.85 would recreate the layer's native views each time a sheet opens or closes.
      collapsable={false}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      {...view}
    />
  );
}
