import { spawnSync } from 'node:child_process';
import { buildPreview, previewFolder } from './build.mjs';
import { findChromium, makeReady, quiet, root } from './ready.mjs';

await makeReady();
const CHROMIUM = findChromium();
buildPreview();
const { status } = spawnSync(
  process.execPath,
  ['--import', 'tsx', 'scripts/measureStart.ts', previewFolder],
  {
    cwd: root,
    env: { ...quiet, CHROMIUM },
    stdio: 'inherit',
  },
);
process.exit(status ?? 1);
