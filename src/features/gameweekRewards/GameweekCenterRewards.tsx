import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { SearchHeader } from '@/components/gameweeks/SearchHeader';
import { PageTabs } from '@/components/PageTabs';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  searchByNameDisabled,
  setSearchByNameEnabled,
  setSearchByNameInput,
} from '@/store/gameweekRewards/rewardsPrefSlice';
import {
  selectGameweekCenterRewardsSearchInput,
  selectGameweekCenterRewardsSearchInputEnabled,
} from '@/store/gameweekRewards/selectors';
import { selectLandingPageSentRewardsStats } from '@/store/gameweeks/landingPageSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { TabBoxes } from './TabBoxes';
import { TabCards } from './TabCards';

const TABS = [
  { title: 'gwCenter.rewards.tabs.cards', render: () => <TabCards /> },
  { title: 'gwCenter.rewards.tabs.boxes', render: () => <TabBoxes /> },
] as const;

const Header = () => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const isSearching = useAppSelector(selectGameweekCenterRewardsSearchInputEnabled);
  const text = useAppSelector(selectGameweekCenterRewardsSearchInput);
  const sent = useAppSelector(selectLandingPageSentRewardsStats);
  if (isSearching) {
    return (
      <SearchHeader
        placeholder={write('gwCenter.rewards.searchPlaceHolder')}
        text={text}
        setText={(input) => dispatch(setSearchByNameInput(input))}
        onClose={() => dispatch(searchByNameDisabled())}
      />
    );
  }
  return (
    <GameweekCenterPageHeader
      page="GameweekCenterRewards"
      title={write('gwCenter.landing.rewards')}
      displayGameweek={false}
      subTitle={
        sent &&
        `${sent.totalCards ?? 0} ${translate('gwCenter.landing.rewardsDistributed')} ${sent.totalBoxes ?? 0} ${translate('gwCenter.landing.boxesDistributed')}`
      }
      iconRight={{ icon: 'Search', onPress: () => dispatch(setSearchByNameEnabled(true)) }}
    />
  );
};

/** Everything that the gameweek has brought, and to whom. */
export const GameweekCenterRewards = () => (
  <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
    <CustomStatusbar />
    <Header />
    <StandardPageInnerContainer>
      <PageTabs tabs={TABS} />
    </StandardPageInnerContainer>
  </ThemedView>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
