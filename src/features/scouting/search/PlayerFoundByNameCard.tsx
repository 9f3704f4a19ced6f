import { PLAYER_FOUND_CARD_HEIGHT } from '@/features/scouting/scoutingSizes';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { getPositionName } from '@/i18n/positionNames';
import type { PlayerWithTeamRecord } from '@/records/scouting';
import { upperFirst } from '@/utils/upperFirst';
import { SearchResultAvatar, SearchResultRow } from './SearchResultRow';

/** A player found by name or viewed recently. */
export const PlayerFoundByNameCard = ({
  playerWithTeam: { player, team },
}: {
  playerWithTeam: PlayerWithTeamRecord;
}) => {
  const push = useNavigationPush();
  const { PlayerId: id, DisplayName = '', Avatar, Age, Position, Sport } = player;
  return (
    <SearchResultRow
      height={PLAYER_FOUND_CARD_HEIGHT}
      picture={<SearchResultAvatar avatar={Avatar} sport={Sport} />}
      name={DisplayName}
      subtitle={[upperFirst(getPositionName(Position)), Age, team?.ClubName].filter(Boolean).join(' - ')}
      clubPictureUrl={team?.PictureUrl ?? ''}
      onPress={() => push('SelectedPlayer', { id })}
    />
  );
};
