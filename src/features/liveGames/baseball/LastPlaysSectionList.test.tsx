import { fireEvent, screen } from '@testing-library/react-native';
import { LiveGameContainer } from '@/features/liveGames/LiveGameContainer';
import { onWebSocketEvent } from '@/store/realTime/channels';
import { createStore } from '@/store/store';
import { render } from '@/testing/render';
import { LastPlaysSectionList } from './LastPlaysSectionList';

// Uses the real ScrollView, because the mock doesn't remount its content when a refresh control is added or removed.
jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView');

/** Renders all plays and expands an inning. Returns a function that sets `refreshAllowed`. */
const renderExpandedInning = () => {
  const store = createStore();
  const receiveEvent = (eventName: string, eventData: object) => store.dispatch(onWebSocketEvent(eventName, eventData));
  receiveEvent('mlb_live_event', { GameId: '12', InningDetails: [{}] });
  for (const [sequence_number, description] of ['walks', 'strikes out'].entries()) {
    const at_bat = { id: description, sequence_number, hitter_id: 'h', pitcher_id: 'p', description };
    receiveEvent('mlb_live_new_at_bat', { game_id: '12', half: 'T', inning: 1, at_bat });
    receiveEvent('mlb_live_new_pitch', { game_id: '12', at_bat_id: description, pitch: { id: '1', type: 'pitch' } });
  }
  const createPlaysList = (refreshAllowed: boolean) => (
    <LiveGameContainer refreshAllowed={refreshAllowed} onRefresh={async () => {}}>
      <LastPlaysSectionList gameId="12" />
    </LiveGameContainer>
  );
  const { rerender } = render(createPlaysList(false), store);
  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  fireEvent.press(screen.getByText(/Top 1st/));
  return (refreshAllowed: boolean) => rerender(createPlaysList(refreshAllowed));
};

test('renders plays as direct children of the scroll view, so that it can keep its scroll position', () => {
  renderExpandedInning();
  const [content] = [screen.toJSON()].flat().flatMap((view) => view?.children?.at(-1) ?? []);
  const children = typeof content === 'object' ? (content.children ?? []).map((child) => JSON.stringify(child)) : [];
  expect(children.filter((child) => /walks|strikes out/.test(child)).length).toBe(2);
});

test('keeps an inning expanded when pull-to-refresh is enabled or disabled', () => {
  const setRefreshAllowed = renderExpandedInning();
  for (const isAllowed of [true, false]) {
    setRefreshAllowed(isAllowed);
    expect(screen.getByText('walks')).toBeTruthy();
  }
});
