import { useRef, useState } from 'react';
import { warn } from '@/core/errors/logError';
import type { TextKey } from '@/i18n';
import { appPackage } from '@/platform/app-package';
import { files } from '@/platform/files';
import { checkBinaryUpdate, isSafeSource } from './checkBinaryUpdate';
import { getDownloadUrl, getUpdateState, useUpdateStore } from './useUpdateStore';

const isGenuine = async (uri: string, checksum: string) => {
  try {
    return (await appPackage.checksum(uri)).toLowerCase() === checksum.toLowerCase();
  } catch (error) {
    warn('The package could not be examined:', error);
    return false;
  }
};

/** Reads the manifest again, because a wrong address or checksum in it may have been corrected. */
async function refreshManifest() {
  try {
    const required = await checkBinaryUpdate();
    if (required?.downloadUrl) useUpdateStore.setState(required);
  } catch (error) {
    warn('The manifest was not read again:', error);
  }
}

/**
 * Downloads the new package, verifies its checksum and starts its installation. `percentage` is `null` while nothing
 * is being downloaded.
 */
export function useInstallUpdate() {
  const [percentage, setPercentage] = useState<number | null>(null);
  const [failure, setFailure] = useState<TextKey | null>(null);
  // A ref, because a second press can come before the next render, and both downloads would write to the same file.
  const isUnderWay = useRef(false);

  const handleUpdate = async () => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setFailure(null);
    setPercentage(0);
    try {
      await refreshManifest();
      const downloadUrl = getDownloadUrl();
      const { checksum } = getUpdateState();
      if (!downloadUrl || !isSafeSource(downloadUrl)) throw new Error('The package has no safe address');
      const uri = await appPackage.download(downloadUrl, (progress) =>
        setPercentage(Math.floor(progress * 100)),
      );
      if (checksum && !(await isGenuine(uri, checksum))) {
        files.remove(uri);
        setFailure('common:updateScreen.checksumFailed');
        return;
      }
      setPercentage(null);
      await appPackage.install(uri);
    } catch (error) {
      warn('The update failed:', error);
      setFailure('common:updateScreen.downloadFailed');
    } finally {
      isUnderWay.current = false;
      setPercentage(null);
    }
  };

  return { percentage, failure, handleUpdate };
}
