import { GameScore } from '@/components/games/GameScore';
import { ImpactScore } from '@/components/players/ImpactScore';
import { LANDING_PAGE_DISPLAYED_BATCH } from '@/constants/analysis';
import { LandingPageTiles, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { useT } from '@/hooks/useT';
import { TitledValue } from '@/kit/text/TitledValue';
import type { ImpactPlayerRecord } from '@/records/analysis';
import { selectImpactPlayerSelectedTournament } from '@/store/analysis/impactPlayersSelectors';
import { selectImpactPlayersTileStatus, selectLandingPageImpactPlayer } from '@/store/gameweeks/landingPageSelectors';
import { useAppSelector } from '@/store/store';
import { EmptyTile } from './EmptyTile';
import { PlayerCell } from './PlayerCell';
import { ThreeItemTile } from './ThreeItemTile';
import { useTileRequest } from './useTileRequest';

/** Tile that links to a tournament's most used and influential players, and shows the first three. */
export const ImpactPlayersLink = () => {
  const t = useT();
  const status = useAppSelector(selectImpactPlayersTileStatus);
  const players = useAppSelector(selectLandingPageImpactPlayer);
  const tournament = useAppSelector(selectImpactPlayerSelectedTournament);
  const isTournamentChosen = useAppSelector((state) => state.impactPlayersPref.isTournamentChosen);
  return (
    <ThreeItemTile
      title="gwCenter.landing.impactPlayers"
      page="ImpactPlayers"
      disabled={status === 'pending'}
      subtitle={tournament && `${t('gwCenter.landing.impactPlayersDescription')} ${tournament.DisplayName ?? ''}`}
      request={useTileRequest(LandingPageTiles.TileImpactPlayers, status)}
      cells={players.slice(0, LANDING_PAGE_DISPLAYED_BATCH).map((item) => (
        <LandingPageImpactPlayer key={item.id} item={item} />
      ))}
      emptyState={
        <EmptyTile
          title="gwCenter.landing.impactPlayers"
          filterPage={isTournamentChosen ? 'ImpactPlayers' : undefined}
        />
      }
    />
  );
};

const LandingPageImpactPlayer = ({ item: { player, game, game_stats, impactScore } }: { item: ImpactPlayerRecord }) => {
  const t = useT();
  const { Status, GameTime } = game.game;
  const isHome = !!game.home_team_id && [player.TeamId, player.NationalTeam].includes(game.home_team_id);
  const isUpcoming = Status !== undefined && NOT_STARTED_GAME_STATUSES.includes(Status);
  return (
    <PlayerCell player={player} game={game} isHome={isHome}>
      <TitledValue title={t('gwCenter.impactPlayers.legendTitle.impact')}>
        <ImpactScore size="small" score={impactScore} />
      </TitledValue>
      <TitledValue title={t('gwCenter.impactPlayers.legendTitle.score')}>
        <GameScore
          score={game_stats?.stats?.VX5Score}
          gameStatus={Status}
          gameTime={isUpcoming ? GameTime : undefined}
        />
      </TitledValue>
    </PlayerCell>
  );
};
