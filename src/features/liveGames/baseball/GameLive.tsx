import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LiveGameContainer, type LiveGameScroll } from '@/features/liveGames/LiveGameContainer';
import { useWrite } from '@/hooks/useWrite';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { Label } from '@/kit/text/Label';
import { layout, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { BaseballField } from './BaseballField';
import { BaseballPlayersOnField } from './BaseballPlayersOnField';
import { BottomField } from './BottomField';
import { DashedLine } from './DashedLine';
import { LastPlaysSectionList } from './LastPlaysSectionList';
import { PlayersSectionList } from './PlayersSectionList';

type List = 'players' | 'lastPlays';

/** The at-bat on the field, and below it the players or the plays. */
export const GameLive = ({ gameId, ...scroll }: LiveGameScroll & { gameId: string }) => {
  const write = useWrite();
  const [selectedList, setSelectedList] = useState<List>('players');
  return (
    <LiveGameContainer {...scroll} style={styles.page}>
      <View style={styles.top}>
        <View style={styles.field}>
          <BaseballField />
          <View style={styles.line}>
            <DashedLine />
          </View>
          <BottomField gameId={gameId} />
          <BaseballPlayersOnField gameId={gameId} />
          <View style={styles.hitter}>
            <Label size="small" colorRef="black">
              HITTER
            </Label>
          </View>
        </View>
        <SegmentedButton
          data={[
            { name: write('gwCenter.liveGame.players'), value: 'players' as const },
            { name: write('gwCenter.liveGame.lastPlays'), value: 'lastPlays' as const },
          ]}
          selectedItem={selectedList}
          onPressItem={setSelectedList}
        />
      </View>
      {selectedList === 'players' ? <PlayersSectionList gameId={gameId} /> : <LastPlaysSectionList gameId={gameId} />}
    </LiveGameContainer>
  );
};

const styles = StyleSheet.create({
  page: {
    paddingBottom: layout.bottomInset + SPACING.l,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: SPACING.l,
  },
  top: { gap: SPACING.l, paddingBottom: SPACING.l },
  field: { alignItems: 'center', overflow: 'hidden' },
  line: { position: 'absolute', top: 302, width: '100%' },
  hitter: {
    alignItems: 'center',
    backgroundColor: 'white',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 14,
    justifyContent: 'center',
    position: 'absolute',
    top: 296,
    width: 44,
  },
});
