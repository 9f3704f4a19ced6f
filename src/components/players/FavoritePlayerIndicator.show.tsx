import { ThemedView } from '@/kit/themed/ThemedView';
import { FavoritePlayerIndicator } from './FavoritePlayerIndicator';
import type { PlayerToggleLook } from './PlayerToggle';

/** Of these two players the first is in one of Marie's watchlists. */
const Hearts = (look: Omit<PlayerToggleLook, 'playerId' | 'playerName'>) =>
  ['p00005', 'p00006'].map((id) => <FavoritePlayerIndicator key={id} {...look} playerId={id} playerName="Milo" />);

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
