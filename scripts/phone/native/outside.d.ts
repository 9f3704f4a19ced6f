interface Answer {
  status: number;
  headers: [string, string][];
  body: string;
}

/** What a phone is given from outside: see `startPhone`. */
declare const outside: {
  system: 'android' | 'ios';
  /** The date of its start. */
  start: number;
  /** What is kept safely on it, such as a sign-in. */
  secrets: Record<string, string>;
  /** How long this machine has worked, in milliseconds: being busy elsewhere doesn't count. */
  now: () => number;
  /** Lets promises go on. */
  breathe: () => Promise<void>;
  ask: (method: string, url: string, headers: [string, string][], body?: Uint8Array) => Promise<Answer | undefined>;
};
