/** The seconds in a countdown's text: "01:05" gives 65. */
export function parseSeconds(time: string): number {
  const [minutes = 0, seconds = 0] = time.split(':').map(Number);
  return minutes * 60 + seconds;
}
