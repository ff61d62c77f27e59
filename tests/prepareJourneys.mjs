import { buildPreview } from '../scripts/build.mjs';
import { findChromium } from '../scripts/ready.mjs';

/** Builds the preview if the sources have changed, and finds the browser in which the journeys run. */
export default () => {
  buildPreview();
  process.env.CHROMIUM = findChromium();
};
