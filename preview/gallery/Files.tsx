import { useRef, useState } from 'react';
import { View } from 'react-native';
import { toFileRef, useDiscardOnLeave } from '@/core/files/pickedFiles';
import { processError } from '@/core/notices/processError';
import { pickers } from '@/platform/pickers';
import { share } from '@/platform/share';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { QrCode } from '@/ui/kit/QrCode';
import { UploadedImage } from '@/ui/kit/UploadedImage';

const LINK = 'https://my.brimora.example/guest/sign-up?ib=K7Q2M9';

/** QR codes, sharing a picture, and choosing a photo. */
export function Files() {
  const code = useRef<View>(null);
  const keep = useDiscardOnLeave();
  const [photo, setPhoto] = useState<{ uri: string; fileName: string; size: number }>();

  const choose = async () => {
    const file = keep(await pickers.photo());
    if (!file) return;
    const { fileName, data } = await toFileRef(file);
    setPhoto({ uri: file.uri, fileName, size: atob(data).length });
  };

  return (
    <Box gap="s16" alignItems="center">
      <QrCode value={LINK} logo={require('@/assets/icon.png')} label="Code with a logo" />
      <View ref={code} collapsable={false}>
        <QrCode value={LINK} moduleSize={3} />
      </View>
      <QrCode value={LINK.repeat(100)} />
      <Button
        variant="primary"
        size="md"
        alignSelf="stretch"
        onPress={() => share.view(code).catch(processError)}
      >
        Share the code
      </Button>
      <Button variant="primary" size="md" alignSelf="stretch" onPress={() => choose().catch(processError)}>
        Choose a photo
      </Button>
      <UploadedImage {...photo} />
    </Box>
  );
}
