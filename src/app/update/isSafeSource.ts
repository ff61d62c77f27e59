const THIS_DEVICE = ['localhost', '127.0.0.1', '[::1]'];

/** Whether what an address gives came unread and unchanged: by https, or from the device itself. */
export function isSafeSource(address: string): boolean {
  try {
    const { protocol, hostname } = new URL(address);
    return protocol === 'https:' || (protocol === 'http:' && THIS_DEVICE.includes(hostname));
  } catch {
    return false;
  }
}
