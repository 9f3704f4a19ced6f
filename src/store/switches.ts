import { createSlice, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { arrivalOf, momentOf } from './moments';

/** Nobody presses more often while an answer is on its way. */
const REMEMBERED = 50;
const types = new Set<string>();
const isSwitch = ({ type }: UnknownAction) => types.has(type);

/**
 * Names the actions by which the manager sets something, such as a pin, once the server has agreed:
 * `switches(pinGame.fulfilled)`. An answer to what was asked before takes none of it back, in whatever slices it is kept.
 * For actions that say how something is from now on: they are repeated after such an answer.
 */
export const switches = (...actions: readonly { type: string }[]) => {
  for (const { type } of actions) types.add(type);
};

/** What the manager has set lately. */
export const switchesSlice = createSlice({
  name: 'switches',
  initialState: { latest: [] as UnknownAction[] },
  reducers: {},
  extraReducers: (listen) =>
    listen.addMatcher(isSwitch, (state, action) => {
      state.latest = [...state.latest, action].slice(-REMEMBERED);
    }),
});

/** After a late answer, sets again what the manager has set since its question, in those slices that it has changed. */
export const keepSwitches =
  <State extends { switches: { latest: UnknownAction[] } }>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    const next = reducer(state, action);
    const moment = momentOf(action);
    if (!state || !moment || isSwitch(action)) return next;
    const since = next.switches.latest.filter((one) => (arrivalOf(one) ?? 0) > moment);
    if (!since.length) return next;
    const changed = (Object.keys(next) as (keyof State)[]).filter((name) => next[name] !== state[name]);
    const again = since.reduce(reducer, next);
    return { ...next, ...Object.fromEntries(changed.map((name) => [name, again[name]])) };
  };
