import { randomBytes } from 'node:crypto';
import type { KycSettings, MFileRef } from '@/api';
import { type Area, perPerson, perWorld, type Resource } from '../../area';
import { type NewPerson, type Person, VERIFIED } from '../../people';
import { Refusal } from '../../refusal';
import { confirmation } from './confirmation';
import { COMPLAINT, dossiersOf } from './dossier';
import { STEPS } from './schema';

export const REMY = 'remy@brimora.example';
export const AIKO = 'aiko@brimora.example';
export const OMAR = 'omar@brimora.example';
export const EDDA = 'edda@brimora.example';

interface Way {
  processing: 'manual' | 'auto' | 'external';
  flow: KycSettings['currentKycFlowType'];
}

const wayOf = perPerson((): Way => ({ processing: 'manual', flow: 'regular' }));

/** The verification for a bonus is always processed automatically and includes a selfie. */
function settingsOf(person: Person): KycSettings {
  const { processing, flow } = wayOf(person);
  return { processingKind: flow === 'kycForBonus' ? 'auto' : processing, currentKycFlowType: flow };
}

export function verifyBy(person: Person, change: Partial<Way>) {
  const { processing, flow } = Object.assign(wayOf(person), change);
  const { main } = dossiersOf(person);
  main.steps = STEPS[flow === 'kycForBonus' ? flow : processing];
  main.isAutomatic = settingsOf(person).processingKind === 'auto';
}

/** The people whom the external verification service checks, by the token of their session. */
const applicantsOf = perWorld(() => new Map<string, Person>());

function received(file: MFileRef) {
  if (!file.data || !file.fileName) throw new Refusal('EmptyFile', 'The file is empty');
  return file;
}

const served = (file?: MFileRef): Resource => ({
  type: file?.type || 'application/octet-stream',
  data: Buffer.from(file?.data ?? '', 'base64'),
});

