const { API_PASSWORD = 'quillbit', API_SIGNING_KEY = 'quillbit-local' } = process.env;

/** Password of all local accounts. */
export const ACCOUNT_PASSWORD = API_PASSWORD;
/** Key that signs tokens. It stays the same when the server restarts, so that users stay signed in. */
export const TOKEN_SIGNING_KEY = API_SIGNING_KEY;
