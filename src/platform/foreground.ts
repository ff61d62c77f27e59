import { appState } from './app-state';

/** Resolves as soon as the app is in the foreground. */
export const foreground = () =>
  new Promise<void>((resolve) => {
    if (appState.current === 'active') return resolve();
    const stop = appState.listen((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
