import { Sports } from '@/constants/sports';
import { AutocompleteSearchTypes } from '@/constants/watchlists';
import { AUTOCOMPLETE_RESULT_CARD_HEIGHT } from '@/features/scouting/scoutingSizes';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { TeamImage } from '@/kit/images/TeamImage';
import type { AutocompleteResultRecord } from '@/records/scouting';
import { leaveAutocomplete } from '@/store/scouting/finderOperations';
import { resetPlayerFinder } from '@/store/scouting/playerFinderSlice';
import { useAppDispatch } from '@/store/store';
import { FoundPlayerAvatar, FoundRow } from './FoundRow';

/** A player or a club that was found while one types. Opening it ends the search. */
export const AutocompleteResultCard = ({ item }: { item: AutocompleteResultRecord }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const write = useWrite();
  const { item_id: id, item_name: name, item_type, Picture } = item;
  const sport = item.sport || Sports.VexaloFootball;
  const isPlayer = item_type === AutocompleteSearchTypes.Player;
  const open = () => {
    if (isPlayer) push('SelectedPlayer', { id });
    else push('TeamPage', { teamId: id, sport });
    dispatch(resetPlayerFinder());
    dispatch(leaveAutocomplete());
  };
  return (
    <FoundRow
      height={AUTOCOMPLETE_RESULT_CARD_HEIGHT}
      picture={
        isPlayer ? <FoundPlayerAvatar avatar={Picture} sport={sport} /> : <TeamImage source={Picture} length={40} />
      }
      name={name}
      note={isPlayer ? (item.TeamName ?? '') : write(`sports.${sport}`)}
      clubPictureUrl={isPlayer ? (item.TeamPictureUrl ?? '') : undefined}
      onPress={open}
    />
  );
};
