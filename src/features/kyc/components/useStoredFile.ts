import { useQuery } from '@tanstack/react-query';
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
  const { getImageBlob } = useGetImage();
  const { data, isLoading } = useQuery({
    queryKey: ['storedFile', path],
    enabled: !!path,
    gcTime: 0,
    queryFn: async () => {
      const { image, imageFileSize: size } = await getImageBlob(`${API_URL}${path}`);
      return image && size > PLACEHOLDER_BYTES ? storedFile(image, size) : null;
    },
  });
  // While it has not come, it is on record all the same, and the form works without the picture.
  return { ...data, loading: isLoading };
}
