import { createSlice, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { getArrivalNumber, getSequenceNumber } from './sequence';

/** Maximum number of stored changes. Higher than what a user can change while a request is pending. */
const MAX_STORED_CHANGES = 50;
const userChangeTypes = new Set<string>();
const isUserChange = ({ type }: UnknownAction) => userChangeTypes.has(type);

/**
 * Registers actions that confirm a change by the user, such as `registerUserChanges(togglePinWatchlist.fulfilled)`. Also
 * works for live events.
 * They are applied again after the response to an older request, so that it can't undo the change. Each action must
 * therefore set a value instead of toggling it.
 */
export const registerUserChanges = (...actions: readonly { type: string }[]) => {
  for (const { type } of actions) userChangeTypes.add(type);
};

export const userChangesSlice = createSlice({
  name: 'userChanges',
  initialState: { latest: [] as UnknownAction[] },
  reducers: {},
  extraReducers: (builder) =>
    builder.addMatcher(isUserChange, (state, action) => {
      state.latest = [...state.latest, action].slice(-MAX_STORED_CHANGES);
    }),
});

/**
 * If the response to an older request overwrites newer changes by the user, applies those changes again to the affected
 * slices.
 */
export const reapplyUserChanges =
  <State extends { userChanges: { latest: UnknownAction[] } }>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    const nextState = reducer(state, action);
    const sequence = getSequenceNumber(action);
    if (!state || !sequence || isUserChange(action)) return nextState;
    const newerChanges = nextState.userChanges.latest.filter((change) => (getArrivalNumber(change) ?? 0) > sequence);
    if (!newerChanges.length) return nextState;
    const changedSliceNames = (Object.keys(nextState) as (keyof State)[]).filter(
      (name) => nextState[name] !== state[name],
    );
    const reappliedState = newerChanges.reduce(reducer, nextState);
    return { ...nextState, ...Object.fromEntries(changedSliceNames.map((name) => [name, reappliedState[name]])) };
  };
