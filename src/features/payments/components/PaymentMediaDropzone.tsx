import { useAction } from '@/core/hooks';
import { type Photo, pickPhoto } from '@/core/utils';
import { Box, ErrorText, MediaDropzone, UploadedImage } from '@/ui/kit';

interface PaymentMediaDropzoneProps {
  label: string;
  title: string;
  placeholder?: string;
  error?: string;
  image?: Photo;
  onChangeImage: (image: Photo) => void;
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
  const take = useAction({
    name: 'PaymentMediaDropzone',
    perComponent: true,
    takesItsTime: true,
    perform: () => pickPhoto(),
    onSuccess: (photo) => (photo ? onChangeImage(photo) : onBlur?.()),
  });
  return (
    <Box>
      <MediaDropzone {...texts} invalid={!!error} onOpenImagePicker={take.run} />
      <UploadedImage
        uri={image?.uri}
        fileName={image?.file.fileName}
        size={image?.size}
        loading={take.isBusy}
      />
      <ErrorText message={error} />
    </Box>
  );
}
