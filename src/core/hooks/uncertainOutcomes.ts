/** When an attempt has ended without a response, by the lock of its action, until a later attempt succeeds. */
const uncertainSince = new Map<string, number>();

/** After this time, a refusal hardly has to do with the attempt to which no response has arrived. */
const ONE_HOUR = 3_600_000;

/** Whether an earlier attempt may have succeeded, because no response to it has arrived. */
export const isUncertain = (lock: string) => Date.now() - (uncertainSince.get(lock) ?? 0) < ONE_HOUR;

/** The outcome of one attempt. */
export function outcomeOf(lock: string) {
  let since = uncertainSince.get(lock);
  return {
    leaveUncertain() {
      since = Date.now();
      uncertainSince.set(lock, since);
    },
    /** A late response does not settle a later attempt, to which no response has arrived either. */
    settle() {
      if (uncertainSince.get(lock) === since) uncertainSince.delete(lock);
    },
  };
}
