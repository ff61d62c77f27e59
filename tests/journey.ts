import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { type Browser, type BrowserContextOptions, chromium, type Page, type Request } from 'playwright-core';
import type { VirtualDevice } from '@/platform/virtualDevice';
import type { Script } from '../preview/backend/script';
import type { World } from '../preview/backend/world';
import { type Preview, type PreviewOptions, startPreview } from '../preview/server';
import { startSignedIn } from './signIn';
import { type Destination, eventually, openRoute, STEP_MS } from './steps';

interface Journey {
  page: Page;
  /** What the backend knows, to be looked at and changed under way. */
  world: World;
  /** Makes operations fail, wait or answer something given, and knows what they were asked. */
  backend: Script;
  address: string;
  /** Opens a screen by the name of its route. */
  open(...destination: Destination): Promise<void>;
  /** Waits until the app has all its answers. A question that is under way keeps it from asking the same anew. */
  answered(): Promise<void>;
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

const PHONE: BrowserContextOptions = {
  viewport: { width: 393, height: 852 },
  locale: 'en-GB',
  timezoneId: 'UTC',
};
const JOURNEY_MS = 300_000;
const DAY_MS = 86_400_000;
const BEFORE_MIDNIGHT_MS = 180_000;

/** "Today" and "This month" must mean the same to the backend's data and to the app, from the first step on. */
async function keepClearOfMidnight() {
  const left = DAY_MS - (Date.now() % DAY_MS);
  if (left < BEFORE_MIDNIGHT_MS) await pause(left + 1000);
}

/** A busy button takes no press, so a click waits for it as for a disabled one. */
function waitForBusyButtons() {
  const rules = new CSSStyleSheet();
  rules.replaceSync(
    '[role=button][aria-busy=true], [role=button][aria-busy=true] * { pointer-events: none !important }',
  );
  document.adoptedStyleSheets.push(rules);
}

/** The page has done what it had to do. A screen is drawn a moment before it asks and listens. */
const idle = (page: Page) =>
  page.evaluate(() => new Promise((done) => requestIdleCallback(done, { timeout: 1000 })));

function watchRequests(page: Page) {
  const underWay = new Set<Request>();
  page.on('request', (request) => request.resourceType() === 'xhr' && underWay.add(request));
  // Those that a restart has cut off may never be heard of again.
  page.on('domcontentloaded', () => underWay.clear());
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));
  const addresses = () => [...underWay].map((request) => request.url());
  // An answer may lead to the next question.
  return () => eventually(async () => [addresses(), await idle(page).then(addresses)].flat()).toEqual([]);
}

let browser: Browser;

beforeAll(async () => {
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
    args: [
      '--disable-gpu',
      '--disable-background-networking',
      '--disable-component-update',
      // A provider's page would get a process of its own, and such a frame is now and then lost to the journey.
      '--disable-site-isolation-trials',
    ],
  });
}, JOURNEY_MS);

beforeEach(keepClearOfMidnight, JOURNEY_MS);

afterAll(() => browser?.close(), JOURNEY_MS);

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
        await context.addInitScript(waitForBusyButtons);
        const page = await context.newPage();
        page.on('pageerror', (error) => faults.push(error.stack ?? String(error)));
        const answered = watchRequests(page);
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
    limitMs,
  );
}
