import { placeInDay } from './placeInDay';

/**
 * Prints a list in which "d" is a header and "i" a record. A record has round brackets where its corners are rounded,
 * and "_" where a line divides it from the next record.
 */
const draw = (days: string) => {
  const entries = [...days].map((entry) => ({ type: entry === 'd' ? 'date' : 'item' }));
  return entries
    .map(({ type }, index) => {
      if (type === 'date') return 'd';
      const { isFirst, isLast, isDivided } = placeInDay(entries, index);
      return `${isFirst ? '(' : '['}${isDivided ? '_' : ''}${isLast ? ')' : ']'}`;
    })
    .join(' ');
};

test.each([
  ['di', 'd ()'],
  ['diidi', 'd (_] [) d ()'],
  ['diii', 'd (_] [_] [)'],
  ['iii', '[] [_] [)'],
])('finds the rounded corners and the dividing lines in the list "%s"', (days, cards) => {
  expect(draw(days)).toBe(cards);
});
