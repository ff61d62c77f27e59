import axios from 'axios';
import { env } from '@/core/env';
import { appVersion } from '@/platform/app-version';
import { isSafeSource } from './isSafeSource';
import { isVersionLower } from './isVersionLower';
import type { RequiredPackage } from './useUpdateStore';

/** What stands at the manifest's address. */
interface VersionManifest {
  /** The lowest version that may still be used. */
  minVersion?: unknown;
  downloadUrl?: unknown;
  checksum?: unknown;
  releaseNotes?: unknown;
}

const textOrNull = (value: unknown) => (value ? String(value) : null);

/** The package that must be installed before the app can be used, if there is one. */
export async function findRequiredPackage(timeout: number): Promise<RequiredPackage | null> {
  if (!isSafeSource(env.UPDATE_MANIFEST_URL)) return null;
  const { data } = await axios.get<VersionManifest | null>(env.UPDATE_MANIFEST_URL, {
    headers: { 'Cache-Control': 'no-cache' },
    timeout,
  });
  const { minVersion, downloadUrl, checksum, releaseNotes } = data ?? {};
  if (!isVersionLower(appVersion.name, textOrNull(minVersion) ?? '')) return null;
  return {
    downloadUrl: textOrNull(downloadUrl),
    checksum: textOrNull(checksum),
    releaseNotes: textOrNull(releaseNotes),
  };
}
