import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import type { SheetTextInputComponent } from './types';

// The library types its handle as the gesture kit's field, which is the platform's own in a wrapper.
export const SheetTextInput = BottomSheetTextInput as unknown as SheetTextInputComponent;
