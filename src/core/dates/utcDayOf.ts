/** Returns midnight UTC of the calendar day that the date has on the phone. */
export const utcDayOf = (date: Date) =>
  new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()));
