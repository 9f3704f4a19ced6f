import { GameScore } from '@/components/games/GameScore';
import { ImpactScore } from '@/components/players/ImpactScore';
import { LANDING_PAGE_DISPLAYED_BATCH } from '@/constants/analysis';
import { LandingPageTiles, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { useWrite } from '@/hooks/useWrite';
import { Titled } from '@/kit/text/Titled';
import type { ImpactPlayerRecord } from '@/records/analysis';
import { selectImpactPlayerSelectedTournament } from '@/store/analysis/impactPlayersSelectors';
import { selectImpactPlayersTileAnswer, selectLandingPageImpactPlayer } from '@/store/gameweeks/landingPageSelectors';
import { useAppSelector } from '@/store/store';
import { EmptyTile } from './EmptyTile';
import { PlayerCell } from './PlayerCell';
import { TileOfThree } from './TileOfThree';
import { useTileData } from './useTileData';

/** To the players who have done most for those who entered them in a tournament. */
export const ImpactPlayersLink = () => {
  const write = useWrite();
  const answer = useAppSelector(selectImpactPlayersTileAnswer);
  const players = useAppSelector(selectLandingPageImpactPlayer);
  const tournament = useAppSelector(selectImpactPlayerSelectedTournament);
  const isChosen = useAppSelector((state) => state.impactPlayersPref.isTournamentChosen);
  return (
    <TileOfThree
      title="gwCenter.landing.impactPlayers"
      page="ImpactPlayers"
      disabled={answer === 'awaited'}
      subtitle={tournament && `${write('gwCenter.landing.impactPlayersDescription')} ${tournament.DisplayName ?? ''}`}
      to={useTileData(LandingPageTiles.TileImpactPlayers, answer)}
      cells={players.slice(0, LANDING_PAGE_DISPLAYED_BATCH).map((item) => (
        <LandingPageImpactPlayer key={item.id} item={item} />
      ))}
      none={<EmptyTile title="gwCenter.landing.impactPlayers" narrowedOn={isChosen ? 'ImpactPlayers' : undefined} />}
    />
  );
};

const LandingPageImpactPlayer = ({ item: { player, game, game_stats, impactScore } }: { item: ImpactPlayerRecord }) => {
  const write = useWrite();
  const { Status, GameTime } = game.game;
  const isHome = !!game.home_team_id && [player.TeamId, player.NationalTeam].includes(game.home_team_id);
  const isToCome = Status !== undefined && NOT_STARTED_GAME_STATUSES.includes(Status);
  return (
    <PlayerCell player={player} game={game} isHome={isHome}>
      <Titled title={write('gwCenter.impactPlayers.legendTitle.impact')}>
        <ImpactScore size="small" score={impactScore} />
      </Titled>
      <Titled title={write('gwCenter.impactPlayers.legendTitle.score')}>
        <GameScore score={game_stats?.stats?.VX5Score} gameStatus={Status} gameTime={isToCome ? GameTime : undefined} />
      </Titled>
    </PlayerCell>
  );
};
