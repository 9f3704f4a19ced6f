import type { Sport } from '../world/gameweeks';
import { worldOf } from '../world/sports';
import type { Clock } from './clock';
import type { Endpoint } from './route';
import type { SignIns } from './signIns';

/** The ways in which an answer can fail. */
export const FAULTS = [
  '401',
  '403',
  '500',
  'errorBody',
  'emptyBody',
  'emptyRecord',
  'null',
  'notJson',
  'noAnswer',
  'brokenLine',
] as const;
export type FaultKind = (typeof FAULTS)[number];
export interface Fault {
  kind: FaultKind;
  /** What `errorBody` says. */
  errorCode?: string;
}

/** A request as tests and the control page see it. */
interface Asked {
  endpoints: Endpoint[];
  method: string;
  path: string;
  /** For tests; it may hold a password, so nothing shows it. */
  body?: unknown;
}

/** Older requests are forgotten. */
const REMEMBERED = 500;
/** Stands for all endpoints. */
export const EVERY = '*';
export type Named = Endpoint | typeof EVERY;

/** What tests and demonstrations change from outside. The app knows nothing of it. */
export const createControls = (clock: Clock, signIns: SignIns, forgetSaved: () => void) => {
  const delays = new Map<Named, number>();
  const faults = new Map<Named, Fault & { times: number }>();
  const unserved = new Set<string>();
  let asked: Asked[] = [];

  const controls = {
    /** Answers later. */
    delay: (endpoint: Named, ms: number) => void delays.set(endpoint, ms),
    /** Lets the next answers fail. */
    fault: (endpoint: Named, kind: FaultKind, { times = 1, errorCode }: { times?: number; errorCode?: string } = {}) =>
      void faults.set(endpoint, { kind, times, errorCode }),
    clock: clock.set,
    advance: clock.advance,
    /** Goes to the next kick-off of the game that always runs. */
    restartGame: (sport: Sport) => clock.set(worldOf(sport).nextRun(clock.now())),
    tokenLife: signIns.tokenLife,
    /** What was asked, in order: everything, or of one endpoint. */
    requests: (endpoint?: Endpoint) => asked.filter(({ endpoints }) => !endpoint || endpoints.includes(endpoint)),
    /** What was asked and nobody serves. */
    unserved: () => [...unserved],
    /** The first state: saved data, sign-ins, faults, delays and clock. */
    reset: () => {
      clock.reset();
      signIns.reset();
      forgetSaved();
      for (const memory of [delays, faults, unserved]) memory.clear();
      asked = [];
    },
  };

  /** For the server: how to treat a request. */
  const note = (request: Asked) => {
    asked = [...asked.slice(1 - REMEMBERED), request];
  };
  const noteUnserved = (what: string) => void unserved.add(what);
  const namesOf = (endpoints: Endpoint[]): Named[] => [...endpoints, EVERY];
  const delayOf = (endpoints: Endpoint[]) => Math.max(...namesOf(endpoints).map((name) => delays.get(name) ?? 0));
  const takeFault = (endpoints: Endpoint[]): Fault | undefined => {
    const name = namesOf(endpoints).find((one) => faults.get(one)?.times);
    const fault = name && faults.get(name);
    if (fault) fault.times--;
    return fault;
  };
  return { controls, note, noteUnserved, delayOf, takeFault };
};
export type Controls = ReturnType<typeof createControls>['controls'];
