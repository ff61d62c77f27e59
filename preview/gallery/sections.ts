import type { ComponentType } from 'react';
import { Buttons } from './Buttons';
import { Cards } from './Cards';
import { Feedback } from './Feedback';
import { Fields } from './Fields';
import { Files } from './Files';
import { Icons } from './Icons';
import { Layout } from './Layout';
import { Lists } from './Lists';
import { Pictures } from './Pictures';
import { Sheets } from './Sheets';

interface Section {
  title: string;
  Content: ComponentType;
}

export const sections: Section[] = [
  { title: 'Buttons', Content: Buttons },
  { title: 'Fields', Content: Fields },
  { title: 'Cards', Content: Cards },
  { title: 'Lists', Content: Lists },
  { title: 'Layout', Content: Layout },
  { title: 'Sheets', Content: Sheets },
  { title: 'Feedback', Content: Feedback },
  { title: 'Files', Content: Files },
  { title: 'Icons', Content: Icons },
  { title: 'Pictures', Content: Pictures },
];
