import type { KycAnswerSubmission, KycQuestion } from '@/api';

/** What the person has said to one question. */
export interface Reply {
  /** Ids of answers, in the order in which they were chosen. A free text is the detail of the one answer. */
  chosen: number[];
  /** By the answer's id. They outlast the choice, and come back with it. */
  details: Record<number, string>;
}

/** By the question's id; a question that was never touched has none. */
export type Replies = Record<number, Reply>;

export const NO_REPLY: Reply = { chosen: [], details: {} };

/** The answer under which a free text is sent. */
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

/** Holds a free text for which the question has no answer to send it under. */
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
