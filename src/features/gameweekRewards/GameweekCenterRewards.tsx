import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { SearchHeader } from '@/components/gameweeks/SearchHeader';
import { PageTabs } from '@/components/PageTabs';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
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

const REWARDS_TABS = [
  { title: 'gwCenter.rewards.tabs.cards', render: () => <TabCards /> },
  { title: 'gwCenter.rewards.tabs.boxes', render: () => <TabBoxes /> },
] as const;

const RewardsPageHeader = () => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const isSearching = useAppSelector(selectGameweekCenterRewardsSearchInputEnabled);
  const searchText = useAppSelector(selectGameweekCenterRewardsSearchInput);
  const rewardStats = useAppSelector(selectLandingPageSentRewardsStats);
  if (isSearching) {
    return (
      <SearchHeader
        placeholder={t('gwCenter.rewards.searchPlaceHolder')}
        text={searchText}
        setText={(input) => dispatch(setSearchByNameInput(input))}
        onClose={() => dispatch(searchByNameDisabled())}
      />
    );
  }
  return (
    <GameweekCenterPageHeader
      page="GameweekCenterRewards"
      title={t('gwCenter.landing.rewards')}
      displayGameweek={false}
      subTitle={
        rewardStats &&
        `${rewardStats.totalCards ?? 0} ${translate('gwCenter.landing.rewardsDistributed')} ${rewardStats.totalBoxes ?? 0} ${translate('gwCenter.landing.boxesDistributed')}`
      }
      iconRight={{ icon: 'Search', onPress: () => dispatch(setSearchByNameEnabled(true)) }}
    />
  );
};

/** Page with the cards and boxes won in the gameweek, and who won them. */
export const GameweekCenterRewards = () => (
  <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
    <CustomStatusbar />
    <RewardsPageHeader />
    <StandardPageInnerContainer>
      <PageTabs tabs={REWARDS_TABS} />
    </StandardPageInnerContainer>
  </ThemedView>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
