import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useState } from 'react';
import { useStatusBar } from '@/core/hooks/useStatusBar';
import type { BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { Sheet } from '@/ui/kit/BottomSheetCustom/Sheet';
import { RV, useTheme } from '@/ui/theme';
import { FullScreenBottomSheetBackground } from './FullScreenBottomSheetBackground';
import { FullScreenBottomSheetHandle } from './FullScreenBottomSheetHandle';

interface FullScreenBottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  title?: string;
  children?: ReactNode;
}

const HEIGHTS = ['70%', '100%'];

/** A sheet for long content. Dragged to the top, it looks like a screen with a back button. */
export function FullScreenBottomSheet({ ref, title, children }: FullScreenBottomSheetProps) {
  const [isFull, setIsFull] = useState(false);
  return (
    <Sheet
      ref={ref}
      enableDynamicSizing={false}
      snapPoints={HEIGHTS}
      topInset={0}
      renderHandle={(handle, close) => (
        <FullScreenBottomSheetHandle
          {...handle}
          title={title}
          isFull={isFull}
          onFullChange={setIsFull}
          onBackButtonPress={close}
        />
      )}
      backgroundComponent={FullScreenBottomSheetBackground}
    >
      <BottomSheetScrollView contentContainerStyle={{ paddingHorizontal: RV(16), paddingBottom: RV(16) }}>
        <SheetStatusBar isFull={isFull} />
        {children}
      </BottomSheetScrollView>
    </Sheet>
  );
}

/** Matches the status bar to what lies behind it while the sheet is open. */
function SheetStatusBar({ isFull }: { isFull: boolean }) {
  const { colors } = useTheme();
  useStatusBar({ background: isFull ? colors.mainBackground : colors.bottomSheetBackgroundColor });
  return null;
}
