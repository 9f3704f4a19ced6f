import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { SearchHeader } from '@/components/gameweeks/SearchHeader';
import { FootballFullLineup } from '@/components/lineups/full/FootballFullLineup';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectFootballLineupsResults } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { FootballSummaryTile } from './list/FootballSummaryTile';
import { LineupsResultsFlatlist } from './list/LineupsResultsFlatlist';
import { useOwnLineupsListProps } from './list/useOwnLineupsListProps';
import { AutocompleteResults } from './search/AutocompleteResults';

/** The user's football lineups in the selected gameweek, with a search for other managers' lineups. */
export const FootballLineupsResults = () => {
  const t = useT();
  const listProps = useOwnLineupsListProps(Sports.VexaloFootball);
  const [isSearching, setIsSearching] = useState(false);
  const [searchText, setSearchText] = useState('');
  const endSearch = () => {
    setIsSearching(false);
    setSearchText('');
  };
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      {isSearching ? (
        <>
          <SearchHeader
            placeholder={t('gwCenter.managers.searchForAManager')}
            text={searchText}
            setText={setSearchText}
            onClose={endSearch}
          />
          <AutocompleteResults text={searchText.trim()} onPick={endSearch} />
        </>
      ) : (
        <>
          <LineupsHeader
            managerSlug={listProps.managerSlug}
            isLoaded={!listProps.loading && !listProps.failed}
            onSearch={() => setIsSearching(true)}
          />
          <StandardPageInnerContainer>
            <LineupsResultsFlatlist {...listProps} Tile={FootballSummaryTile} FullLineup={FootballFullLineup} />
          </StandardPageInnerContainer>
        </>
      )}
    </ThemedView>
  );
};

interface LineupsHeaderProps {
  managerSlug: string;
  /** Whether the lineups have loaded. Until then, a count of 0 isn't shown, because it may be wrong. */
  isLoaded: boolean;
  onSearch: () => void;
}

const LineupsHeader = ({ managerSlug, isLoaded, onSearch }: LineupsHeaderProps) => {
  const translate = useTranslate();
  const t = useT();
  const push = useNavigationPush();
  const lineupCount = useAppSelector((state) => selectFootballLineupsResults(state, managerSlug)?.lineupsCount) ?? 0;
  return (
    <GameweekCenterPageHeader
      page="Lineups"
      title={t('gwCenter.landing.vexaloResults')}
      subTitle={
        isLoaded || lineupCount
          ? `${lineupCount} ${translate('gwCenter.lineups.lineups', { count: lineupCount })}`
          : undefined
      }
      iconRight={{
        icon: 'Sort',
        label: t('gwCenter.lineups.sortBy'),
        onPress: () => push('LineupsSortOrder'),
      }}
      secondIconRight={{ icon: 'Search', onPress: onSearch }}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
