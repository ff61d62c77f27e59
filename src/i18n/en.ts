/** The English texts by namespace. As every module, a table is loaded when it is first read (see metro.config.js). */
export * as en from './locales/en';
