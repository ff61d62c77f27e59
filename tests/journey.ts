import { createHash } from 'node:crypto';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { type Browser, type BrowserContextOptions, chromium, type Page, type Request } from 'playwright-core';
import type { VirtualDevice } from '@/platform/virtualDevice';
import type { Script } from '../preview/backend/script';
import type { World } from '../preview/backend/world';
import { type Preview, type PreviewOptions, startPreview } from '../preview/server';
import { startSignedIn } from './signIn';
import { type Destination, eventually, openRoute, SLOW_PHONE, STEP_MS } from './steps';

interface Journey {
  page: Page;
  /** The data of the backend, which a journey can read and change at any time. */
  world: World;
  /** Makes operations fail, wait or return something else, and records their requests. */
  backend: Script;
  address: string;
  /** Opens a screen by the name of its route. */
  open(...destination: Destination): Promise<void>;
  /**
   * Waits until the app has no pending requests. Needed before a change of the backend's data, because the app does
   * not refetch a query whose request is still pending.
   */
  answered(): Promise<void>;
  /**
   * Calls `act` inside the page. `act` is sent as text, so it can use only its two parameters and the page's globals.
   */
  device<Result, Given = undefined>(
    act: (device: VirtualDevice, given: Given) => Result,
    given?: Given,
  ): Promise<Result>;
}

interface JourneyOptions {
  /**
   * The email address of the signed-in user. With it the journey begins on the home screen, otherwise on the welcome
   * screen.
   */
  as?: string;
  /** Settings of the app, as in `.env.example`. */
  settings?: PreviewOptions['settings'];
  /** Prepares the backend before the app starts. */
  given?: (world: World, backend: Script) => void;
  /** Overrides the options of the browser context, which are those of a phone by default. */
  context?: BrowserContextOptions;
  /** The time limit, for a journey that takes much longer than most. */
  limitMs?: number;
}

const PHONE: BrowserContextOptions = {
  viewport: { width: 393, height: 852 },
  locale: 'en-GB',
  timezoneId: 'UTC',
};
const JOURNEY_MS = 300_000;
const DAY_MS = 86_400_000;
const BEFORE_MIDNIGHT_MS = 180_000;

/**
 * Waits until midnight has passed if it is near. "Today" and "This month" must mean the same to the backend's data,
 * which is created at the start, and to the app.
 */
async function keepClearOfMidnight() {
  const left = DAY_MS - (Date.now() % DAY_MS);
  if (left < BEFORE_MIDNIGHT_MS) await pause(left + 1000);
}

/**
 * Makes Playwright's `click` wait for a busy button, as it does for a disabled one. The app ignores presses on both.
 */
function waitForBusyButtons() {
  const rules = new CSSStyleSheet();
  rules.replaceSync(
    '[role=button][aria-busy=true], [role=button][aria-busy=true] * { pointer-events: none !important }',
  );
  document.adoptedStyleSheets.push(rules);
}

/** Waits until the page is idle. A screen sends its requests and adds its listeners only after its first render. */
const idle = (page: Page) =>
  page.evaluate(() => new Promise((done) => requestIdleCallback(done, { timeout: 1000 })));

function watchRequests(page: Page) {
  const underWay = new Set<Request>();
  page.on('request', (request) => request.resourceType() === 'xhr' && underWay.add(request));
  // Requests that a reload has cut off may never report that they have ended.
  page.on('domcontentloaded', () => underWay.clear());
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));
  const addresses = () => [...underWay].map((request) => request.url());
  // Looks again after a pause, because a response may lead to the next request.
  return () => eventually(async () => [addresses(), await idle(page).then(addresses)].flat()).toEqual([]);
}

/**
 * Makes the page as slow as on an old phone with a bad connection. Each response comes 0.3 to 4 seconds late, so that
 * responses overtake each other. `seed`, the operation and the number of its request decide how late.
 */
async function slowDown(page: Page, backend: Script, seed: string) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const play = backend.play.bind(backend);
  backend.play = (name, ...call) => {
    const request = [seed, name, backend.requests(name).length].join();
    const share = createHash('sha1').update(request).digest().readUInt32BE() / 2 ** 32;
    return play(name, ...call).finally(() => pause(300 + 3700 * share, undefined, { ref: false }));
  };
}

let browser: Browser;

beforeAll(async () => {
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: [
      '--disable-gpu',
      '--disable-background-networking',
      '--disable-component-update',
      // Otherwise a provider's page gets a process of its own, and playwright-core 1.66 sometimes loses its frame.
      '--disable-site-isolation-trials',
    ],
  });
}, JOURNEY_MS);

beforeEach(keepClearOfMidnight, JOURNEY_MS);

afterAll(() => browser?.close(), JOURNEY_MS);

/**
 * Defines a test that walks through the app in a window of a phone's size, with a backend of its own. An uncaught
 * error in the page fails the test.
 */
export function journey(
  what: string,
  { as, settings, given, context: ways, limitMs = JOURNEY_MS }: JourneyOptions,
  walk: (journey: Journey) => Promise<void>,
) {
  test(
    what,
    async () => {
      const preview: Preview = await startPreview({
        app: { folder: join(__dirname, '../.cache/preview') },
        settings,
      });
      const { world, backend, address } = preview;
      // What the backend does later happens only at `world.passTime()`, however slow the machine is.
      world.stopTime();
      const context = await browser.newContext({ ...PHONE, ...ways });
      context.setDefaultTimeout(STEP_MS);
      const faults: string[] = [];
      try {
        given?.(world, backend);
        await context.addInitScript(waitForBusyButtons);
        const page = await context.newPage();
        page.on('pageerror', (error) => faults.push(error.stack ?? String(error)));
        const answered = watchRequests(page);
        if (SLOW_PHONE) await slowDown(page, backend, SLOW_PHONE + what);
        await (as ? startSignedIn(page, world.person(as)) : page.goto(address));
        await walk({
          page,
          world,
          backend,
          address,
          answered,
          open: (...destination) => openRoute(page, ...destination),
          device: async (act, value) => {
            await idle(page);
            return page.evaluate<never>(`(${act})(globalThis.device, ${JSON.stringify(value)})`);
          },
        });
        expect(faults).toEqual([]);
      } finally {
        await context.close();
        await preview.close();
      }
    },
    SLOW_PHONE ? 5 * limitMs : limitMs,
  );
}
