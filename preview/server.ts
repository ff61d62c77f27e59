import { readdirSync, readFileSync } from 'node:fs';
import { createServer, request as httpRequest, type IncomingMessage, type ServerResponse } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { extname, join, relative } from 'node:path';
import { AREAS } from './backend/areas';
import { createBackend } from './backend/backend';
import { MAINTENANCE_PAGE, type Script } from './backend/script';
import type { World } from './backend/world';
import { deviceFrameFiles, deviceFrameScript, sendEvents, WIDE } from './device-frame';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

export interface PreviewOptions {
  /** The folder of the built app, or the port of a bundler with live reload. */
  app: { folder: string } | { livePort: number };
  port?: number;
  /** The app's settings, as in `.env.example`. */
  settings?: Record<string, string | undefined>;
}

export interface Preview {
  address: string;
  world: World;
  backend: Script;
  /** The settings that the app receives, including the preview's defaults. */
  settings: Record<string, string | undefined>;
  close(): Promise<void>;
}

/**
 * The files of the built app by path. They are held in memory, so that a new build does not affect a running preview.
 */
function filesOf(folder: string) {
  return new Map<string, Buffer>(
    readdirSync(folder, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile() && !entry.name.endsWith('.map'))
      .map((entry) => join(entry.parentPath, entry.name))
      .map((file) => [`/${relative(folder, file)}`, readFileSync(file)] as const),
  );
}

async function read(request: IncomingMessage) {
  let text = '';
  for await (const data of request.setEncoding('utf8')) text += data;
  return text;
}

/**
 * Closes the connection in the middle of the response. A browser silently repeats a request that got no response at
 * all.
 */
function breakOff(response: ServerResponse) {
  response.writeHead(200, { 'content-length': 2, 'cache-control': 'no-store' });
  response.write('{', () => response.destroy());
}

/** Whether a browser opens a page. The app's maintenance check requests the same address, but with other headers. */
const opensPage = (request: IncomingMessage) =>
  request.headers['sec-fetch-dest'] === 'document' || request.headers['sec-fetch-mode'] === 'navigate';

/** Serves the app and its backend on one address. */
export async function startPreview({ app, port = 0, settings = {} }: PreviewOptions): Promise<Preview> {
  const backend = createBackend(AREAS);
  const { world } = backend;

  const allSettings = () => ({ API_URL: world.address, ...backend.settings(), ...settings });
  /** Adds the page around the phone, the settings and the preview's own styles to the app's page. */
  const completed = (page: string, path = '/') => {
    const given = JSON.stringify(allSettings()).replaceAll('<', '\\u003c');
    // As on the phone, a field of several lines grows with its text, and scroll bars take no room.
    const style = `<style>
      textarea:not([rows]) { field-sizing: content }
      @media not ${WIDE} { * { scrollbar-width: none } }
    </style>`;
    const frame = /^\/(gallery|empty)\b/.test(path) ? '' : deviceFrameScript();
    return page.replace(
      '<head>',
      () => `<head>${frame}<script>globalThis.settings=${given}</script>${style}`,
    );
  };

  const files = new Map([...deviceFrameFiles(), ...('folder' in app ? filesOf(app.folder) : [])]);
  const sendFile = (path: string, response: ServerResponse) => {
    const file = files.get(path);
    if (file && path !== '/index.html') {
      const lasting = path.startsWith('/_expo/') || path.startsWith('/assets/');
      response.writeHead(200, {
        'content-type': TYPES[extname(path)] ?? 'application/octet-stream',
        'cache-control': lasting ? 'public, max-age=31536000, immutable' : 'no-cache',
      });
      response.end(file);
    } else if (extname(path) && path !== '/index.html') {
      response.writeHead(404).end();
    } else {
      response.writeHead(200, { 'content-type': TYPES['.html'], 'cache-control': 'no-cache' });
      response.end(completed(String(files.get('/index.html')), path));
    }
  };

  /** Forwards a request to the live bundler. If the response is the app's page, it is completed first. */
  const forward = (request: IncomingMessage, response: ServerResponse, livePort: number) => {
    const headers = { ...request.headers, 'accept-encoding': 'identity' };
    const onward = httpRequest(
      { port: livePort, path: request.url, method: request.method, headers },
      async (given) => {
        if (!given.headers['content-type']?.startsWith('text/html')) {
          response.writeHead(given.statusCode ?? 502, given.headers);
          given.pipe(response);
          return;
        }
        response.writeHead(given.statusCode ?? 200, { 'content-type': TYPES['.html'] });
        response.end(completed(await read(given), request.url));
      },
    );
    // The browser tries again by itself.
    onward.on('error', () =>
      response.writeHead(502, { refresh: '1' }).end('The bundler does not answer yet.'),
    );
    request.pipe(onward);
  };

  const handle = async (request: IncomingMessage, response: ServerResponse) => {
    const url = new URL(request.url ?? '/', 'http://preview');
    if (backend.takes(url.pathname)) {
      const text = await read(request);
      const type = request.headers['content-type'] ?? '';
      const form = new URLSearchParams(type.includes('x-www-form-urlencoded') ? text : '');
      const answer = await backend.answer({
        method: request.method ?? 'GET',
        path: url.pathname,
        params: Object.fromEntries([...url.searchParams, ...form]),
        headers: request.headers,
        body: text && type.includes('json') ? JSON.parse(text) : undefined,
      });
      if (!answer) return breakOff(response);
      const headers = { 'cache-control': 'no-store', 'content-type': answer.type, ...answer.headers };
      response.writeHead(answer.status ?? 200, headers).end(answer.data);
    } else if (url.pathname === '/' && world.maintenance && !opensPage(request)) {
      response.writeHead(200, { 'content-type': TYPES['.html'] }).end(MAINTENANCE_PAGE);
    } else if (url.pathname === '/device-frame/events') sendEvents(world, response);
    else if ('livePort' in app && !files.has(url.pathname)) forward(request, response, app.livePort);
    else sendFile(decodeURIComponent(url.pathname), response);
  };
  const server = createServer((request, response) => {
    handle(request, response).catch((error) => {
      console.error(error);
      response.writeHead(400).end(String(error));
    });
  });

  if ('livePort' in app) {
    server.on('upgrade', (request, socket, head) => {
      const onward = connect(app.livePort, 'localhost', () => {
        const headers = request.rawHeaders.flatMap((name, at, all) =>
          at % 2 === 0 ? [`${name}: ${all[at + 1]}`] : [],
        );
        onward.write([`GET ${request.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
        onward.write(head);
        onward.pipe(socket).pipe(onward);
      });
      for (const end of [onward, socket]) end.on('error', () => [onward, socket].map((one) => one.destroy()));
    });
  }

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  world.address = `http://localhost:${(server.address() as AddressInfo).port}`;
  return {
    address: world.address,
    world,
    backend: backend.script,
    settings: allSettings(),
    close: () =>
      new Promise((resolve) => {
        world.stopTime();
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
