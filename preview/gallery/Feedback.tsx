import { BottomSheetScrollView, BottomSheetView } from '@gorhom/bottom-sheet';
import { type ReactNode, useRef, useState } from 'react';
import { showToastMessage, type ToastType } from '@/core/notices/showToastMessage';
import {
  BottomSheetCustom,
  BottomSheetCustomHeaderAsHandle,
  type BottomSheetRef,
} from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { FetchingOverlay } from '@/ui/kit/FetchingOverlay';
import { HiddenButton } from '@/ui/kit/HiddenButton';
import { LoadingOverlay } from '@/ui/kit/LoadingOverlay';
import { SkeletonLoader } from '@/ui/kit/SkeletonLoader';
import { Text } from '@/ui/kit/Text';
import { styles, Toast } from '@/ui/kit/Toast';

const paragraphs = Array.from({ length: 30 }, (_, place) => `Paragraph ${place + 1}`);

const kinds: ToastType[] = ['success', 'error', 'info'];

const Action = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button variant="greyButton" size="ml" onPress={onPress}>
    {label}
  </Button>
);

const Frame = ({ children }: { children: ReactNode }) => (
  <Box height={120} justifyContent="center" backgroundColor="card">
    <Text textAlign="center">Under the overlay</Text>
    {children}
  </Box>
);

export function Feedback() {
  const sheet = useRef<BottomSheetRef>(null);
  const handleSheet = useRef<BottomSheetRef>(null);
  const longSheet = useRef<BottomSheetRef>(null);
  const [hidden, setHidden] = useState(false);

  return (
    <>
      {kinds.map((type) => (
        <Action
          key={type}
          label={`Toast: ${type}`}
          onPress={() =>
            showToastMessage({ type, title: 'Money is on its way', subtitle: 'It takes a day.' })
          }
        />
      ))}
      <Toast
        icon="ExclamationCircleInfo"
        containerStyle={styles.infoToast}
        text1="A notice"
        text2="With a button"
        props={{ buttonText: 'Open' }}
        hide={() => {}}
      />
      <Action label="Sheet" onPress={() => sheet.current?.present()} />
      <Action label="Sheet with its title in the handle" onPress={() => handleSheet.current?.present()} />
      <Action label="Long sheet" onPress={() => longSheet.current?.present()} />
      <SkeletonLoader>
        <Box gap="s12">
          <Box height={20} width={220} borderRadius={50} backgroundColor="card" />
          <Box height={20} width={140} borderRadius={50} backgroundColor="card" />
        </Box>
      </SkeletonLoader>
      <Frame>
        <LoadingOverlay isVisible />
      </Frame>
      <Frame>
        <FetchingOverlay isVisible />
      </Frame>
      <Action label="Hide or show the button" onPress={() => setHidden(!hidden)} />
      <Box height={100} marginHorizontal="-s16" overflow="hidden">
        <HiddenButton hidden={hidden}>{hidden ? '' : 'Continue'}</HiddenButton>
      </Box>

      <BottomSheetCustom ref={sheet} header="Disconnect">
        <BottomSheetView>
          <Box padding="s16" gap="s16">
            <Text textAlign="center">Do you want to stop copying this strategy?</Text>
            <Action label="Done" onPress={() => sheet.current?.dismiss()} />
          </Box>
        </BottomSheetView>
      </BottomSheetCustom>
      <BottomSheetCustom ref={longSheet} header="Terms" maxDynamicContentSize={500}>
        <BottomSheetScrollView>
          {paragraphs.map((paragraph) => (
            <Text key={paragraph} padding="s16">
              {paragraph}
            </Text>
          ))}
        </BottomSheetScrollView>
      </BottomSheetCustom>
      <BottomSheetCustomHeaderAsHandle
        ref={handleSheet}
        header="Leverage"
        snapPoints={['50%']}
        enableDynamicSizing={false}
      >
        <BottomSheetView>
          <Box padding="s16">
            <Text>Half of the screen.</Text>
          </Box>
        </BottomSheetView>
      </BottomSheetCustomHeaderAsHandle>
    </>
  );
}
