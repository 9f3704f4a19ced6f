import { createSlice, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { arrivalOf, momentOf } from './moments';

/** No answer is on its way for as long as the manager takes to press that often. */
const REMEMBERED = 50;
const types = new Set<string>();
const isSwitch = ({ type }: UnknownAction) => types.has(type);

/**
 * Names the actions by which the manager sets something, such as a pin, once the server has agreed: `switches(pinGame.fulfilled)`.
 * It then holds against every answer to what was asked before, in whatever slices keep it. For actions that say what is
 * so from now on, and may therefore be repeated.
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

/** After a late answer, sets again what the manager has set since it was asked for, in those slices that it has changed. */
export const keepSwitches =
  <State extends { switches: { latest: UnknownAction[] } }>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    const next = reducer(state, action);
    const asked = momentOf(action);
    if (!state || !asked || isSwitch(action)) return next;
    const since = next.switches.latest.filter((one) => (arrivalOf(one) ?? 0) > asked);
    if (!since.length) return next;
    const again = since.reduce(reducer, next);
    const isUntouched = (name: string) => next[name as keyof State] === state[name as keyof State];
    const untouched = Object.keys(next).filter(isUntouched);
    return { ...again, ...Object.fromEntries(untouched.map((name) => [name, next[name as keyof State]])) };
  };
