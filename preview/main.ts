import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { noSettings } from '../scripts/ready.mjs';
import { startPreview } from './server';

const PORT = Number(process.env.PORT ?? 8080);
const LIVE_PORT = PORT + 1;

const names = [...readFileSync(join(__dirname, '../.env.example'), 'utf8').matchAll(/^([A-Z0-9_]+)=/gm)].map(
  ([, name = '']) => name,
);
// A setting that is not set at all keeps the preview's default. An empty setting overrides the default.
const settings = Object.fromEntries(
  names.filter((name) => process.env[name] !== undefined).map((name) => [name, process.env[name]]),
);

async function main([target = '']: string[]) {
  const live = target === '--live';
  const { address, world } = await startPreview({
    app: live ? { livePort: LIVE_PORT } : { folder: target },
    port: PORT,
    settings,
  });
  world.onMail = ({ to, text }) => console.log(`\nMail to ${to}: ${text}`);
  if (live) {
    const command = [require.resolve('expo/bin/cli'), 'start', '--web', '--port', String(LIVE_PORT)];
    const bundler = spawn(process.execPath, command, {
      stdio: ['ignore', 'inherit', 'inherit'],
      env: { ...process.env, ...noSettings, BROWSER: 'none', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    });
    bundler.on('exit', (code) => process.exit(code ?? 0));
    // The bundler receives Ctrl+C itself, but not a signal that another program sends to this process.
    process.on('exit', () => bundler.kill());
    process.on('SIGTERM', () => process.exit());
  }
  console.log(`\nBrimora runs at ${address} (the kit's gallery at ${address}/gallery)\n\nSign in as`);
  for (const { user, password, situation } of world.people) {
    console.log(`  ${user.email.padEnd(26)} ${password.padEnd(16)} ${situation}`);
  }
}

main(process.argv.slice(2)).catch((error: NodeJS.ErrnoException) => {
  const taken = error.code === 'EADDRINUSE';
  console.error(taken ? `Port ${PORT} is taken: free it, or name another one in PORT.` : error);
  process.exit(1);
});
