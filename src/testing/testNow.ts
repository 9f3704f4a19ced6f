/** When tests take place, for the server and for the device: a Saturday afternoon, while games are on. */
export const TEST_NOW = Date.UTC(2026, 11, 12, 15, 30);
