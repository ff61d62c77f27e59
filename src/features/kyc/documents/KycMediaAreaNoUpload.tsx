import { api } from '@/api';
import { useAction } from '@/core/hooks';
import { showToastMessage, translate } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { dialogs } from '@/platform/dialogs';
import { pickers } from '@/platform/pickers';
import { isCameraRefused, type PickedFile } from '@/platform/pickers/types';
import { screenReader } from '@/platform/screen-reader';
import { MAX_FILE_SIZE } from '@/ui/constants';
import {
  BottomSheetCustom,
  Box,
  Button,
  MediaDropzone,
  SheetContent,
  Text,
  UploadedImage,
  useSheet,
} from '@/ui/kit';
import { CameraButton } from '../components/CameraButton';
import { useStoredFile } from '../components/useStoredFile';
import type { ProofForm } from './useProofForm';

const PDF = 'application/pdf';

type Source = () => Promise<PickedFile | null>;

const scanner: Source = () =>
  pickers.scan().catch((error: unknown) => {
    if (!isCameraRefused(error)) {
      showToastMessage({ type: 'error', title: translate('kyc:scanErrors.unknownError') });
      throw error;
    }
    dialogs.alert(translate('common:statuses.error'), translate('common:verification_info.cameraPermission'));
    return null;
  });

const gallery: Source = async () => {
  const photo = await pickers.photo();
  if (!photo || (photo.size > 0 && photo.size <= MAX_FILE_SIZE)) return photo;
  pickers.discard(photo);
  showToastMessage({ type: 'error', title: translate('kyc:scanErrors.fileIsTooBig') });
  return null;
};

const FILE_KINDS = [
  ['uploadImage', 'image/*'],
  ['uploadPdf', PDF],
] as const;

interface KycMediaAreaNoUploadProps {
  label: string;
  picked?: PickedFile;
  /** The backend's path of the page, if the page was uploaded earlier. */
  storedPath?: string;
  /** If false, the scanner is the only source. */
  offersUpload: boolean;
  disabled: boolean;
  awaitFile: ProofForm['awaitFile'];
  onPick: (file: PickedFile) => void;
}

/**
 * Lets the user scan one page of a document or select a file, and shows it. The form uploads the page when it is
 * submitted.
 */
export function KycMediaAreaNoUpload({
  label,
  picked,
  storedPath,
  offersUpload,
  disabled,
  awaitFile,
  onPick,
}: KycMediaAreaNoUploadProps) {
  const { t } = useTranslation('kyc');
  const sheet = useSheet();
  const takesPicturesOnly = api.user.kyc.useGetSettingsQuery().data?.processingKind === 'auto';
  const stored = useStoredFile(picked ? undefined : storedPath);
  const shown = picked ? { uri: picked.uri, size: picked.size, isPdf: picked.type === PDF } : stored;

  const take = useAction({
    name: 'KycMediaAreaNoUpload',
    perComponent: true,
    takesItsTime: true,
    perform: (source: Source) => awaitFile(source),
    onSuccess: (file) => {
      if (!file) return;
      sheet.current?.dismiss();
      onPick(file);
    },
    // The scanner shows its own error message. A file picker that fails is treated like one that was closed.
    onFailure: () => true,
  });

  return (
    <Box {...screenReader.frame({ role: 'group', 'aria-label': label })} gap="s10">
      <Text variant="secondary14-400">{label}</Text>
      <CameraButton
        title={t(shown.uri ? 'dropzonePhoto.label2' : 'dropzonePhoto.label')}
        disabled={disabled}
        onPress={() => take.run(scanner)}
      />
      {offersUpload && (
        <MediaDropzone
          title={t('dropzoneInput.title')}
          placeholder={t('dropzoneInput.placeholder')}
          disabled={disabled}
          onOpenImagePicker={() => (takesPicturesOnly ? take.run(gallery) : sheet.current?.present())}
        />
      )}
      <UploadedImage {...shown} loading={take.isBusy || stored.loading} />
      <BottomSheetCustom ref={sheet} header={t('selectUploadOption')}>
        <SheetContent gap="s12">
          {FILE_KINDS.map(([text, type]) => (
            <Button
              key={type}
              variant="outline"
              size="lg"
              loading={take.isBusy}
              onPress={() => take.run(() => pickers.document([type]))}
            >
              {t(text)}
            </Button>
          ))}
        </SheetContent>
      </BottomSheetCustom>
    </Box>
  );
}
