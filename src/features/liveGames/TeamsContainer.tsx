import { StyleSheet, View } from 'react-native';
import { GameTeams } from '@/constants/liveGames';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { setLiveGamePageSelectedTab } from '@/store/liveGames/liveGamePageSlice';
import { selectLiveGameSelectedTab } from '@/store/liveGames/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { TEAMS_CONTAINER_HEIGHT } from '@/theme/liveGameSizes';

export interface TeamsContainerProps {
  gameId: string;
  homeDisplayName: string;
  awayDisplayName: string;
  /** Whether the bar is shown on top of a field or court. */
  isField?: boolean;
}

/** Lets the user choose which team of a basketball or baseball game is shown. */
export const TeamsContainer = ({ gameId, homeDisplayName, awayDisplayName, isField = false }: TeamsContainerProps) => {
  const dispatch = useAppDispatch();
  const selectedSide = useAppSelector((state) => selectLiveGameSelectedTab(state, gameId));
  const sides = [
    { side: GameTeams.home, name: homeDisplayName, style: styles.home },
    { side: GameTeams.away, name: awayDisplayName, style: styles.away },
  ];
  return (
    <View role="radiogroup" style={styles.bar}>
      {sides.map(({ side, name, style }) => (
        <ThemedTouchableOpacity
          key={side}
          role="radio"
          aria-checked={side === selectedSide}
          onPress={() => dispatch(setLiveGamePageSelectedTab({ id: gameId, selectedTab: side }))}
          backgroundColorRef="transparent"
          borderColorRef="white"
          style={[styles.side, style]}
        >
          {side === selectedSide ? (
            <Label size="large" colorRef={isField ? 'white' : 'onSurface'}>
              {name}
            </Label>
          ) : (
            <Body colorRef={isField ? 'white' : 'onSurfaceVariant'} style={isField && styles.faint}>
              {name}
            </Body>
          )}
        </ThemedTouchableOpacity>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: TEAMS_CONTAINER_HEIGHT, width: '100%' },
  side: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  home: { borderRightWidth: 1 },
  away: { borderLeftWidth: 1 },
  faint: { opacity: 0.3 },
});
