const { API_PASSWORD = 'quillbit', API_SIGNING_KEY = 'quillbit-local' } = process.env;

/** One password for every account of the local world. */
export const PASSWORD = API_PASSWORD;
/** The same at each start, so that nobody is signed out by one. */
export const SIGNING_KEY = API_SIGNING_KEY;
