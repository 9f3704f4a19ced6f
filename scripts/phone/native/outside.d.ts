interface OutsideResponse {
  status: number;
  headers: [string, string][];
  body: string;
}

/** Functions and data from Node that `startPhone` passes into the phone's context. */
declare const outside: {
  system: 'android' | 'ios';
  /** Time when the app starts, as a timestamp in milliseconds. */
  start: number;
  /** Contents of the secure storage, such as access tokens. */
  secrets: Record<string, string>;
  /** Returns the CPU time that this process has used, in milliseconds. */
  getCpuTime: () => number;
  /** Resolves after the callbacks of pending promises have run. */
  flushPromises: () => Promise<void>;
  sendRequest: (
    method: string,
    url: string,
    headers: [string, string][],
    body?: Uint8Array,
  ) => Promise<OutsideResponse | undefined>;
};
