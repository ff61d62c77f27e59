/**
 * Formats a byte count in binary units, where each unit is 1024 times the one before.
 */
const UNITS = ['Bytes', 'KiB', 'MiB', 'GiB', 'TiB', 'PiB', 'EiB', 'ZiB', 'YiB'];

export function formatBytes(bytes: number, decimals = 2): string {
  // Written as a negation so that NaN ends here too, along with zero and negative numbers.
  if (!(bytes > 0)) return '0 Bytes';
  // Ten powers of two make one unit: 1536 has a logarithm of about 10.6, which gives unit 1 and
  // "1.5 KiB". A fraction of a byte has a negative logarithm and stays in bytes.
  const unit = Math.max(Math.floor(Math.log2(bytes) / 10), 0);
  return `${Number((bytes / 1024 ** unit).toFixed(Math.max(decimals, 0)))} ${UNITS[unit]}`;
}
