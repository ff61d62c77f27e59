import { TextDecoder, TextEncoder } from 'node:util';
import { deserialize, serialize } from 'node:v8';

// The first test of a file may load half the app, which takes long on a busy machine.
jest.setTimeout(120_000);

// By default, @testing-library/react waits for one second only, and a busy machine may stall for longer.
jest.mock('@testing-library/react', () => {
  const library = jest.requireActual<typeof import('@testing-library/react')>('@testing-library/react');
  library.configure({ asyncUtilTimeout: 20_000 });
  return library;
});

// Browser APIs that jsdom 20 lacks.
if (typeof window !== 'undefined') {
  Object.assign(globalThis, { TextDecoder, TextEncoder });
  globalThis.structuredClone ??= (value) => deserialize(serialize(value));
  window.matchMedia ??= (media: string) =>
    Object.assign(new EventTarget(), {
      media,
      matches: false,
      onchange: null,
      addListener: () => {},
      removeListener: () => {},
    }) as MediaQueryList;
  globalThis.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
}
