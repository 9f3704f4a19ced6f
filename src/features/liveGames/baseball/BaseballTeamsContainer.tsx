import { TeamsContainer } from '@/features/liveGames/TeamsContainer';
import { selectLiveBaseballGameAwayName, selectLiveBaseballGameHomeName } from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';

interface BaseballTeamsContainerProps {
  gameId: string;
  isBaseballField?: boolean;
}

/** Lets the user choose the team whose players, field and box score are shown. */
export const BaseballTeamsContainer = ({ gameId, isBaseballField = false }: BaseballTeamsContainerProps) => {
  const homeName = useAppSelector((state) => selectLiveBaseballGameHomeName(state, gameId));
  const awayName = useAppSelector((state) => selectLiveBaseballGameAwayName(state, gameId));
  return (
    <TeamsContainer gameId={gameId} homeDisplayName={homeName} awayDisplayName={awayName} isField={isBaseballField} />
  );
};
