import { useRef } from 'react';
import { ActivityIndicator } from 'react-native';
import { useAction, useDiscardOnLeave } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { files } from '@/platform/files';
import { pickers } from '@/platform/pickers';
import { isCameraRefused } from '@/platform/pickers/types';
import {
  BottomSheetCustom,
  type BottomSheetRef,
  Box,
  ButtonIcon,
  Icon,
  Pressable,
  SheetContent,
  Text,
} from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { type FileToUpload, TICKET_DOCUMENT_TYPES } from './attachments';

/** Every pick creates a copy with a new URI, so files are compared by their name, size and content. */
const isSameFile = async (one: FileToUpload, other: FileToUpload) =>
  one.name === other.name && one.size === other.size && (await files.isCopy(one.uri, other.uri));

type Source = () => Promise<FileToUpload | null>;

const camera: Source = () =>
  pickers.camera().catch((error: unknown) => {
    if (isCameraRefused(error)) return null;
    throw error;
  });

/** Pickers that add to the files of a message. The message must not be sent while `isAwaiting`: it would lack a file. */
export function useFilePickers(value: FileToUpload[], onChange: (files: FileToUpload[]) => void) {
  const keep = useDiscardOnLeave();
  // A ref, because the list may change while a picker is open or a file is being copied.
  const latest = useRef(value);
  latest.current = value;

  const add = useAction({
    name: 'useFilePickers',
    perComponent: true,
    takesItsTime: true,
    perform: async (source: Source) => {
      const file = keep(await source());
      if (!file) return null;
      const isKnown = await Promise.all(latest.current.map((other) => isSameFile(file, other)));
      return isKnown.includes(true) ? null : file;
    },
    onSuccess: (file) => file && onChange([...latest.current, file]),
    // A picker that fails is treated like one that was closed.
    onFailure: () => true,
  });
  return {
    isAwaiting: add.isBusy,
    onOpenCamera: () => add.run(camera),
    onPickImage: () => add.run(() => pickers.photo()),
    onPickFile: () => add.run(() => pickers.document(TICKET_DOCUMENT_TYPES)),
  };
}

const TILES = [
  ['camera', 'Camera24', 'onOpenCamera'],
  ['photo', 'Image', 'onPickImage'],
  ['file', 'File', 'onPickFile'],
] as const;

function Tiles({ onPress }: { onPress: (picker: (typeof TILES)[number][2]) => void }) {
  const { t } = useTranslation('tickets');
  return (
    <Box flexDirection="row" gap="s8">
      {TILES.map(([title, icon, picker]) => (
        <Pressable
          key={title}
          flex={1}
          alignItems="center"
          gap="s8"
          paddingVertical="s16"
          borderWidth={1}
          borderStyle="dashed"
          borderColor="borderPrimary"
          borderRadius={12}
          onPress={() => onPress(picker)}
        >
          <Icon name={icon} width={24} height={24} color={COLORS.iconsGrey} />
          <Text variant="secondary14-500" color="mainForeground">
            {t(`pickers.${title}`)}
          </Text>
        </Pressable>
      ))}
    </Box>
  );
}

interface FilePickerProps {
  pickers: ReturnType<typeof useFilePickers>;
}

export function TicketFilePicker({ pickers: open }: FilePickerProps) {
  const { t } = useTranslation('tickets');
  return (
    <Box gap="s8">
      <Tiles onPress={(picker) => open[picker]()} />
      {open.isAwaiting && <ActivityIndicator />}
      <Box>
        <Text variant="secondary13-400" color="grayTitles">
          {t('onlyFollowingFileFormatsAreSupported')}
        </Text>
        <Text variant="secondary13-400" color="grayTitles">
          {t('common:maxFileSize', { size: '20MB' })}
        </Text>
      </Box>
    </Box>
  );
}

const ATTACH = 'Attach to comment';

export function CommentFilePicker({ pickers: open }: FilePickerProps) {
  const sheet = useRef<BottomSheetRef>(null);
  return (
    <>
      <ButtonIcon
        iconName="SkewPaperClip"
        iconColor="icons"
        hitSlop={10}
        accessibilityLabel={ATTACH}
        onPress={() => sheet.current?.present()}
      />
      <BottomSheetCustom ref={sheet} header={ATTACH}>
        <SheetContent>
          <Tiles
            onPress={(picker) => {
              sheet.current?.dismiss();
              open[picker]();
            }}
          />
        </SheetContent>
      </BottomSheetCustom>
    </>
  );
}
