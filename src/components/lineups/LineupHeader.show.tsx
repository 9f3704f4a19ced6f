import { Sports } from '@/constants/sports';
import { ThemedView } from '@/kit/themed/ThemedView';
import { getRankColorRefSimple } from '@/theme/statColors';
import { LineupHeader, type LineupHeaderProps } from './LineupHeader';
import { LineupsItemCardSkeleton } from './LineupsItemCardSkeleton';
import { BuiltInLogo } from './TournamentLogo';
import { tournamentsIcons } from './tournamentsIcons';

const encodedLogo = encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><circle cx="4.5" cy="4.5" r="4" fill="#0375DE"/></svg>',
);
const headerProps: LineupHeaderProps = {
  tournamentName: 'Champion Europe',
  tournamentLogo: `data:image/svg+xml,${encodedLogo}`,
  sport: Sports.VexaloFootball,
  pts: 54.25,
  rank: 4,
  rankColorRef: getRankColorRefSimple(true),
};
const renderHeader = (props: Partial<LineupHeaderProps>) => (
  <ThemedView style={{ borderRadius: 8, paddingHorizontal: 12, width: '100%' }}>
    <LineupHeader {...headerProps} {...props} />
  </ThemedView>
);

export default {
  'with all details, small, while sharing, with a share button': (
    <>
      {renderHeader({ divisionName: 2, rarity: 'super_rare', thresholdTarget: 250 })}
      {renderHeader({ small: true, rank: 1250, rankColorRef: getRankColorRefSimple(false) })}
      {renderHeader({ sharing: true, managerNickname: 'Marie Orvelin of the Northern Lights' })}
      {renderHeader({
        showHideBtn: false,
        tournamentName: 'Global Under Twenty-One Super Rare Championship of Europe',
      })}
    </>
  ),
  'card skeleton': <LineupsItemCardSkeleton />,
  'built-in logos on iOS': [...tournamentsIcons].map(([name, icon]) => <BuiltInLogo key={name} {...icon} />),
};
