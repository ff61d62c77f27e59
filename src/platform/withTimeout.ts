/** Rejects if the work takes longer than `milliseconds`. The work itself goes on. */
export function withTimeout<Result>(
  milliseconds: number,
  work: Promise<Result> | Result,
  complaint = `No answer within ${milliseconds} ms`,
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(complaint)), milliseconds);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}
