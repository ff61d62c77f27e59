import { type Action, useAction, useIsMounted } from '@/core/hooks';
import { type Photo, pickPhoto } from '@/core/utils';
import { Box, ErrorText, MediaDropzone, UploadedImage } from '@/ui/kit';

interface PhotoField {
  photo?: Photo;
  onChange: (photo?: Photo) => void;
  /** Called when the user closes the picker without choosing a photo. */
  onBlur?: () => void;
}

/**
 * Returns the photo, and the action that replaces it. The previous photo is taken away meanwhile, so that it is not sent,
 * and returns if the user closes the picker.
 */
export function usePhotoField({ photo, onChange, onBlur }: PhotoField) {
  const isMounted = useIsMounted();
  const pick = useAction({
    name: 'PaymentMediaDropzone',
    perComponent: true,
    takesItsTime: true,
    perform: () => {
      onChange(undefined);
      return pickPhoto();
    },
    onSuccess: (picked) => {
      // The wizard may be at another payment by now.
      if (!isMounted.current) return;
      onChange(picked ?? photo);
      if (!picked) onBlur?.();
    },
  });
  return { photo, pick };
}

interface PaymentMediaDropzoneProps {
  field: { photo?: Photo; pick: Action };
  label?: string;
  title: string;
  placeholder?: string;
  error?: string;
}

/** The field for a photo that is sent with a payment. */
export function PaymentMediaDropzone({ field: { photo, pick }, error, ...texts }: PaymentMediaDropzoneProps) {
  const shownError = pick.isBusy ? undefined : error;
  return (
    <Box>
      <MediaDropzone {...texts} invalid={!!shownError} onOpenImagePicker={pick.run} />
      <UploadedImage
        uri={photo?.uri}
        fileName={photo?.file.fileName}
        size={photo?.size}
        loading={pick.isBusy}
      />
      <ErrorText message={shownError} />
    </Box>
  );
}
