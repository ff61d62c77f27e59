/**
 * Whether a pending link is that of a recovery mail. Only a whole one is: it ends the session, and who is signed
 * out for half a link finds no screen to go on with.
 */
export const isAuthPath = (url: string) =>
  /^brimora:\/\/guest\/recovery-password\/[^/?#]+\/[^/?#]+\/?([?#]|$)/.test(url);
