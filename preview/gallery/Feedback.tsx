import { type ReactNode, useState } from 'react';
import { showToastMessage, type ToastType } from '@/core/notices/showToastMessage';
import { Box } from '@/ui/kit/Box';
import { ErrorBoundary } from '@/ui/kit/ErrorBoundary';
import { FetchingOverlay } from '@/ui/kit/FetchingOverlay';
import { HiddenButton } from '@/ui/kit/HiddenButton';
import { LoadingFailed } from '@/ui/kit/LoadingFailed';
import { LoadingOverlay } from '@/ui/kit/LoadingOverlay';
import { SkeletonLoader } from '@/ui/kit/SkeletonLoader';
import { Text } from '@/ui/kit/Text';
import { styles, Toast } from '@/ui/kit/Toast';
import { Action } from './Action';

const kinds: ToastType[] = ['success', 'error', 'info'];

const CONTINUE = 'Continue';

const Frame = ({ children }: { children: ReactNode }) => (
  <Box height={120} justifyContent="center" backgroundColor="card">
    <Text textAlign="center">Under the overlay</Text>
    {children}
  </Box>
);

const Broken = () => {
  throw new Error('This part of the gallery cannot be drawn.');
};

export function Feedback() {
  const [hidden, setHidden] = useState(false);
  const [broken, setBroken] = useState(false);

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
      <LoadingFailed onRetry={() => {}} />
      <Action label="Hide or show the button" onPress={() => setHidden(!hidden)} />
      <Box height={100} marginHorizontal="-s16" overflow="hidden">
        <HiddenButton hidden={hidden}>{CONTINUE}</HiddenButton>
      </Box>
      <Action label="Break what is drawn below" onPress={() => setBroken(true)} />
      <Box height={260}>
        <ErrorBoundary>{broken ? <Broken /> : <Text>Not broken yet</Text>}</ErrorBoundary>
      </Box>
    </>
  );
}
