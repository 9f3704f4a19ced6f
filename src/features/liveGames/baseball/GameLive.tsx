import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LiveGameContainer, type LiveGameScrollProps } from '@/features/liveGames/LiveGameContainer';
import { useT } from '@/hooks/useT';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { Label } from '@/kit/text/Label';
import { layout, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { BaseballField } from './BaseballField';
import { BaseballPlayersOnField } from './BaseballPlayersOnField';
import { BottomField } from './BottomField';
import { DashedLine } from './DashedLine';
import { LastPlaysSectionList } from './LastPlaysSectionList';
import { PlayersSectionList } from './PlayersSectionList';

type ListName = 'players' | 'lastPlays';

/** Live tab of a baseball game, with the current at-bat on the field and a list of players or plays below it. */
export const GameLive = ({ gameId, ...scrollProps }: LiveGameScrollProps & { gameId: string }) => {
  const t = useT();
  const [selectedList, setSelectedList] = useState<ListName>('players');
  return (
    <LiveGameContainer {...scrollProps} style={styles.page}>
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
            { name: t('gwCenter.liveGame.players'), value: 'players' as const },
            { name: t('gwCenter.liveGame.lastPlays'), value: 'lastPlays' as const },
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
