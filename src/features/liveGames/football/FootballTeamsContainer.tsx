import { StyleSheet, View } from 'react-native';
import { GameTeams } from '@/constants/liveGames';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { SegmentedButtonV2 } from '@/kit/buttons/SegmentedButtonV2';
import { Quillbit } from '@/kit/icons/Quillbit';
import { ThemedView } from '@/kit/themed/ThemedView';
import { setLiveGamePageSelectedTab } from '@/store/liveGames/liveGamePageSlice';
import { selectLiveFootballGameFormation, selectLiveGameSelectedTab } from '@/store/liveGames/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { TEAMS_CONTAINER_HEIGHT } from '@/theme/liveGameSizes';
import { SPACING } from '@/theme/sizes';

export interface FootballTeamsContainerProps {
  gameId: string;
  homeDisplayName?: string;
  awayDisplayName?: string;
}

/** Lets the user choose the team shown on the pitch below, and displays its formation. */
export const FootballTeamsContainer = ({
  gameId,
  homeDisplayName = '',
  awayDisplayName = '',
}: FootballTeamsContainerProps) => {
  const dispatch = useAppDispatch();
  const formation = useAppSelector((state) => selectLiveFootballGameFormation(state, gameId));
  return (
    <ThemedView backgroundColorRef="graphicGrassFieldBackground" style={styles.bar}>
      <View style={[styles.end, styles.left]}>
        <GameFieldWatermark />
      </View>
      <SegmentedButtonV2
        small
        neutralTransparent
        itemWidth={66}
        data={[
          { name: homeDisplayName, value: GameTeams.home },
          { name: awayDisplayName, value: GameTeams.away },
        ]}
        selectedItem={useAppSelector((state) => selectLiveGameSelectedTab(state, gameId))}
        onPressItem={(selectedTab) => dispatch(setLiveGamePageSelectedTab({ id: gameId, selectedTab }))}
      />
      {!!formation && (
        <View style={[styles.end, styles.right]}>
          <DefaultTag emphasizedTransparent label={formation} />
        </View>
      )}
    </ThemedView>
  );
};

/** The app's logo, as if painted on the grass. */
const GameFieldWatermark = () => (
  <View style={styles.watermark}>
    <Quillbit width={17} height={23} />
  </View>
);

const styles = StyleSheet.create({
  bar: { alignItems: 'center', height: TEAMS_CONTAINER_HEIGHT, justifyContent: 'center', width: '100%' },
  end: { bottom: 0, justifyContent: 'center', position: 'absolute', top: 0 },
  left: { left: SPACING.m },
  right: { right: SPACING.m },
  watermark: { opacity: 0.5 },
});
