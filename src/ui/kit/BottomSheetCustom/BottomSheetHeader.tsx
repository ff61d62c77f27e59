import { BottomSheetTitle } from './BottomSheetTitle';

interface BottomSheetHeaderProps {
  title: string;
  onClose?: () => void;
}

export function BottomSheetHeader({ title, onClose }: BottomSheetHeaderProps) {
  return <BottomSheetTitle title={title} onClose={onClose} paddingTop="s16" />;
}
