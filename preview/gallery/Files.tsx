import { useRef, useState } from 'react';
import { View } from 'react-native';
import { toFileRef, useDiscardOnLeave } from '@/core/files/pickedFiles';
import { processError } from '@/core/notices/processError';
import { pickers } from '@/platform/pickers';
import { share } from '@/platform/share';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { Picture } from '@/ui/kit/Picture';
import { QrCode } from '@/ui/kit/QrCode';
import { Text } from '@/ui/kit/Text';

const LINK = 'https://my.brimora.example/guest/sign-up?ib=K7Q2M9';

/** Codes, and pictures on their way out of the app and into it. */
export function Files() {
  const code = useRef<View>(null);
  const keep = useDiscardOnLeave();
  const [photo, setPhoto] = useState<{ uri: string; label: string }>();

  const choose = async () => {
    const file = keep(await pickers.photo());
    if (!file) return;
    const { fileName, data } = await toFileRef(file);
    setPhoto({ uri: file.uri, label: `${fileName}, ${atob(data).length} bytes` });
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
      {photo && <Picture source={{ uri: photo.uri }} width={120} height={120} label="The photo" />}
      <Text variant="secondary14-400">{photo?.label}</Text>
    </Box>
  );
}
