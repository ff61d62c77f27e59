import type { KycAnswerSubmission, KycQuestion } from '@/api';

/** The user's reply to one question. */
export interface Reply {
  /**
   * The ids of the chosen answers, in the order of selection. A free text is stored as the detail of a single answer.
   */
  chosen: number[];
  /**
   * The typed texts by answer id. A text is kept when its answer is deselected, and reappears when the answer is
   * selected again.
   */
  details: Record<number, string>;
}

/** The replies by question id. Questions that the user has not touched have no entry. */
export type Replies = Record<number, Reply>;

export const NO_REPLY: Reply = { chosen: [], details: {} };

/** Returns the answer under which a free text is sent. */
const textAnswerOf = ({ answers }: KycQuestion) => answers?.find(({ inputField }) => inputField);

function storedReply(question: KycQuestion): Reply | undefined {
  const selected = (question.answers ?? []).filter(({ selectedByUser }) => selectedByUser);
  const written = selected.filter(({ inputField, inputFieldValue }) => inputField && inputFieldValue);
  if (question.kind === 'ownAnswer') {
    const text = written[0]?.inputFieldValue;
    return text ? withText(question, text) : undefined;
  }
  const chosen = selected.slice(0, question.kind === 'oneOption' ? 1 : undefined).map(({ id }) => id);
  const details = Object.fromEntries(written.map(({ id, inputFieldValue }) => [id, inputFieldValue ?? '']));
  return chosen.length > 0 ? { chosen, details } : undefined;
}

export const storedReplies = (questions: KycQuestion[]): Replies =>
  Object.fromEntries(
    questions.flatMap((question) => {
      const reply = storedReply(question);
      return reply ? [[question.id, reply]] : [];
    }),
  );

/** The id for a free text that cannot be sent, because the question has no answer with a text field. */
const UNSENDABLE = -1;

export function withText(question: KycQuestion, text: string): Reply {
  const id = textAnswerOf(question)?.id ?? UNSENDABLE;
  return { chosen: [id], details: { [id]: text } };
}

export const textOf = ({ details }: Reply) => Object.values(details)[0] ?? '';

export function withChoice({ kind }: KycQuestion, { chosen, details }: Reply, id: number): Reply {
  if (kind === 'oneOption') return { chosen: [id], details };
  return { chosen: chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id], details };
}

export const hasTooMany = ({ maxAnswers }: KycQuestion, { chosen }: Reply) =>
  !!maxAnswers && maxAnswers > 0 && chosen.length > maxAnswers;

export function isAnswered(question: KycQuestion, reply = NO_REPLY): boolean {
  const { kind, required, answers } = question;
  const hasChoice = reply.chosen.length > 0;
  const hasDetails = (answers ?? []).every(
    ({ id, inputField }) => !inputField || !reply.chosen.includes(id) || reply.details[id]?.trim(),
  );
  if (kind === 'oneOption') return !required || (hasChoice && hasDetails);
  if (kind === 'multipleOptions')
    return (hasChoice || !required) && hasDetails && !hasTooMany(question, reply);
  return kind === 'ownAnswer' && (!required || textOf(reply).trim() !== '');
}

export const toSubmission = (questions: KycQuestion[], replies: Replies): KycAnswerSubmission[] =>
  questions.flatMap(({ id }) => {
    const reply = replies[id];
    if (!reply || reply.chosen.includes(UNSENDABLE)) return [];
    return { id, answers: reply.chosen.map((id) => ({ id, inputFieldValue: reply.details[id] ?? '' })) };
  });
