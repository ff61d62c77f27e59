/**
 * What a record may say of a refused call's body: its code and its message. The rest of a body may hold
 * anything that the person entered.
 */
export function describeAnswer(answer: unknown): string {
  if (typeof answer !== 'object' || answer === null) return '';
  const { type, data } = answer as { type?: unknown; data?: { message?: unknown } | null };
  return [type, data?.message].filter((part) => typeof part === 'string' && part).join(': ');
}
