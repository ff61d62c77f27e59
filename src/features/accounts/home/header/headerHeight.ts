import { scaleHeightSize } from '@/ui/theme';

export const HEADER_HEIGHT = scaleHeightSize(217);
