import { GamesLoadingSkeleton } from './GamesLoadingSkeleton';
import { SectionListHeader } from './SectionListHeader';

export default {
  'above the games of a day': (
    <>
      <SectionListHeader type="pinnedGames" numberOfGames={1} />
      <SectionListHeader type="allGames" numberOfGames={12} />
    </>
  ),
  loading: <GamesLoadingSkeleton />,
};
