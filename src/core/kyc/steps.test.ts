import type { KycRecord } from '@/api';
import { firstOpenStep, isOpen, stepOf } from './steps';

it.each([
  ['notVerified', 'questions', true],
  ['rejected', 'address', true],
  // Added by the backend after this version of the app.
  ['expired', 'address', true],
  ['inReview', 'questions', false],
])(
  'if a licence could prove an address that is "%s", the user continues with the %s',
  (status, next, canChange) => {
    // The functions read no other properties.
    const record = {
      documentTypes: { 1: { name: 'Licence', pages: [{ uploaded: true }] } },
      objectsOfProof: [
        { kind: 'identity', status: 'verified' },
        { kind: 'address', status, implicitDocumentTypes: ['Licence'] },
        { kind: 'questions', status: 'notVerified' },
      ],
    } as unknown as KycRecord;
    expect(firstOpenStep(record)).toBe(next);
    // Nothing else is left, so the licence was not enough.
    const withoutQuestions = record.objectsOfProof?.filter(({ kind }) => kind !== 'questions');
    expect(firstOpenStep({ ...record, objectsOfProof: withoutQuestions })).toBe('address');
    expect(isOpen(stepOf(record, 'address'))).toBe(canChange);
  },
);
