export const validateEmailAddress = (text: string) => /^[\w.+-]+@[a-zA-Z\d.-]+\.[a-zA-Z]{2,6}$/.test(text);
