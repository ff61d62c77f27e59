import axios from 'axios';
import { env } from '@/core/env';
import { appVersion } from '@/platform/app-version';
import { withTimeout } from '@/platform/withTimeout';
import type { RequiredPackage } from './useUpdateStore';

/** How long the update service may take to answer. */
export const UPDATE_CHECK_TIMEOUT_MS = 10_000;

const THIS_DEVICE = ['localhost', '127.0.0.1', '[::1]'];

/**
 * Whether a download from the address can be neither read nor changed on its way: it uses HTTPS or comes from the
 * device itself.
 */
export function isSafeSource(address: string): boolean {
  try {
    const { protocol, hostname } = new URL(address);
    return protocol === 'https:' || (protocol === 'http:' && THIS_DEVICE.includes(hostname));
  } catch {
    return false;
  }
}

/** "1.9.9" is lower than "1.10". A missing part counts as 0, and a part that is not a number is ignored. */
export function isVersionLower(version: string, bound: string): boolean {
  const parts = version.split('.').map(Number);
  const bounds = bound.split('.').map(Number);
  for (let index = 0; index < Math.max(parts.length, bounds.length); index += 1) {
    const { [index]: part = 0 } = parts;
    const { [index]: limit = 0 } = bounds;
    if (part < limit) return true;
    if (part > limit) return false;
  }
  return false;
}

/** The content of the file at `UPDATE_MANIFEST_URL`. */
interface VersionManifest {
  /** The lowest version that may still be used. */
  minVersion?: unknown;
  downloadUrl?: unknown;
  checksum?: unknown;
  releaseNotes?: unknown;
}

const textOrNull = (value: unknown) => (value ? String(value) : null);

/** Returns the package that must be installed before the app can be used, or `null` if there is none. */
export async function checkBinaryUpdate(): Promise<RequiredPackage | null> {
  if (!isSafeSource(env.UPDATE_MANIFEST_URL)) return null;
  // The `timeout` of axios would not do: on Android it does not end the search for the address of the host, which takes
  // up to a minute on a Wi-Fi without internet.
  const { data } = await withTimeout(
    UPDATE_CHECK_TIMEOUT_MS,
    axios.get<VersionManifest | null>(env.UPDATE_MANIFEST_URL, { headers: { 'Cache-Control': 'no-cache' } }),
  );
  const { minVersion, downloadUrl, checksum, releaseNotes } = data ?? {};
  if (!isVersionLower(appVersion.name, textOrNull(minVersion) ?? '')) return null;
  return {
    downloadUrl: textOrNull(downloadUrl),
    checksum: textOrNull(checksum),
    releaseNotes: textOrNull(releaseNotes),
  };
}
