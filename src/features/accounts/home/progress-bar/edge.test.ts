import { buildPath, type PathCommand, stretch } from './edge';

const shape: PathCommand[] = [['M', 1, 0], ['H', 4], ['C', 5, 2, 6, 34, 7, 66], ['V', 68], ['Z']];

it.each([
  ['at its original height', 68, false, 'M 1 0 H 4 C 5 2 6 34 7 66 V 68 Z'],
  ['that is higher, with caps of the same size', 100, false, 'M 1 0 H 4 C 5 2 6 50 7 98 V 100 Z'],
  ['that is too low for its middle part', 3, false, 'M 1 0 H 4 C 5 2 6 2 7 1 V 3 Z'],
  ['that is mirrored', 68, true, 'M 9 0 H 6 C 5 2 4 34 3 66 V 68 Z'],
])('draws an edge %s', (_, height, mirror, path) => {
  expect(buildPath(shape, stretch(height, 2), mirror, 10)).toBe(path);
});
