/** The numbering plans of the world, read when the first phone number is wanted and not at the start of the app. */
export const phoneKit = () => require('libphonenumber-js/min') as typeof import('libphonenumber-js/min');
