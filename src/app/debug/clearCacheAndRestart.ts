import { warn } from '@/core/errors/warn';
import { files } from '@/platform/files';
import { restart } from '@/platform/restart';

/** Scripts that were downloaded for another backend's builds. */
const BUNDLE_ENDINGS = ['.hbc', '.bundle', '.bundle.js', '.jsbundle'];

function clearDownloadedBundles() {
  try {
    files
      .list(files.cachesFolder)
      .filter((uri) => BUNDLE_ENDINGS.some((ending) => uri.endsWith(ending)))
      .forEach(files.remove);
  } catch (error) {
    warn('The cache could not be cleared:', error);
  }
}

export function clearCacheAndRestart(): void {
  clearDownloadedBundles();
  restart.now();
}
