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
  const pick = async () => {
    const photo = await pickPhoto();
    if (photo) onChangeImage(photo);
    else onBlur?.();
  };
  return (
    <Box>
      <MediaDropzone {...texts} invalid={!!error} onOpenImagePicker={pick} />
      {image && <UploadedImage uri={image.uri} fileName={image.file.fileName} size={image.size} />}
      <ErrorText message={error} />
    </Box>
  );
}
