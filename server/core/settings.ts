const { API_PASSWORD = 'quillbit', API_SIGNING_KEY = 'quillbit-local' } = process.env;

/** Password of all local accounts. */
export const PASSWORD = API_PASSWORD;
/** Stays the same when the server restarts, so that users stay signed in. */
export const SIGNING_KEY = API_SIGNING_KEY;
