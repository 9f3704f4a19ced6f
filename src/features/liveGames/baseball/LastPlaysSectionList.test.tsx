import { fireEvent, screen } from '@testing-library/react-native';
import { LiveGameContainer } from '@/features/liveGames/LiveGameContainer';
import { onWebSocketEvent } from '@/store/realTime/channels';
import { createStore } from '@/store/store';
import { render } from '@/testing/render';
import { LastPlaysSectionList } from './LastPlaysSectionList';

// As phones have it, not as tests do: what it draws anew counts.
jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView');

/** Opens an inning among all plays. */
const openInning = () => {
  const store = createStore();
  const hear = (name: string, record: object) => store.dispatch(onWebSocketEvent(name, record));
  hear('mlb_live_event', { GameId: '12', InningDetails: [{}] });
  for (const [sequence_number, description] of ['walks', 'strikes out'].entries()) {
    const at_bat = { id: description, sequence_number, hitter_id: 'h', pitcher_id: 'p', description };
    hear('mlb_live_new_at_bat', { game_id: '12', half: 'T', inning: 1, at_bat });
    hear('mlb_live_new_pitch', { game_id: '12', at_bat_id: description, pitch: { id: '1', type: 'pitch' } });
  }
  const page = (refreshAllowed: boolean) => (
    <LiveGameContainer refreshAllowed={refreshAllowed} onRefresh={async () => {}}>
      <LastPlaysSectionList gameId="12" />
    </LiveGameContainer>
  );
  const { rerender } = render(page(false), store);
  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  fireEvent.press(screen.getByText(/Top 1st/));
  return (refreshAllowed: boolean) => rerender(page(refreshAllowed));
};

test('a phone can hold on to each play while new ones come: it knows only what stands right inside the page', () => {
  openInning();
  const [content] = [screen.toJSON()].flat().flatMap((view) => view?.children?.at(-1) ?? []);
  const parts = typeof content === 'object' ? (content.children ?? []).map((part) => JSON.stringify(part)) : [];
  expect(parts.filter((part) => /walks|strikes out/.test(part)).length).toBe(2);
});

test('an opened inning stays open while the connection breaks and the page can be pulled', () => {
  const allowRefresh = openInning();
  for (const isAllowed of [true, false]) {
    allowRefresh(isAllowed);
    expect(screen.getByText('walks')).toBeTruthy();
  }
});
