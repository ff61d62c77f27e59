import type {
  DbQFormStatusEnumOptions,
  KycAnswerSubmission,
  KycFormData,
  KycRecord,
  MFileRef,
  SumsubReviewState,
} from '@/api';
import { perPerson } from '../../area';
import { addAccount, type Person } from '../../people';
import { byId, Refusal } from '../../refusal';
import { english } from '../../seeding';
import { DOCUMENT_TYPES, SECTIONS, STEPS, type Step } from './schema';

type Status = DbQFormStatusEnumOptions;

/** The review rejects a document if the name of its file matches. */
const ILLEGIBLE = /blurred/i;
export const COMPLAINT = 'The picture is too blurred to read';

/** What a person has submitted for one verification record, and the status of each step. */
class Dossier {
  /** The uploaded files, by the id of the document's page. */
  readonly files = new Map<number, MFileRef>();
  /** The form's values, by the field's name. */
  readonly values: KycFormData[string] = {};
  answers: KycAnswerSubmission[] = [];
  face?: MFileRef;
  verdict?: SumsubReviewState;
  readonly #statuses = new Map<number, Status>();

  constructor(
    private readonly person: Person,
    private readonly shownAs: 'status' | 'additionalStatus',
    public steps: Step[],
    public isAutomatic = false,
  ) {}

  /** Until a step has been submitted, all steps have the person's own status. */
  statusOf({ id }: Step): Status {
    return this.#statuses.get(id) ?? (this.#statuses.size ? 'notVerified' : this.person.user[this.shownAs]);
  }

  setStatus(step: Step, status: Status) {
    for (const [id, stood] of this.steps.map((one) => [one.id, this.statusOf(one)] as const))
      this.#statuses.set(id, id === step.id ? status : stood);
    const needed = this.steps
      .filter((one) => this.statusOf(one) !== 'notVerified' || !this.#hasDocument(one.implicitDocumentTypes))
      .map((one) => this.statusOf(one));
    const worst = (['rejected', 'notVerified', 'inReview'] as const).find((one) => needed.includes(one));
    this.person.user[this.shownAs] = worst ?? 'verified';
  }

  #hasDocument(names: string[] = []) {
    return names.some((name) => DOCUMENT_TYPES[name]?.pages.every(({ id }) => this.files.has(id)));
  }

  #lacks({ kind, questions = [], explicitDocumentTypes }: Step) {
    if (kind === 'faceVerification') return !this.face;
    if (kind !== 'questions') return !this.#hasDocument(explicitDocumentTypes);
    return questions.some(({ id, required }) => required && !this.#answersTo(id).length);
  }

  #answersTo(questionId: number) {
    return this.answers.find(({ id }) => id === questionId)?.answers ?? [];
  }

  update(data: KycFormData) {
    Object.assign(this.values, ...Object.values(data));
  }

  /** Sends a step to the review, which takes a short while. */
  submit(stepId: string) {
    const step = byId(this.steps, stepId);
    if (this.#lacks(step)) throw new Refusal('StepIncomplete', 'A part of this step is missing');
    const isIllegible = step.explicitDocumentTypes
      ?.flatMap((name) => DOCUMENT_TYPES[name]?.pages ?? [])
      .some(({ id }) => ILLEGIBLE.test(this.files.get(id)?.fileName ?? ''));
    this.review(step, isIllegible ? 'rejected' : 'verified');
  }

  review(step: Step, result: Status) {
    this.setStatus(step, 'inReview');
    this.person.world.later(() => {
      this.setStatus(step, result);
      // The home screen promises a first real account to everybody who completes the verification.
      const { user } = this.person;
      if (user.status !== 'verified' || user.hasAutoRealAccountCreated) return;
      addAccount(this.person);
      user.hasAutoRealAccountCreated = true;
    });
  }

  get record(): KycRecord {
    const statuses = this.steps.map((step) => this.statusOf(step));
    const isRejectedAutomatically = this.isAutomatic && statuses.includes('rejected');
    return {
      status: this.person.user[this.shownAs],
      countryId: this.person.user.countryId,
      isPendingAutoProcessing: this.isAutomatic && statuses.includes('inReview'),
      allowUploadFiles: true,
      rejectReasonsLocalized: isRejectedAutomatically ? { textCouldNotBeRecognized: english(COMPLAINT) } : {},
      documentTypes: Object.fromEntries(
        Object.entries(DOCUMENT_TYPES).map(([key, type]) => [
          key,
          { ...type, pages: type.pages.map((page) => ({ ...page, uploaded: this.files.has(page.id) })) },
        ]),
      ),
      sections: SECTIONS.map(({ name, fields }) => ({
        name,
        fields: fields.map((field) => ({ ...field, value: this.values[field.name] })),
      })),
      objectsOfProof: this.steps.map((step) => ({
        ...step,
        status: this.statusOf(step),
        comment: this.statusOf(step) === 'rejected' ? COMPLAINT : undefined,
        questions: step.questions?.map((question) => ({
          ...question,
          answers: question.answers.map((answer) => {
            const given = this.#answersTo(question.id).find(({ id }) => id === answer.id);
            return { ...answer, ...given, selectedByUser: !!given };
          }),
        })),
      })),
    };
  }
}

export const dossiersOf = perPerson((person) => ({
  main: new Dossier(person, 'status', STEPS.manual),
  additional: new Dossier(person, 'additionalStatus', STEPS.additional),
}));
