// Opens the app and the empty screen in turns, so that whatever else the machine does weighs on both.
import { type Browser, chromium } from 'playwright-core';
import { startPreview } from '../preview/server';

const RUNS = 15;
const MOST = 1.5;

/** Runs in the page: settles with the first frame that shows the word. */
const WATCH = `globalThis.drawn = new Promise((resolve) => {
  const watcher = new MutationObserver(() => {
    if (!document.getElementById('root')?.textContent.includes('Login')) return;
    watcher.disconnect();
    requestAnimationFrame(() => resolve(performance.now()));
  });
  watcher.observe(document, { childList: true, subtree: true });
})`;

/** A first start: nothing is stored and nothing cached. */
async function start(browser: Browser, address: string) {
  const page = await browser.newPage({ viewport: { width: 393, height: 852 } });
  const tools = await page.context().newCDPSession(page);
  await tools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.addInitScript(WATCH);
  await page.goto(address, { waitUntil: 'commit' });
  const drawn = await page.evaluate<number>('globalThis.drawn');
  const { metrics } = await tools.send('Performance.getMetrics');
  await page.close();
  return {
    drawn,
    script: 1000 * (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? Number.NaN),
  };
}

type Run = Awaited<ReturnType<typeof start>>;

const median = (runs: Run[], what: keyof Run) =>
  runs.map((run) => run[what]).toSorted((a, b) => a - b)[runs.length >> 1] ?? Number.NaN;

async function main(folder = '') {
  const { address, close } = await startPreview({ app: { folder } });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: ['--disable-gpu', '--disable-background-networking', '--disable-component-update'],
  });
  const ofApp: Run[] = [];
  const ofEmpty: Run[] = [];
  // The first turn warms the browser and is not counted.
  for (let turn = 0; turn <= RUNS; turn += 1) {
    const runs = [await start(browser, address), await start(browser, `${address}/empty`)] as const;
    if (turn === 0) continue;
    ofApp.push(runs[0]);
    ofEmpty.push(runs[1]);
  }
  await Promise.all([browser.close(), close()]);

  const compare = (title: string, what: keyof Run) => {
    const [ours, least] = [median(ofApp, what), median(ofEmpty, what)];
    const times = ours / least;
    console.log(
      `${title}: welcome screen ${ours.toFixed(0)} ms, empty screen ${least.toFixed(0)} ms, ${times.toFixed(2)} times`,
    );
    return times;
  };
  const times = compare('Until it is drawn', 'drawn');
  compare('Script time alone', 'script');
  console.log(`Medians of ${RUNS} runs. Until it is drawn may take ${MOST} times.`);
  process.exitCode = times <= MOST ? 0 : 1;
}

main(process.argv[2]);
