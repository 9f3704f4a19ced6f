import { Sports } from '@/constants/sports';
import { AutocompleteSearchTypes } from '@/constants/watchlists';
import { AUTOCOMPLETE_RESULT_CARD_HEIGHT } from '@/features/scouting/scoutingSizes';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { TeamImage } from '@/kit/images/TeamImage';
import type { AutocompleteResultRecord } from '@/records/scouting';
import { leaveAutocomplete } from '@/store/scouting/finderOperations';
import { resetPlayerFinder } from '@/store/scouting/playerFinderSlice';
import { useAppDispatch } from '@/store/store';
import { SearchResultAvatar, SearchResultRow } from './SearchResultRow';

/** A player or club in the autocomplete results. Opening it ends the search. */
export const AutocompleteResultCard = ({ item }: { item: AutocompleteResultRecord }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const t = useT();
  const { item_id: id, item_name: name, item_type, Picture } = item;
  const sport = item.sport || Sports.VexaloFootball;
  const isPlayer = item_type === AutocompleteSearchTypes.Player;
  const openResult = () => {
    if (isPlayer) push('SelectedPlayer', { id });
    else push('TeamPage', { teamId: id, sport });
    dispatch(resetPlayerFinder());
    dispatch(leaveAutocomplete());
  };
  return (
    <SearchResultRow
      height={AUTOCOMPLETE_RESULT_CARD_HEIGHT}
      picture={
        isPlayer ? <SearchResultAvatar avatar={Picture} sport={sport} /> : <TeamImage source={Picture} length={40} />
      }
      name={name}
      subtitle={isPlayer ? (item.TeamName ?? '') : t(`sports.${sport}`)}
      clubPictureUrl={isPlayer ? (item.TeamPictureUrl ?? '') : undefined}
      onPress={openResult}
    />
  );
};
