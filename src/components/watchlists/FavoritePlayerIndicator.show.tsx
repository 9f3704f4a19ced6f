import { useEffect } from 'react';
import { ThemedView } from '@/components/themed/ThemedView';
import { useAppDispatch } from '@/store/store';
import { setFavoritePlayers } from '@/store/watchlists/favoritePlayersSlice';
import { FavoritePlayerIndicator, type FavoritePlayerIndicatorProps } from './FavoritePlayerIndicator';

const PLAYERS = [
  { id: 'shown on', isFavorite: true },
  { id: 'shown off', isFavorite: false },
];

const Hearts = (look: Omit<FavoritePlayerIndicatorProps, 'playerId' | 'playerName'>) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setFavoritePlayers(PLAYERS));
  }, [dispatch]);
  return PLAYERS.map(({ id }) => <FavoritePlayerIndicator key={id} {...look} playerId={id} playerName="Milo" />);
};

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
