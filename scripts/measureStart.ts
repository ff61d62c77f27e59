// Opens the app and the empty screen in turns, so that other load on the machine affects both.
import { cpSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { startPreview } from '../preview/server';

const RUNS = 15;
const MOST = 1.5;

/** Runs in the page. `drawn` resolves with the time of the first frame that shows the word. */
const WATCH = `globalThis.drawn = new Promise((resolve) => {
  const watcher = new MutationObserver(() => {
    if (!document.getElementById('root')?.textContent.includes('Login')) return;
    watcher.disconnect();
    requestAnimationFrame(() => resolve(performance.now()));
  });
  watcher.observe(document, { childList: true, subtree: true });
})`;

/**
 * Whether a module is the app's own. `src/platform` does not count, because both pages start with the virtual phone.
 */
const isOurs = (source: string) => /^\/src\/(?!platform)/.test(source);

/** Copies the built preview without the app's own modules and returns the folder of the copy. */
function withoutTheApp(folder: string): string {
  const copy = `${folder}-empty`;
  rmSync(copy, { recursive: true, force: true });
  cpSync(folder, copy, { recursive: true });
  const scripts = readdirSync(copy, { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.js'),
  );
  let removed = 0;
  for (const file of scripts.map((script) => join(copy, script))) {
    const map = new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')));
    let line = 0;
    const modules = readFileSync(file, 'utf8')
      .split(/^(?=__[dr]\()/m)
      .filter((module) => {
        const origin = map.findEntry(line, module.indexOf('\n') >> 1);
        const isMapped = 'originalSource' in origin && origin.generatedLine === line;
        line += module.split('\n').length - 1;
        const goes = isMapped && isOurs(origin.originalSource ?? '');
        if (goes) removed += 1;
        return !goes;
      });
    writeFileSync(file, modules.join(''));
  }
  if (removed === 0) throw new Error('The source maps name no module of the app.');
  return copy;
}

/** Measures a first start: the storage and the cache are empty. */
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
  runs.map((run) => run[what]).sort((a, b) => a - b)[runs.length >> 1] ?? Number.NaN;

async function main(folder = '') {
  const { address, close } = await startPreview({ app: { folder } });
  const empty = await startPreview({ app: { folder: withoutTheApp(folder) } });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: ['--disable-gpu', '--disable-background-networking', '--disable-component-update'],
  });
  const ofApp: Run[] = [];
  const ofEmpty: Run[] = [];
  // The first turn only warms up the browser.
  for (let turn = 0; turn <= RUNS; turn += 1) {
    const runs = [await start(browser, address), await start(browser, `${empty.address}/empty`)] as const;
    if (turn === 0) continue;
    ofApp.push(runs[0]);
    ofEmpty.push(runs[1]);
  }
  await Promise.all([browser.close(), close(), empty.close()]);

  const compare = (title: string, what: keyof Run) => {
    const [ours, least] = [median(ofApp, what), median(ofEmpty, what)];
    const times = ours / least;
    console.log(
      `${title}: welcome screen ${ours.toFixed(0)} ms, empty screen ${least.toFixed(0)} ms, ${times.toFixed(2)} times`,
    );
    return times;
  };
  const times = compare('First render', 'drawn');
  compare('Script time', 'script');
  console.log(
    `These are medians of ${RUNS} runs. The first render may take ${MOST} times as long as that of the empty screen.`,
  );
  process.exitCode = times <= MOST ? 0 : 1;
}

main(process.argv[2]);
