/** Today's calendar day that many years ago, at midnight UTC. */
export function subtractYearsFromNow(years: number): Date {
  const today = new Date();
  return new Date(Date.UTC(today.getFullYear() - years, today.getMonth(), today.getDate()));
}
