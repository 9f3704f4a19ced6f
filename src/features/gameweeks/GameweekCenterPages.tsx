import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { ListContainer } from '@/kit/lists/ListContainer';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { selectCalendarStatus } from '@/store/gameweeks/calendarSelectors';
import {
  selectCurrentGameweek,
  selectGameweekCenterSelectedTab,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { showCurrentGameweek } from '@/store/gameweeks/selection';
import { toRequestState } from '@/store/requestStatus';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GAMEWEEK_CENTER_HEADER_HEIGHT, GAMEWEEK_CENTER_REDUCED_HEADER_HEIGHT } from '@/theme/gameweekCenterSizes';
import { SPACING } from '@/theme/sizes';
import { GameweekCenterHeader } from './GameweekCenterHeader';
import { GAMEWEEK_CENTER_PAGES, type GameweekCenterPageProps } from './gameweekCenterTabs';
import { useAnimatedGWCenterHeader } from './useAnimatedGWCenterHeader';

const ActivePage = ({ gameweekCenterScrollY }: GameweekCenterPageProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const activeTab = useAppSelector(selectGameweekCenterSelectedTab);
  const sport = useAppSelector(selectGameweekCenterSport);
  const calendarStatus = useAppSelector((state) => selectCalendarStatus(state, sport));
  const hasCurrentGameweek = useAppSelector((state) => selectCurrentGameweek(state) !== undefined);
  const page = GAMEWEEK_CENTER_PAGES[sport]?.find(({ tab }) => tab === activeTab);
  return page && hasCurrentGameweek ? (
    // This is a margin instead of padding because Android's screen reader would read the header last if the list
    // started at the same height.
    <ListContainer style={{ marginTop: GAMEWEEK_CENTER_REDUCED_HEADER_HEIGHT }}>
      {createElement(page.screen(), { key: page.tab, gameweekCenterScrollY })}
    </ListContainer>
  ) : (
    <ListContainer style={{ paddingTop: GAMEWEEK_CENTER_HEADER_HEIGHT + SPACING.m }}>
      <RequestResult
        request={toRequestState(calendarStatus, () => dispatch(showCurrentGameweek()))}
        loading={<SkeletonColumn count={4} height={170} />}
        empty={<SmallEmptyState icon="whistle" text={t('gwCenter.emptyStates.dataPending')} />}
      />
    </ListContainer>
  );
};

/**
 * The gameweek center for basketball and baseball. Shows the active tab's page, below a header that collapses when the
 * list is scrolled.
 */
export const GameweekCenterPages = () => {
  const { gameweekCenterScrollY, ...headerProps } = useAnimatedGWCenterHeader();
  return (
    <>
      <GameweekCenterHeader {...headerProps} />
      <View style={styles.page}>
        <ActivePage gameweekCenterScrollY={gameweekCenterScrollY} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
