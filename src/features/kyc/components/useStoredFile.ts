import { useEffect, useState } from 'react';
import { useGetImage } from '@/core/http/useGetImage';
import { API_URL, detectMimeType } from '@/core/utils';

/** In place of a file that it does not have, the backend sends a few bytes. */
const PLACEHOLDER_BYTES = 1000;

interface StoredFile {
  uri: string;
  size: number;
  isPdf: boolean;
}

/** The backend's label says little about a document: its first bytes decide how it is shown. */
function storedFile(dataUrl: string, size: number): StoredFile {
  const type = detectMimeType(dataUrl);
  const uri = type ? `data:${type};base64${dataUrl.slice(dataUrl.indexOf(','))}` : dataUrl;
  return { uri, size, isPdf: type === 'application/pdf' };
}

/** A file that the person handed in earlier. It stays in memory, and only as long as it is shown. */
export function useStoredFile(path: string | undefined) {
  const { getImageBlob, loading } = useGetImage();
  const [file, setFile] = useState<StoredFile>();

  useEffect(() => {
    if (!path) return;
    let isWanted = true;
    getImageBlob(`${API_URL}${path}`).then(
      ({ image, imageFileSize: size }) => {
        if (isWanted && image && size > PLACEHOLDER_BYTES) setFile(storedFile(image, size));
      },
      // It is on record, and the form works without the picture.
      () => {},
    );
    return () => {
      isWanted = false;
      setFile(undefined);
    };
  }, [path, getImageBlob]);

  return { ...file, loading: loading && !!path };
}
