import { lineIcons } from './lineIcons';
import { marks } from './marks';
import { ownLineIcons } from './ownLineIcons';
import { pictures } from './pictures';

export const icons = { ...lineIcons, ...ownLineIcons, ...pictures, ...marks };

export type IconName = keyof typeof icons;