function blurredPassport(): MFileRef {
  const print = Array.from(
    { length: 44 },
    (_, at) => `<rect x="${20 + (at % 22) * 13}" y="${at < 22 ? 160 : 178}" width="9" height="11"/>`,
  );
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 200">
<filter id="blur"><feGaussianBlur stdDeviation="4"/></filter><rect width="320" height="200" fill="#E6EDE3"/>
<g filter="url(#blur)" fill="#5C6470"><rect x="20" y="30" width="85" height="110"/>
<path d="M130 45h160M130 75h110M130 105h140" stroke="#5C6470" stroke-width="10"/>${print.join('')}</g></svg>`;
  return { fileName: 'blurred.svg', type: 'image/svg+xml', data: Buffer.from(picture).toString('base64') };
}

const applicant = (
  situation: string,
  email: string,
  name: string,
  more: Partial<NewPerson> = {},
): NewPerson => {
  const [firstName, lastName] = name.split(' ');
  const { confirmation, hasAutoDemoAccountCreated, additionalStatus } = VERIFIED;
  const user = { email, firstName, lastName, confirmation, hasAutoDemoAccountCreated, additionalStatus };
  return { situation, user, ...more };
};

/** The identity verification, from the personal details to the review of the documents. */
export const verification: Area = {
  handlers: {
    ...confirmation,
    'user.country.update': ({ person, params }) => {
      person.user.countryId = Number(params.countryId);
    },

    'user.kyc.getSettings': ({ person }) => settingsOf(person),
    'user.kyc.switchKycSchema': ({ person, params }) =>
      verifyBy(person, { flow: params.flowType === 'kycForBonus' ? 'kycForBonus' : 'regular' }),

    'user.kyc.getSingle': ({ person }) => dossiersOf(person).main.record,
    'user.qform.update': ({ person, body }) => dossiersOf(person).main.update(body),
    'user.qform.document.page.upload': ({ person, params, body }) => {
      dossiersOf(person).main.files.set(Number(params.documentTypePageId), received(body));
    },
    'user.kyc.object.of.proof.question.submitAnswers': ({ person, body }) => {
      dossiersOf(person).main.answers = body;
    },
    'user.qform.faceImage.isUploaded': ({ person }) => !!dossiersOf(person).main.face,
    'user.qform.faceImage.upload': ({ person, body }) => {
      dossiersOf(person).main.face = received(body);
    },
    'user.kyc.object.of.proof.submitAndComplete': ({ person, params }) => {
      dossiersOf(person).main.submit(params.id);
      // Somebody who has just submitted their first documents is not asked for additional ones.
      person.user.additionalStatus = 'verified';
    },

    'user.kyc.additional.getSingle': ({ person }) => dossiersOf(person).additional.record,
    'user.qform.additional.update': ({ person, body }) => dossiersOf(person).additional.update(body),
    'user.qform.document.page.additional.upload': ({ person, params, body }) => {
      dossiersOf(person).additional.files.set(Number(params.documentTypePageId), received(body));
    },
    'user.kyc.object.of.proof.additional.submitAndComplete': ({ person, params }) =>
      dossiersOf(person).additional.submit(params.id),

    'user.qform.getSingle': ({ person }) => ({ sumsub: dossiersOf(person).main.verdict }),
    'user.kyc.sumsub.startSession': ({ person, world }) => {
      const token = randomBytes(16).toString('hex');
      applicantsOf(world).set(token, person);
      return { token };
    },
    'user.bonus.program.getBonusForKycProgramDetails': () => ({
      id: 1,
      type: 'transaction',
      displayName: { translations: { en: 'KYC bonus' } },
      currency: 'USD',
      value: 50,
    }),
  },

  resources: {
    'user.qform.document.page.tryGetSingleByDocumentPage': ({ person, params }) =>
      served(dossiersOf(person).main.files.get(Number(params.pageId))),
    'user.qform.document.page.additional.tryGetSingleByDocumentPage': ({ person, params }) =>
      served(dossiersOf(person).additional.files.get(Number(params.pageId))),
    'user.qform.faceImage.getSingle': ({ person }) => served(dossiersOf(person).main.face),
  },

  pages: {
    /** The external verification service calls this address when it has received a person's documents. */
    '/outside/identity/submit': ({ world, params }) => {
      const person = applicantsOf(world).get(params.token ?? '');
      if (!person) throw new Refusal('UnknownToken', 'There is no such session', 403);
      const { main } = dossiersOf(person);
      main.verdict = undefined;
      for (const step of main.steps) main.review(step, 'verified');
      return { type: 'text/plain', data: 'OK' };
    },
  },

  settings: { LIVENESS_SERVICE_URL: (address) => `${address}/outside/liveness` },

  people: [
    applicant('whose passport was rejected', REMY, 'Remy Laurent'),
    applicant('verified by automatic processing, or with a selfie for a bonus', AIKO, 'Aiko Tanaka', {
      rights: { canUseKycForBonusFlowAsync: true },
    }),
    applicant('rejected once by the external verification service', OMAR, 'Omar Haddad'),
    {
      situation: 'verified, and asked for additional documents',
      user: {
        ...VERIFIED,
        email: EDDA,
        firstName: 'Edda',
        lastName: 'Moretti',
        additionalStatus: 'notVerified',
      },
      accounts: [{ balance: 640 }],
    },
  ],

  seed: (world) => {
    const { main: rejected } = dossiersOf(world.person(REMY));
    rejected.files.set(10, blurredPassport());
    rejected.update({
      Personal: { 'Document number': '533380006', 'Date of birth': '1990-05-17T00:00:00.000Z' },
    });
    rejected.answers = [1, 2].map((id) => ({ id, answers: [{ id: id * 10, inputFieldValue: '' }] }));
    for (const step of rejected.steps)
      rejected.setStatus(step, step.kind === 'identity' ? 'rejected' : 'verified');

    verifyBy(world.person(AIKO), { processing: 'auto' });

    const omar = world.person(OMAR);
    verifyBy(omar, { processing: 'external' });
    omar.user.status = 'rejected';
    dossiersOf(omar).main.verdict = {
      lastReviewAnswer: 'red',
      lastReviewRejectType: 'retry',
      rejectReason: COMPLAINT,
    };
  },
};
