import { extendDevice } from '../virtualDevice';
import type { AppPackage } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The contents of the packages that were passed to the system's installer, the newest last. */
    readonly installed: string[];
  }
}

const installed: string[] = [];
extendDevice({ installed });

const packages = new Map<string, Blob>();

async function packageAt(uri: string) {
  const file = packages.get(uri);
  if (!file) throw new Error('There is no such package');
  return file;
}

export const appPackage: AppPackage = {
  download: async (url, onProgress) => {
    const response = await fetch(url);
    if (!response.ok || !response.body) throw new Error(`Status ${response.status}`);
    const length = Number(response.headers.get('content-length'));
    const parts: Uint8Array<ArrayBuffer>[] = [];
    let size = 0;
    for (const reader = response.body.getReader(); ; ) {
      const { done, value } = await reader.read();
      if (done) break;
      parts.push(value);
      size += value.length;
      onProgress(length > 0 ? size / length : 0);
    }
    packages.set(url, new Blob(parts));
    return url;
  },
  checksum: async (uri) => {
    const digest = await crypto.subtle.digest('SHA-256', await (await packageAt(uri)).arrayBuffer());
    return [...new Uint8Array(digest)].map((byte) => byte.toString(16).padStart(2, '0')).join('');
  },
  install: async (uri) => {
    installed.push(await (await packageAt(uri)).text());
  },
};
