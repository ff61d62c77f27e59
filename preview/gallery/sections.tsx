import type { ComponentType } from 'react';
import { Buttons } from './Buttons';
import { Icons } from './Icons';
import { Pictures } from './Pictures';

interface Section {
  title: string;
  Content: ComponentType;
}

export const sections: Section[] = [
  { title: 'Buttons', Content: Buttons },
  { title: 'Icons', Content: Icons },
  { title: 'Pictures', Content: Pictures },
];
