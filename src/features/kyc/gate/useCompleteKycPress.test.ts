import type { KycRecord } from '@/api';
import { stepToOpen } from './useCompleteKycPress';

const identity = { kind: 'identity', name: 'Identity', order: 4, status: 'verified' };
const questions = { kind: 'questions', name: 'Questions', order: 3, status: 'inReview' };
const address = (status: string) => ({ kind: 'address', name: 'Address', order: 2, status });

it.each([
  [[address('rejected'), identity], 'identity'],
  [[questions, address('rejected')], 'address'],
  [[questions, address('notVerified')], 'questions'],
  [[], undefined],
])('of the steps %j, opens the step %s', (objectsOfProof, kind) => {
  // `stepToOpen` reads only `objectsOfProof`.
  expect(stepToOpen({ objectsOfProof } as KycRecord)).toBe(kind);
});
