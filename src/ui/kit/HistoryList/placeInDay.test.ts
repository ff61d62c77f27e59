import { placeInDay } from './placeInDay';

/** "d" is a header, "i" a record; a record is drawn by its rounded ends and the line under it. */
const draw = (days: string) => {
  const entries = [...days].map((entry) => ({ type: entry === 'd' ? 'date' : 'item' }));
  return entries
    .map(({ type }, place) => {
      if (type === 'date') return 'd';
      const { isFirst, isLast, isDivided } = placeInDay(entries, place);
      return `${isFirst ? '(' : '['}${isDivided ? '_' : ''}${isLast ? ')' : ']'}`;
    })
    .join(' ');
};

test.each([
  ['di', 'd ()'],
  ['diidi', 'd (_] [) d ()'],
  ['diii', 'd (_] [_] [)'],
  ['iii', '[] [_] [)'],
])('%s', (days, cards) => {
  expect(draw(days)).toBe(cards);
});
