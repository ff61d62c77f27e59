/** Dark or light icons. */
export type BarStyle = 'dark-content' | 'light-content';

export interface StatusBar {
  /** The app draws under the bar; `background` is what lies there. */
  apply(look: { barStyle: BarStyle; background: string }): void;
}
