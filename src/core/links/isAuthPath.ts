/**
 * Whether a pending link is a complete link of a recovery mail. Such a link signs the user out, so an incomplete one
 * must not match: after the sign-out no screen could open it.
 */
export const isAuthPath = (url: string) =>
  /^brimora:\/\/guest\/recovery-password\/[^/?#]+\/[^/?#]+\/?([?#]|$)/.test(url);
