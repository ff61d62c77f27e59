import { useRef } from 'react';
import { useDiscardOnLeave } from '@/core/hooks';
import { logError } from '@/core/utils';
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

interface FilePickerProps {
  value: FileToUpload[];
  onChange: (files: FileToUpload[]) => void;
}

/** Every pick creates a copy with a new URI, so files are compared by their name, size and content. */
const isSameFile = async (one: FileToUpload, other: FileToUpload) =>
  one.name === other.name && one.size === other.size && (await files.isCopy(one.uri, other.uri));

function useFilePickers(value: FileToUpload[], onChange: FilePickerProps['onChange']) {
  const keep = useDiscardOnLeave();
  // A ref, because the list may change while a picker is open or a file is being copied.
  const latest = useRef(value);
  latest.current = value;

  const add = (pick: () => Promise<FileToUpload | null>) => async () => {
    try {
      const file = keep(await pick());
      if (!file) return;
      const isKnown = await Promise.all(latest.current.map((other) => isSameFile(file, other)));
      if (!isKnown.includes(true)) onChange([...latest.current, file]);
    } catch (errorObject) {
      if (!isCameraRefused(errorObject)) logError({ namespace: 'useFilePickers', errorObject });
    }
  };
  return {
    onOpenCamera: add(() => pickers.camera()),
    onPickImage: add(() => pickers.photo()),
    onPickFile: add(() => pickers.document(TICKET_DOCUMENT_TYPES)),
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

export function TicketFilePicker({ value, onChange }: FilePickerProps) {
  const { t } = useTranslation('tickets');
  const open = useFilePickers(value, onChange);
  return (
    <Box gap="s8">
      <Tiles onPress={(picker) => open[picker]()} />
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

export function CommentFilePicker({ value, onChange }: FilePickerProps) {
  const open = useFilePickers(value, onChange);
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
