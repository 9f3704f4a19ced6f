import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Answer } from '@/kit/lists/Answer';
import { ListContainer } from '@/kit/lists/ListContainer';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { requestOf } from '@/store/answer';
import { selectCalendarAnswer } from '@/store/gameweeks/calendarSelectors';
import {
  selectCurrentGameweek,
  selectGameweekCenterSelectedTab,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { showCurrentGameweek } from '@/store/gameweeks/selection';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GAMEWEEK_CENTER_HEADER_HEIGHT, GAMEWEEK_CENTER_REDUCED_HEADER_HEIGHT } from '@/theme/gameweekCenterSizes';
import { SPACING } from '@/theme/sizes';
import { GameweekCenterHeader } from './GameweekCenterHeader';
import { GAMEWEEK_CENTER_PAGES, type GameweekCenterPageProps } from './gameweekCenterTabs';
import { useAnimatedGWCenterHeader } from './useAnimatedGWCenterHeader';

const ActivePage = ({ gameweekCenterScrollY }: GameweekCenterPageProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const activeTab = useAppSelector(selectGameweekCenterSelectedTab);
  const sport = useAppSelector(selectGameweekCenterSport);
  const calendar = useAppSelector((state) => selectCalendarAnswer(state, sport));
  const hasCalendar = useAppSelector((state) => selectCurrentGameweek(state) !== undefined);
  const page = GAMEWEEK_CENTER_PAGES[sport]?.find(({ tab }) => tab === activeTab);
  return page && hasCalendar ? (
    // With padding both would begin at the same height, and Android's screen reader would come to the header last.
    <ListContainer style={{ marginTop: GAMEWEEK_CENTER_REDUCED_HEADER_HEIGHT }}>
      {createElement(page.screen(), { key: page.tab, gameweekCenterScrollY })}
    </ListContainer>
  ) : (
    <ListContainer style={{ paddingTop: GAMEWEEK_CENTER_HEADER_HEIGHT + SPACING.m }}>
      <Answer
        to={requestOf(calendar, () => dispatch(showCurrentGameweek()))}
        waiting={<SkeletonColumn count={4} height={170} />}
        none={<SmallEmptyState icon="whistle" text={write('gwCenter.emptyStates.dataPending')} />}
      />
    </ListContainer>
  );
};

/** Basketball and baseball: the page of the active tab, under a header that slides away with its list. */
export const GameweekCenterPages = () => {
  const { gameweekCenterScrollY, ...header } = useAnimatedGWCenterHeader();
  return (
    <>
      <GameweekCenterHeader {...header} />
      <View style={styles.page}>
        <ActivePage gameweekCenterScrollY={gameweekCenterScrollY} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
