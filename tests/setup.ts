import { TextDecoder, TextEncoder } from 'node:util';
import { deserialize, serialize } from 'node:v8';

// The first test of a file may load half the app, which takes a busy machine its time.
jest.setTimeout(120_000);

// The library waits one second for what is to come, and a busy machine may stand still for longer.
jest.mock('@testing-library/react', () => {
  const library = jest.requireActual<typeof import('@testing-library/react')>('@testing-library/react');
  library.configure({ asyncUtilTimeout: 20_000 });
  return library;
});

// What every browser has and the test page lacks.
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
