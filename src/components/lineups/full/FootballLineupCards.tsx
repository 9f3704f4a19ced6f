import type { FootballLineupCard as CardInLineup } from '@/records/results';
import { FootballLineupCard, type FootballLineupCardProps } from './FootballLineupCard';

export interface FootballLineupCardsProps extends Pick<
  FootballLineupCardProps,
  'managerSlug' | 'managerNickname' | 'disabled' | 'small'
> {
  playersResults: readonly CardInLineup[];
}

/** The cards of a lineup, in the given order. */
export const FootballLineupCards = ({ playersResults, ...rest }: FootballLineupCardsProps) =>
  playersResults.map(
    ({ card, player, game, lineup_player }, i) =>
      card &&
      game &&
      lineup_player && (
        <FootballLineupCard
          key={`${player.PlayerId}-${i}`}
          card={card}
          player={player}
          gameId={game.GameId ?? ''}
          power={Number.parseFloat(lineup_player.Power)}
          captain={lineup_player.IsCaptain}
          {...rest}
        />
      ),
  );
