import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { SearchHeader } from '@/components/gameweeks/SearchHeader';
import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import { useFresh } from '@/hooks/useFresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectGameweekCenterSelectedGameWeekId } from '@/store/gameweeks/gameweekCenterSelectors';
import { pullLineupsResults, updateLineupsResults } from '@/store/results/lineupsOperations';
import { selectFootballLineupsResults } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectUserNickname, selectVexaloSlug } from '@/store/user/selectors';
import { upperFirst } from '@/utils/upperFirst';
import { FootballFullLineupRow } from './list/FootballFullLineupRow';
import { FootballLineupTile } from './list/FootballLineupTile';
import { LineupsResultsFlatlist } from './list/LineupsResultsFlatlist';
import { AutocompleteResults } from './search/AutocompleteResults';

/** The manager's football lineups of the selected gameweek; a search leads to those of others. */
export const FootballLineupsResults = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);
  const managerSlug = useAppSelector(selectVexaloSlug) ?? '';
  const managerNickname = useAppSelector(selectUserNickname);
  const { loading, hasFailed, refreshing } = useAppSelector((state) => state.footballLineupsResultsScreen);
  const [isSearching, setIsSearching] = useState(false);
  const [text, setText] = useState('');
  const endSearch = () => {
    setIsSearching(false);
    setText('');
  };
  useFresh(() => dispatch(updateLineupsResults(Sports.VexaloFootball)), GW_SCREEN_AUTO_REFRESH_INTERVAL, {
    reason: gameweekId,
    when: !!gameweekId,
  });
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      {isSearching ? (
        <>
          <SearchHeader
            placeholder={upperFirst(translate('gwCenter.managers.searchForAManager'))}
            text={text}
            setText={setText}
            onClose={endSearch}
          />
          <AutocompleteResults text={text} onPick={endSearch} />
        </>
      ) : (
        <>
          <LineupsHeader managerSlug={managerSlug} onSearch={() => setIsSearching(true)} />
          <StandardPageInnerContainer>
            <LineupsResultsFlatlist
              isUserLineups
              managerSlug={managerSlug}
              managerNickname={managerNickname}
              Tile={FootballLineupTile}
              FullLineup={FootballFullLineupRow}
              loading={loading}
              failed={hasFailed}
              refreshing={refreshing}
              onRefresh={() => void dispatch(pullLineupsResults(Sports.VexaloFootball))}
            />
          </StandardPageInnerContainer>
        </>
      )}
    </ThemedView>
  );
};

const LineupsHeader = ({ managerSlug, onSearch }: { managerSlug: string; onSearch: () => void }) => {
  const translate = useTranslate();
  const push = useNavigationPush();
  const count = useAppSelector((state) => selectFootballLineupsResults(state, managerSlug)?.lineupsCount);
  return (
    <GameweekCenterPageHeader
      page="Lineups"
      title={upperFirst(translate('gwCenter.landing.vexaloResults'))}
      subTitle={count === undefined ? undefined : `${count} ${translate('gwCenter.lineups.lineups', { count })}`}
      iconRight={{
        icon: 'Sort',
        label: upperFirst(translate('gwCenter.lineups.sortBy')),
        onPress: () => push('LineupsSortOrder'),
      }}
      secondIconRight={{ icon: 'Search', onPress: onSearch }}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
