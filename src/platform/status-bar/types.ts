/** Dark or light icons. */
export type BarStyle = 'dark-content' | 'light-content';

export interface StatusBar {
  /** The app renders behind the status bar. `background` is the colour that lies there. */
  apply(look: { barStyle: BarStyle; background: string }): void;
}
