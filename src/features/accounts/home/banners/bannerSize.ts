import { LAYOUT, RV } from '@/ui/theme';

export const ITEM_WIDTH = LAYOUT.window.width / 2;
export const BANNER_HEIGHT = RV(130);

export const bannerFrame = { width: ITEM_WIDTH, height: BANNER_HEIGHT, borderRadius: RV(10) };
