import { useAction, useIsMounted } from '@/core/hooks';
import { type Photo, pickPhoto } from '@/core/utils';
import { Box, ErrorText, MediaDropzone, UploadedImage } from '@/ui/kit';

interface PaymentMediaDropzoneProps {
  label: string;
  title: string;
  placeholder?: string;
  error?: string;
  image?: Photo;
  /** Called without a photo while the user replaces it, so that the previous one is not sent meanwhile. */
  onChangeImage: (image?: Photo) => void;
  /** Called when the user closes the picker without choosing a photo. */
  onBlur?: () => void;
}

export function PaymentMediaDropzone({
  error,
  image,
  onChangeImage,
  onBlur,
  ...texts
}: PaymentMediaDropzoneProps) {
  const isMounted = useIsMounted();
  const take = useAction({
    name: 'PaymentMediaDropzone',
    perComponent: true,
    takesItsTime: true,
    perform: () => {
      onChangeImage(undefined);
      return pickPhoto();
    },
    onSuccess: (photo) => {
      // The wizard may be at another payment by now.
      if (!isMounted.current) return;
      onChangeImage(photo ?? image);
      if (!photo) onBlur?.();
    },
  });
  const shownError = take.isBusy ? undefined : error;
  return (
    <Box>
      <MediaDropzone {...texts} invalid={!!shownError} onOpenImagePicker={take.run} />
      <UploadedImage
        uri={image?.uri}
        fileName={image?.file.fileName}
        size={image?.size}
        loading={take.isBusy}
      />
      <ErrorText message={shownError} />
    </Box>
  );
}
