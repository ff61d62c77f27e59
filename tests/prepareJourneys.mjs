import { buildPreview } from '../scripts/build.mjs';
import { findChromium } from '../scripts/ready.mjs';

/** Builds the preview if the sources have changed, and finds the browser in which the journeys run. */
export default () => {
  const { SLOW_PHONE } = process.env;
  if (SLOW_PHONE) console.log(`SLOW_PHONE=${SLOW_PHONE} repeats the delays of this run.`);
  buildPreview();
  process.env.CHROMIUM = findChromium();
};
