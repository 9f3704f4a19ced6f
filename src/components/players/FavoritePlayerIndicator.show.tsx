import { ThemedView } from '@/kit/themed/ThemedView';
import { FavoritePlayerIndicator } from './FavoritePlayerIndicator';
import type { PlayerToggleOptions } from './PlayerToggle';

/** One heart that is on and one that is off, because only the first player is in one of the user's watchlists. */
const Hearts = (toggleProps: Omit<PlayerToggleOptions, 'playerId' | 'playerName'>) =>
  ['p00005', 'p00006'].map((id) => (
    <FavoritePlayerIndicator key={id} {...toggleProps} playerId={id} playerName="Milo" />
  ));

export default {
  'on and off': <Hearts />,
  small: <Hearts small neutralOpaqueBackground />,
  'top bars': <Hearts mono />,
  'on pictures': (
    <ThemedView backgroundColorRef="black" style={{ flexDirection: 'row' }}>
      <Hearts white />
    </ThemedView>
  ),
};
