import type { KycAnswer, KycQuestion } from '@/api';
import { isAnswered, type Reply, storedReplies, toSubmission, withChoice, withText } from './answers';

const text = { translations: {} };
const DETAILED = 3;

/** Returns a question with the answers 1, 2 and 3. Answer 3 has a text field. */
const question = (kind: string, more = {}, stored: Record<number, Partial<KycAnswer>> = {}) =>
  ({
    id: 7,
    kind,
    order: 0,
    required: true,
    displayQuestion: text,
    answers: [1, 2, 3].map((id) => ({
      id,
      displayAnswer: text,
      inputField: id === DETAILED,
      selectedByUser: id in stored,
      ...stored[id],
    })),
    ...more,
  }) as KycQuestion;

const optional = { required: false };
const reply = (chosen: number[], detail = ''): Reply => ({ chosen, details: { [DETAILED]: detail } });

it.each<[string, object, Reply | undefined, boolean]>([
  ['oneOption', {}, undefined, false],
  ['oneOption', {}, reply([1]), true],
  ['oneOption', {}, reply([3], ' '), false],
  ['oneOption', optional, reply([3]), true],
  ['multipleOptions', {}, reply([]), false],
  ['multipleOptions', optional, undefined, true],
  ['multipleOptions', optional, reply([1, 3]), false],
  ['multipleOptions', { maxAnswers: 2 }, reply([1, 3], 'gold'), true],
  ['multipleOptions', { maxAnswers: 2 }, reply([1, 2, 3], 'gold'), false],
  ['multipleOptions', { maxAnswers: 0 }, reply([1, 2, 3], 'gold'), true],
  ['ownAnswer', {}, reply([3], '  '), false],
  ['ownAnswer', {}, reply([3], 'baker'), true],
  ['ownAnswer', optional, undefined, true],
  ['unheardOf', optional, undefined, false],
])('a question of the kind %s with %j is answered by %j: %s', (kind, more, given, expected) => {
  expect(isAnswered(question(kind, more), given)).toBe(expected);
});

const sent = (one: KycQuestion, given?: Reply) =>
  toSubmission([one], given ? { 7: given } : storedReplies([one]))[0]?.answers.map(Object.values);

it.each<[string, Record<number, Partial<KycAnswer>>, unknown]>([
  ['oneOption', {}, undefined],
  ['oneOption', { 2: {}, 3: { inputFieldValue: 'gold' } }, [[2, '']]],
  [
    'multipleOptions',
    { 1: { inputFieldValue: 'stray' }, 3: { inputFieldValue: 'gold' } },
    [
      [1, ''],
      [3, 'gold'],
    ],
  ],
  ['ownAnswer', { 3: { inputFieldValue: 'baker' } }, [[3, 'baker']]],
])('resends the stored answers to a question of the kind %s: %j', (kind, stored, expected) => {
  expect(sent(question(kind, {}, stored))).toEqual(expected);
});

it('sends answers in the order in which they were ticked, and a detail only with its answer', () => {
  const many = question('multipleOptions');
  const after = (...presses: number[]) =>
    sent(
      many,
      presses.reduce((given, id) => withChoice(many, given, id), reply([3], 'gold')),
    );
  expect(after(3)).toEqual([]);
  expect(after(3, 2, 3)).toEqual([
    [2, ''],
    [3, 'gold'],
  ]);
});

it('omits a free text if the question has no answer to which it could belong', () => {
  const bare = question('ownAnswer', { answers: [] });
  expect(sent(bare, withText(bare, 'baker'))).toBeUndefined();
});
