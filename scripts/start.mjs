import { spawn } from 'node:child_process';
import { buildPreview, previewFolder } from './build.mjs';
import { makeReady, root } from './ready.mjs';

const live = process.argv.includes('--live');

await makeReady();
if (!live) buildPreview();
const server = spawn(
  process.execPath,
  ['--import', 'tsx', 'preview/main.ts', live ? '--live' : previewFolder],
  {
    cwd: root,
    stdio: 'inherit',
  },
);
server.on('exit', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
