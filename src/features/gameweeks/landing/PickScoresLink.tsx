import { Cost } from '@/components/players/Cost';
import { PickScore } from '@/components/players/PickScore';
import { LandingPageTiles } from '@/constants/games';
import { useT } from '@/hooks/useT';
import { TitledValue } from '@/kit/text/TitledValue';
import type { PickScoreRecord } from '@/records/analysis';
import {
  selectGameOfTeam,
  selectPickScoreSelectedEligibleCompetitionName,
  selectPickScoresTileStatus,
  selectArePickScoresFiltered,
  selectSortedPickScoreForLandingPage,
} from '@/store/analysis/pickScoresSelectors';
import { useAppSelector } from '@/store/store';
import { EmptyTile } from './EmptyTile';
import { PlayerCell } from './PlayerCell';
import { ThreeItemTile } from './ThreeItemTile';
import { useTileRequest } from './useTileRequest';

/**
 * Tile that links to the pick scores and shows the three best. A pick score rates how good a choice a player is for the
 * gameweek.
 */
export const PickScoresLink = () => {
  const t = useT();
  const status = useAppSelector(selectPickScoresTileStatus);
  const pickScores = useAppSelector(selectSortedPickScoreForLandingPage);
  const competitionFilterLabel = useAppSelector(selectPickScoreSelectedEligibleCompetitionName);
  const isFiltered = useAppSelector(selectArePickScoresFiltered);
  return (
    <ThreeItemTile
      title="gwCenter.landing.gameweekAnalysis"
      page="GameweekAnalysis"
      subtitle={`${t('gwCenter.landing.pickScoreDescription')} ${competitionFilterLabel}`}
      isSubtitleCropped
      request={useTileRequest(LandingPageTiles.TilePickScores, status)}
      cells={pickScores.map((item) => (
        <LandingPagePickScore key={item.id} item={item} />
      ))}
      emptyState={
        <EmptyTile title="gwCenter.landing.gameweekAnalysis" filterPage={isFiltered ? 'GameweekAnalysis' : undefined} />
      }
    />
  );
};

const LandingPagePickScore = ({ item: { player, teamId, cost, pickScore } }: { item: PickScoreRecord }) => {
  const t = useT();
  const game = useAppSelector((state) => selectGameOfTeam(state, teamId));
  return (
    <PlayerCell player={player} game={game} isHome={!!game && game.home_team_id === teamId}>
      <TitledValue title={t('lineupBuilder.selection.legendTitle.cost')}>
        <Cost small cost={cost} />
      </TitledValue>
      <TitledValue title={t('lineupBuilder.selection.legendTitle.pickScore')}>
        <PickScore pickScore={pickScore.score} />
      </TitledValue>
    </PlayerCell>
  );
};
