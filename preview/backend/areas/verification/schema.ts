import type { KycAnswer, KycDocumentType, KycField, KycQuestion, KycSection, ObjectOfProof } from '@/api';
import { english } from '../../seeding';

const ALL_COUNTRIES = Array.from({ length: 28 }, (_, index) => index + 1);

const document = (id: number, name: string, sides: string[], supportedCountries = ALL_COUNTRIES) =>
  [
    name,
    {
      id,
      name,
      supportedCountries,
      pages: sides.map((side, order) => ({ id: id * 10 + order, name: side, order, uploaded: false })),
    },
  ] as const;

export const DOCUMENT_TYPES: Record<string, KycDocumentType> = Object.fromEntries([
  document(1, 'Passport', ['photo page']),
  // The United Kingdom, which comes first in the list, issues no identity cards.
  document(2, 'National ID', ['front side', 'back side'], ALL_COUNTRIES.slice(1)),
  document(3, 'Driving License', ['front side', 'back side']),
  document(4, 'Utility Bill', ['first page']),
  document(5, 'Bank Statement', ['first page']),
]);

type Field = [name: string, type: KycField['type'], kind: KycField['kind'], hidden?: true];

const section = (name: string, ...fields: Field[]): KycSection => ({
  name,
  fields: fields.map(([name, type, kind, hidden], priority) => ({
    id: priority + 1,
    name,
    displayName: english(name),
    type,
    kind,
    hidden,
    priority,
  })),
});

export const SECTIONS = [
  section(
    'Personal',
    ['Full Name', 'string', 'localName', true],
    ['Document number', 'string', 'idNumber'],
    ['Date of birth', 'date', 'dateOfBirth'],
    ['I am a politically exposed person', 'boolean', 'none'],
  ),
  section('Residence', ['City', 'string', 'city'], ['Address', 'string', 'address']),
];

function question(
  id: number,
  kind: KycQuestion['kind'],
  text: string,
  options: string[],
  more = {},
): KycQuestion {
  const answers = options.map(
    (option, index): KycAnswer => ({
      id: id * 10 + index,
      displayAnswer: english(option),
      inputField: option === 'Other',
      selectedByUser: false,
    }),
  );
  return { id, kind, order: id, required: true, displayQuestion: english(text), answers, ...more };
}

export type Step = Omit<ObjectOfProof, 'status'>;

const step = (
  id: number,
  kind: Step['kind'],
  name: string,
  title: string,
  more: Partial<Step> = {},
): Step => ({
  id,
  kind,
  name,
  displayName: english(title),
  order: id,
  ...more,
});

const identity = step(1, 'identity', 'Identity', 'Proof of identity', {
  section: 'Personal',
  explicitDocumentTypes: ['Passport', 'National ID', 'Driving License'],
  dependOnCountry: true,
});

const address = step(2, 'address', 'Address', 'Proof of address', {
  section: 'Residence',
  explicitDocumentTypes: ['Utility Bill', 'Bank Statement'],
  implicitDocumentTypes: ['Driving License'],
});

const questions = step(3, 'questions', 'Questions', 'Questions', {
  questions: [
    question(1, 'oneOption', 'Where does your money come from?', ['Salary', 'Savings', 'Other']),
    question(2, 'multipleOptions', 'What have you traded?', ['Currencies', 'Shares', 'Metals', 'Other'], {
      maxAnswers: 2,
    }),
    question(3, 'ownAnswer', 'What is your occupation?', ['Other'], { required: false }),
  ],
});

/** The steps of each kind of verification. */
export const STEPS = {
  manual: [identity, address, questions],
  auto: [identity],
  external: [identity],
  kycForBonus: [identity, step(4, 'faceVerification', 'Face', 'Face verification')],
  additional: [
    { ...identity, id: 11 },
    { ...address, id: 12, implicitDocumentTypes: [] },
  ],
} satisfies Record<string, Step[]>;
