import { join } from 'node:path';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import type { VirtualDevice } from '@/platform/virtualDevice';
import type { Script } from '../preview/backend/script';
import type { World } from '../preview/backend/world';
import { type Preview, type PreviewOptions, startPreview } from '../preview/server';
import { startSignedIn } from './signIn';
import { type Destination, openRoute } from './steps';

interface Journey {
  page: Page;
  /** What the backend knows, to be looked at and changed under way. */
  world: World;
  /** Makes operations fail, wait or answer something given, and knows what they were asked. */
  backend: Script;
  address: string;
  /** Opens a screen by the name of its route. */
  open(...destination: Destination): Promise<void>;
  /** Runs in the page with the virtual phone. */
  device<Result, Given = undefined>(
    act: (device: VirtualDevice, given: Given) => Result,
    given?: Given,
  ): Promise<Result>;
}

interface JourneyOptions {
  /** The email address of who is signed in: the walk begins on their home screen, not on the welcome screen. */
  as?: string;
  /** Settings of the app, as in `.env.example`. */
  settings?: PreviewOptions['settings'];
  /** Prepares the backend before the app starts. */
  given?: (world: World, backend: Script) => void;
  /** The browser's window and ways; a phone unless given. */
  context?: BrowserContextOptions;
  /** For a walk that is much longer than most. */
  limitMs?: number;
}

const PHONE: BrowserContextOptions = { viewport: { width: 393, height: 852 }, locale: 'en-GB' };
const STEP_MS = 15_000;
const JOURNEY_MS = 120_000;

let browser: Browser;

beforeAll(async () => {
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
    args: ['--disable-gpu', '--disable-background-networking', '--disable-component-update'],
  });
}, JOURNEY_MS);

afterAll(() => browser?.close());

/** One walk through the app, on a phone and with a backend of its own. A fault in the page fails it. */
export function journey(
  what: string,
  { as, settings, given, context: ways, limitMs = JOURNEY_MS }: JourneyOptions,
  walk: (journey: Journey) => Promise<void>,
) {
  test(
    what,
    async () => {
      const preview: Preview = await startPreview({
        app: { folder: process.env.PREVIEW_FOLDER || join(__dirname, '../.cache/preview') },
        settings,
      });
      const { world, backend, address } = preview;
      // What the backend does later waits for `world.passTime()`, however slow the machine is.
      world.stopTime();
      const context = await browser.newContext({ ...PHONE, ...ways });
      context.setDefaultTimeout(STEP_MS);
      const faults: string[] = [];
      try {
        given?.(world, backend);
        const page = await context.newPage();
        page.on('pageerror', (error) => faults.push(error.stack ?? String(error)));
        await (as ? startSignedIn(page, world.person(as)) : page.goto(address));
        await walk({
          page,
          world,
          backend,
          address,
          open: (...destination) => openRoute(page, ...destination),
          device: (act, value) =>
            page.evaluate<never>(`(${act})(globalThis.device, ${JSON.stringify(value)})`),
        });
        expect(faults).toEqual([]);
      } finally {
        await context.close();
        await preview.close();
      }
    },
    limitMs,
  );
}
