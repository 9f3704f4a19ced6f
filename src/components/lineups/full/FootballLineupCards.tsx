import type { FootballLineupCard as CardInLineup } from '@/records/results';
import { FootballLineupCard, type FootballLineupCardProps } from './FootballLineupCard';

export interface FootballLineupCardsProps extends Pick<
  FootballLineupCardProps,
  'managerSlug' | 'managerNickname' | 'disabled' | 'small'
> {
  playersResults: readonly CardInLineup[];
}

export const FootballLineupCards = ({ playersResults, ...cardProps }: FootballLineupCardsProps) =>
  playersResults.map(
    ({ card, player, game, lineup_player }, index) =>
      card &&
      game &&
      lineup_player && (
        <FootballLineupCard
          key={`${player.PlayerId}-${index}`}
          card={card}
          player={player}
          gameId={game.GameId ?? ''}
          power={Number.parseFloat(lineup_player.Power)}
          captain={lineup_player.IsCaptain}
          {...cardProps}
        />
      ),
  );
