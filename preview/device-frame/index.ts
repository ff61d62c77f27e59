import { readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import { darkColors, lightColors } from '@/ui/theme/roleColors';
import type { World } from '../backend/world';

const read = (name: string) => readFileSync(join(__dirname, name));
const readFont = (name: string) => readFileSync(require.resolve(`@expo-google-fonts/inter/${name}`));

/** Media query for a window that is wider than a phone. `page.css` repeats the limit. */
export const WIDE = '(width >= 700px)';

/** The theme's colours as CSS variables that follow the browser's colour scheme. */
const colours = Object.entries(darkColors).map(
  ([name, dark]) => `--${name}: light-dark(${lightColors[name as keyof typeof lightColors]}, ${dark});`,
);

/** The files that the page around the phone loads, by path. */
export const deviceFrameFiles = () =>
  new Map([
    ['/device-frame/page.css', read('page.css')],
    ['/device-frame/page.js', read('page.js')],
    ['/device-frame/colours.css', Buffer.from(`:root { ${colours.join('\n')} }`)],
    ['/device-frame/regular.ttf', readFont('400Regular/Inter_400Regular.ttf')],
    ['/device-frame/semiBold.ttf', readFont('600SemiBold/Inter_600SemiBold.ttf')],
  ]);

/**
 * The script with which the app's page has to begin. In a wide window it writes the page around the phone instead of
 * the app, and the frame in that page loads the same address again. `<plaintext>` keeps the browser from parsing what
 * follows, so that the app starts in the frame only. Until a page sets its viewport, a phone's browser reports a wide
 * window.
 */
export function deviceFrameScript() {
  const page = JSON.stringify(`${read('page.html')}<plaintext hidden>`).replaceAll('<', '\\u003c');
  return `<meta name="viewport" content="width=device-width">
    <script>if (matchMedia('${WIDE}').matches) document.write(${page})</script>`;
}

/** Sends the people and all mails, and sends them again when anything in them has changed. */
export function sendEvents({ people, mails }: World, response: ServerResponse) {
  let sent = '';
  const sendNews = () => {
    const shown = people.map(({ user, password, situation }) => ({ email: user.email, password, situation }));
    const data = JSON.stringify({ people: shown, mails });
    if (data !== sent) response.write(`data: ${data}\n\n`);
    sent = data;
  };
  response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
  sendNews();
  const timer = setInterval(sendNews, 300);
  response.on('close', () => clearInterval(timer));
}
