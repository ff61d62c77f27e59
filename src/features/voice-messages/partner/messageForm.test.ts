import {
  addVoiceMessageFormSchema,
  EMPTY_FORM,
  encodeChoice,
  type MessageForm,
  withLevelChoice,
} from './messageForm';

it.each<[Partial<MessageForm>, boolean]>([
  [{ title: ' ', languages: [] }, true],
  [{ title: 'x'.repeat(100) }, true],
  [{ title: '😀'.repeat(51) }, false],
  [{ title: '' }, false],
  [{ languages: null }, false],
  [{ countries: null, clients: [] }, false],
  [{ recipientsType: 'clients' }, false],
  [{ recipientsType: 'clients', clients: [] }, true],
  [{ recipientsType: 'partners' }, false],
  [{ recipientsType: 'partners', partners: [7] }, true],
  [{ recipientsType: 'partners', partnersLevels: [1] }, true],
])('a form with %j is valid: %s', (change, isValid) => {
  const form = { ...EMPTY_FORM, title: 'News', languages: [1], countries: [], ...change };
  expect(addVoiceMessageFormSchema.safeParse(form).success).toBe(isValid);
});

it.each([
  [[], 2, null],
  [[], 0, null],
  [[7], 2, [7]],
  [[7, 8], 2, []],
])('encodes the choice of %j out of %i options as %j', (chosen, available, held) => {
  expect(encodeChoice(chosen, available)).toEqual(held);
});

it.each([
  [[21, 22], { partners: [31], partnersLevels: [1, 2] }],
  [[22], { partners: [31, 22], partnersLevels: [1] }],
  [[], { partners: [31], partnersLevels: [1] }],
])('choosing %j in one level does not change the other levels', (chosen, after) => {
  const level = { level: 2, size: 2, members: [21, 22] };
  expect(withLevelChoice({ partners: [21, 31], partnersLevels: [1] }, level, chosen)).toEqual(after);
  expect(withLevelChoice({ partners: [31], partnersLevels: [1, 2] }, level, chosen)).toEqual(after);
});
