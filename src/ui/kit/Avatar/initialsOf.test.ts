import { initialsOf } from './initialsOf';

test.each([
  [{ fullName: 'Ada King Lovelace' }, 'AL'],
  [{ fullName: 'ada' }, 'A'],
  [{ fullName: 'ada ' }, 'A'],
  [{ fullName: 'ada  lovelace' }, 'AL'],
  [{ firstName: 'grace', lastName: 'hopper' }, 'GH'],
  [{ fullName: 'Ada Lovelace', firstName: 'grace' }, 'GL'],
  [{ lastName: 'Hopper' }, 'US'],
  [{ fullName: '  ' }, 'US'],
  [{}, 'US'],
])('the initials of %j are %s', (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});
