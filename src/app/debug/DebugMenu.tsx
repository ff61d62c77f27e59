import { useState } from 'react';
import { DebugMenuModal } from './DebugMenuModal';
import { EnvSelectionModal } from './EnvSelectionModal';
import { FloatingButton } from './FloatingButton';

export function DebugMenu() {
  const [shown, setShown] = useState<'menu' | 'backends'>();
  const close = () => setShown(undefined);

  return (
    <>
      <FloatingButton onPress={() => setShown('menu')} />
      <DebugMenuModal
        isVisible={shown === 'menu'}
        onClose={close}
        onPressEnvSelection={() => setShown('backends')}
      />
      <EnvSelectionModal isVisible={shown === 'backends'} onClose={close} />
    </>
  );
}
