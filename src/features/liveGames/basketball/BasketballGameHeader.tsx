import { StyleSheet, View } from 'react-native';
import { GameStatus } from '@/constants/games';
import { hoursAndMinutes, longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useTranslate } from '@/hooks/useTranslate';
import { TeamImage } from '@/kit/images/TeamImage';
import { LiveCircle } from '@/kit/lists/LiveCircle';
import { Headline } from '@/kit/text/Headline';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { LiveBasketballGameDetailsRecord } from '@/records/basketballGames';
import {
  selectLiveBasketballGameDetailsById,
  selectLiveBasketballGameTeam,
} from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

const BASKETBALL_GAME_HEADER_HEIGHT = 120;

/** Shows both teams, the score, the game clock and the quarter. */
export const BasketballGameHeader = ({ gameId }: { gameId: string }) => {
  const game = useAppSelector((state) => selectLiveBasketballGameDetailsById(state, gameId));
  return (
    <ThemedView style={styles.header}>
      <TeamColumn gameId={gameId} team="home" />
      <View style={styles.middle}>{game && <BasketballScoreContainer game={game} />}</View>
      <TeamColumn gameId={gameId} team="away" />
    </ThemedView>
  );
};

const TeamColumn = ({ gameId, team: side }: { gameId: string; team: 'home' | 'away' }) => {
  const team = useAppSelector((state) => selectLiveBasketballGameTeam(state, gameId, side));
  return (
    <View style={styles.team}>
      {team && (
        <>
          <TeamImage source={team.PictureUrl} length={40} />
          <View style={styles.name}>
            <Label size="small" numberOfLines={2} adjustsFontSizeToFit style={styles.centred}>
              {team.DisplayName}
            </Label>
          </View>
        </>
      )}
    </View>
  );
};

const BasketballScoreContainer = ({ game }: { game: LiveBasketballGameDetailsRecord }) => {
  const translate = useTranslate();
  const getLocalizedDate = useGetLocalizedDate();
  const { Status, GameTime, HomeScore, AwayScore, LiveDetails } = game;
  const isInProgress = Status === GameStatus.inProgress;
  const isHalfTime = Status === GameStatus.halftime;
  const { clock, quarter, homeDetails, awayDetails } = LiveDetails ?? {};
  return (
    <>
      <View style={styles.time}>
        {(isInProgress || isHalfTime) && (
          <>
            <View style={styles.clock}>
              <LiveCircle />
              <Label size="small" colorRef="liveOnSurface">
                {isHalfTime ? translate('games.HT').toUpperCase() : clock}
              </Label>
            </View>
            {!!quarter && (
              <Label size="small" colorRef="onSurfaceVariant">
                {`Q${quarter}`}
              </Label>
            )}
          </>
        )}
      </View>
      {Status === GameStatus.scheduled ? (
        <View style={[styles.score, styles.date]}>
          <Label>{getLocalizedDate(GameTime, longLocalizedDate)}</Label>
          <Label>{getLocalizedDate(GameTime, hoursAndMinutes)}</Label>
        </View>
      ) : (
        <View style={styles.score}>
          <ScoreAndBonus
            home
            score={HomeScore}
            bonus={isInProgress && homeDetails?.bonus}
            hasPossession={isInProgress && homeDetails?.hasPossession}
          />
          <Headline> - </Headline>
          <ScoreAndBonus
            score={AwayScore}
            bonus={isInProgress && awayDetails?.bonus}
            hasPossession={isInProgress && awayDetails?.hasPossession}
          />
        </View>
      )}
    </>
  );
};

interface ScoreAndBonusProps {
  score?: number;
  /** Whether the team gets free throws for further fouls by the other team. */
  bonus?: boolean;
  hasPossession?: boolean;
  home?: boolean;
}
const ScoreAndBonus = ({ score = 0, bonus = false, hasPossession = false, home = false }: ScoreAndBonusProps) => (
  <View style={[styles.side, home && styles.home]}>
    <Headline {...singleLine}>{score}</Headline>
    <View style={[styles.marks, home && styles.homeMarks]}>
      {hasPossession && (
        <Label numberOfLines={1} style={styles.ball}>
          🏀
        </Label>
      )}
      {bonus && (
        <ThemedView backgroundColorRef="black" style={styles.bonus}>
          <Label size="small" colorRef="onSurfaceVariant" forceDark {...singleLine}>
            BONUS
          </Label>
        </ThemedView>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', height: BASKETBALL_GAME_HEADER_HEIGHT, paddingHorizontal: SPACING.xs, width: '100%' },
  middle: { alignItems: 'center', flex: 1.3, height: BASKETBALL_GAME_HEADER_HEIGHT },
  team: { alignItems: 'center', flex: 1, gap: SPACING.s, justifyContent: 'flex-end', paddingBottom: SPACING.m },
  name: { height: 25, paddingHorizontal: SPACING.m },
  centred: { textAlign: 'center' },
  time: { alignItems: 'center', gap: SPACING.xxxs, height: 55, justifyContent: 'center' },
  clock: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  score: { alignItems: 'flex-start', flexDirection: 'row', height: 65, width: '100%' },
  date: { alignItems: 'center', flexDirection: 'column', gap: SPACING.xxs },
  side: { alignItems: 'flex-start', flex: 1 },
  home: { alignItems: 'flex-end' },
  marks: { alignItems: 'center', flexDirection: 'row' },
  homeMarks: { flexDirection: 'row-reverse' },
  ball: { textAlign: 'center', width: 20 },
  bonus: { alignItems: 'center', borderRadius: BORDER_RADIUS.xxxs, height: 14, justifyContent: 'center', width: 36 },
});
