import type { Sport } from '../world/gameweeks';
import { getWorld } from '../world/sports';
import type { Clock } from './clock';
import type { Endpoint } from './route';
import type { SignIns } from './signIns';

/** Ways in which a response can fail. */
export const FAULT_KINDS = [
  '401',
  '403',
  '500',
  'errorBody',
  'emptyBody',
  'emptyRecord',
  'null',
  'notJson',
  'noResponse',
  'connectionLost',
] as const;
export type FaultKind = (typeof FAULT_KINDS)[number];
export interface Fault {
  kind: FaultKind;
  /** Error code in the body of an `errorBody` response. */
  errorCode?: string;
}

/** A request as shown to tests and on the control page. */
interface RecordedRequest {
  endpoints: Endpoint[];
  method: string;
  path: string;
  /** Only for tests. It may contain a password, so the control page doesn't show it. */
  body?: unknown;
}

/** Number of recorded requests to keep. Older ones are removed. */
const MAX_RECORDED_REQUESTS = 500;
export const ENDPOINT_WILDCARD = '*';
export type EndpointOrWildcard = Endpoint | typeof ENDPOINT_WILDCARD;

/**
 * Creates the controls that tests and the control page use to change the server's behavior. The app doesn't know about
 * them.
 */
export const createServerControls = (clock: Clock, signIns: SignIns, clearSavedData: () => void) => {
  const delays = new Map<EndpointOrWildcard, number>();
  const faults = new Map<EndpointOrWildcard, Fault & { times: number }>();
  const unserved = new Set<string>();
  let requests: RecordedRequest[] = [];

  const controls = {
    /** Delays an endpoint. Responses then contain data from before the delay, and changes are saved after it. */
    delay: (endpoint: EndpointOrWildcard, ms: number) => void delays.set(endpoint, ms),
    /** Makes the next responses of an endpoint fail. */
    fault: (
      endpoint: EndpointOrWildcard,
      kind: FaultKind,
      { times = 1, errorCode }: { times?: number; errorCode?: string } = {},
    ) => void faults.set(endpoint, { kind, times, errorCode }),
    clock: clock.set,
    advance: clock.advance,
    /** Sets the clock to the next kick-off of the game that is always live. */
    restartGame: (sport: Sport) => clock.set(getWorld(sport).nextRun(clock.now())),
    tokenLife: signIns.tokenLife,
    /** Returns the latest requests to an endpoint, or to all of them, oldest first. */
    requests: (endpoint?: Endpoint) => requests.filter(({ endpoints }) => !endpoint || endpoints.includes(endpoint)),
    /** Returns the requests that no route serves, and the fields that a route received but didn't read. */
    unserved: () => [...unserved],
    /** Restores the initial saved data, sign-ins, faults, delays and time. */
    reset: () => {
      clock.reset();
      signIns.reset();
      clearSavedData();
      for (const collection of [delays, faults, unserved]) collection.clear();
      requests = [];
    },
  };

  /** Records a request. Like the functions below, it is only called by the server. */
  const note = (request: RecordedRequest) => {
    requests = [...requests.slice(1 - MAX_RECORDED_REQUESTS), request];
  };
  const noteUnserved = (description: string) => void unserved.add(description);
  const addWildcard = (endpoints: Endpoint[]): EndpointOrWildcard[] => [...endpoints, ENDPOINT_WILDCARD];
  const delayOf = (endpoints: Endpoint[]) => Math.max(...addWildcard(endpoints).map((name) => delays.get(name) ?? 0));
  const takeFault = (endpoints: Endpoint[]): Fault | undefined => {
    const name = addWildcard(endpoints).find((candidate) => faults.get(candidate)?.times);
    const fault = name && faults.get(name);
    if (fault) fault.times--;
    return fault;
  };
  return { controls, note, noteUnserved, delayOf, takeFault };
};
export type ServerControls = ReturnType<typeof createServerControls>['controls'];
