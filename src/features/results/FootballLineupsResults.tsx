import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { SearchHeader } from '@/components/gameweeks/SearchHeader';
import { FootballFullLineup } from '@/components/lineups/full/FootballFullLineup';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectFootballLineupsResults } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { FootballLineupTile } from './list/FootballLineupTile';
import { LineupsResultsFlatlist } from './list/LineupsResultsFlatlist';
import { useOwnLineups } from './list/useOwnLineups';
import { AutocompleteResults } from './search/AutocompleteResults';

/** The manager's football lineups of the selected gameweek; a search leads to those of others. */
export const FootballLineupsResults = () => {
  const write = useWrite();
  const lineups = useOwnLineups(Sports.VexaloFootball);
  const [isSearching, setIsSearching] = useState(false);
  const [text, setText] = useState('');
  const endSearch = () => {
    setIsSearching(false);
    setText('');
  };
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      {isSearching ? (
        <>
          <SearchHeader
            placeholder={write('gwCenter.managers.searchForAManager')}
            text={text}
            setText={setText}
            onClose={endSearch}
          />
          <AutocompleteResults text={text.trim()} onPick={endSearch} />
        </>
      ) : (
        <>
          <LineupsHeader
            managerSlug={lineups.managerSlug}
            isKnown={!lineups.loading && !lineups.failed}
            onSearch={() => setIsSearching(true)}
          />
          <StandardPageInnerContainer>
            <LineupsResultsFlatlist {...lineups} Tile={FootballLineupTile} FullLineup={FootballFullLineup} />
          </StandardPageInnerContainer>
        </>
      )}
    </ThemedView>
  );
};

interface LineupsHeaderProps {
  managerSlug: string;
  /** How many lineups he has. */
  isKnown: boolean;
  onSearch: () => void;
}

const LineupsHeader = ({ managerSlug, isKnown, onSearch }: LineupsHeaderProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const push = useNavigationPush();
  const count = useAppSelector((state) => selectFootballLineupsResults(state, managerSlug)?.lineupsCount) ?? 0;
  return (
    <GameweekCenterPageHeader
      page="Lineups"
      title={write('gwCenter.landing.vexaloResults')}
      subTitle={isKnown || count ? `${count} ${translate('gwCenter.lineups.lineups', { count })}` : undefined}
      iconRight={{
        icon: 'Sort',
        label: write('gwCenter.lineups.sortBy'),
        onPress: () => push('LineupsSortOrder'),
      }}
      secondIconRight={{ icon: 'Search', onPress: onSearch }}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
