/** The current time in tests, for the server and the device: a Saturday afternoon with live games. */
export const TEST_NOW = Date.UTC(2026, 11, 12, 15, 30);
