/**
 * Takes out of a text what must not leave the phone in a record: passwords, PINs, codes and tokens travel in
 * query strings, and the link of a password recovery carries its secret in the path.
 */
export const withoutSecrets = (text: string) =>
  text.replace(/[?#][^\s"'<>]*=[^\s"'<>]*/g, '').replace(/(recovery-password)\/[^\s"'<>]*/g, '$1');
