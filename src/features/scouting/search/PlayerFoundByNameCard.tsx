import { PLAYER_FOUND_CARD_HEIGHT } from '@/features/scouting/scoutingSizes';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { getPositionName } from '@/i18n/positionNames';
import type { PlayerWithTeamRecord } from '@/records/scouting';
import { upperFirst } from '@/utils/upperFirst';
import { FoundPlayerAvatar, FoundRow } from './FoundRow';

/** A player who was found by his name, or looked at before. */
export const PlayerFoundByNameCard = ({
  playerWithTeam: { player, team },
}: {
  playerWithTeam: PlayerWithTeamRecord;
}) => {
  const push = useNavigationPush();
  const { PlayerId: id, DisplayName = '', Avatar, Age, Position, Sport } = player;
  return (
    <FoundRow
      height={PLAYER_FOUND_CARD_HEIGHT}
      picture={<FoundPlayerAvatar avatar={Avatar} sport={Sport} />}
      name={DisplayName}
      note={[upperFirst(getPositionName(Position)), Age, team?.ClubName].filter(Boolean).join(' - ')}
      clubPictureUrl={team?.PictureUrl ?? ''}
      onPress={() => push('SelectedPlayer', { id })}
    />
  );
};
