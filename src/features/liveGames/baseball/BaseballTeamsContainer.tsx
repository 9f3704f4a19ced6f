import { TeamsContainer } from '@/features/liveGames/TeamsContainer';
import { selectLiveBaseballGameAwayName, selectLiveBaseballGameHomeName } from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';

interface BaseballTeamsContainerProps {
  gameId: string;
  isBaseballField?: boolean;
}

/** Chooses the side that players, field and box score show. */
export const BaseballTeamsContainer = ({ gameId, isBaseballField = false }: BaseballTeamsContainerProps) => {
  const home = useAppSelector((state) => selectLiveBaseballGameHomeName(state, gameId));
  const away = useAppSelector((state) => selectLiveBaseballGameAwayName(state, gameId));
  return <TeamsContainer gameId={gameId} homeDisplayName={home} awayDisplayName={away} isField={isBaseballField} />;
};
