import { useCallback, useRef, useState } from 'react';
import { logError } from '@/core/errors/logError';
import { blobToBase64 } from '@/core/files/fileContent';
import { getFxToken } from '@/core/stores/auth';
import { FX_TOKEN, isBackendAddress } from './apiUrl';
import { fetchFile } from './readApi';

interface Picture {
  /** A data URL. */
  image: string | null;
  /** In bytes. */
  imageFileSize: number;
}

const NO_PICTURE: Picture = { image: null, imageFileSize: 0 };

/** Fetches pictures and documents that only a signed-in user may see. */
export function useGetImage(onSize?: (bytes: number) => void) {
  const [loading, setLoading] = useState(false);
  const [imageSize, setImageSize] = useState(0);
  const latestOnSize = useRef(onSize);
  latestOnSize.current = onSize;

  const getImageBlob = useCallback(async (address?: string | null): Promise<Picture> => {
    const token = getFxToken();
    if (!address || !token) return NO_PICTURE;
    setLoading(true);
    try {
      const headers = isBackendAddress(address) ? { [FX_TOKEN]: token } : {};
      const data = await fetchFile(address, headers).catch((error: unknown) => {
        logError({ namespace: 'useGetImage', errorObject: error });
        throw error;
      });
      const image = await blobToBase64(data);
      setImageSize(data.size);
      latestOnSize.current?.(data.size);
      return {
        // The backend sends PDF documents without their type.
        image: image.replace(/^data:application\/octet-stream/, 'data:application/pdf'),
        imageFileSize: data.size,
      };
    } finally {
      setLoading(false);
    }
  }, []);

  return { loading, imageSize, getImageBlob };
}
