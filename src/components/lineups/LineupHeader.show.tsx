import { Sports } from '@/constants/sports';
import { ThemedView } from '@/kit/themed/ThemedView';
import { getRankColorRefSimple } from '@/theme/figureColors';
import { LineupHeader, type LineupHeaderProps } from './LineupHeader';
import { LineupsItemCardSkeleton } from './LineupsItemCardSkeleton';
import { DrawnLogo } from './TournamentLogo';
import { tournamentsIcons } from './tournamentsIcons';

const logo = encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><circle cx="4.5" cy="4.5" r="4" fill="#0375DE"/></svg>',
);
const lineup: LineupHeaderProps = {
  tournamentName: 'Champion Europe',
  tournamentLogo: `data:image/svg+xml,${logo}`,
  sport: Sports.VexaloFootball,
  pts: 54.25,
  rank: 4,
  rankColorRef: getRankColorRefSimple(true),
};
const card = (props: Partial<LineupHeaderProps>) => (
  <ThemedView style={{ borderRadius: 8, paddingHorizontal: 12, width: '100%' }}>
    <LineupHeader {...lineup} {...props} />
  </ThemedView>
);

export default {
  'with all it can say, small, being shared, to be shared': (
    <>
      {card({ divisionName: 2, rarity: 'super_rare', thresholdTarget: 250 })}
      {card({ small: true, rank: 1250, rankColorRef: getRankColorRefSimple(false) })}
      {card({ sharing: true, managerNickname: 'Marie Orvelin of the Northern Lights' })}
      {card({ showHideBtn: false, tournamentName: 'Global Under Twenty-One Super Rare Championship of Europe' })}
    </>
  ),
  'a card that loads': <LineupsItemCardSkeleton />,
  'the logos that iPhones draw': [...tournamentsIcons].map(([name, drawn]) => <DrawnLogo key={name} {...drawn} />),
};
