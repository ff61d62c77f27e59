import { useQuery } from '@tanstack/react-query';
import { useGetImage } from '@/core/http/useGetImage';
import { API_URL, detectMimeType } from '@/core/utils';

/** The backend sends a placeholder of a few bytes for a file that it does not have. */
const PLACEHOLDER_BYTES = 1000;

interface StoredFile {
  uri: string;
  size: number;
  isPdf: boolean;
}

/** The MIME type from the backend is unreliable for documents, so the type is detected from the first bytes. */
function storedFile(dataUrl: string, size: number): StoredFile {
  const type = detectMimeType(dataUrl);
  const uri = type ? `data:${type};base64${dataUrl.slice(dataUrl.indexOf(','))}` : dataUrl;
  return { uri, size, isPdf: type === 'application/pdf' };
}

/**
 * Loads a file that the user uploaded earlier. The file is only kept in memory, and only as long as it is displayed.
 */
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
  // The form also works without `data`, because the backend has the file even if it could not be loaded.
  return { ...data, loading: isLoading };
}
