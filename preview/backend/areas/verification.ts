import type { KycRecord, KycSettings, ObjectOfProof } from '@/api';
import { type Area, perPerson } from '../area';

export const kycSettingsOf = perPerson(
  (): KycSettings => ({ processingKind: 'manual', currentKycFlowType: 'regular' }),
);

const steps = [
  ['identity', 'Identity', 'Proof of identity'],
  ['address', 'Address', 'Proof of address'],
] as const;

/** The identity verification, as far as people have come with it. */
export const verification: Area = {
  handlers: {
    'user.kyc.getSingle': ({ person: { user } }): KycRecord => ({
      status: user.status,
      documentTypes: {},
      objectsOfProof: steps.map(
        ([kind, name, title], index): ObjectOfProof => ({
          id: index + 1,
          kind,
          name,
          displayName: { translations: { en: title } },
          status: user.status,
          order: index,
        }),
      ),
    }),
    'user.kyc.getSettings': ({ person }) => kycSettingsOf(person),
    'user.kyc.switchKycSchema': ({ person, params }) => {
      kycSettingsOf(person).currentKycFlowType =
        params.flowType === 'kycForBonus' ? 'kycForBonus' : 'regular';
    },
    'user.bonus.program.getBonusForKycProgramDetails': () => ({
      id: 1,
      type: 'transaction',
      displayName: { translations: { en: 'KYC bonus' } },
      currency: 'USD',
      value: 50,
    }),
  },
};
