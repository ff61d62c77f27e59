/** The largest picture that can be uploaded, in bytes. */
export const MAX_FILE_SIZE = 5 * 1024 * 1024;
