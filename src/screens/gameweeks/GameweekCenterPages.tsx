import { createElement } from 'react';
import { ListContainer } from '@/components/lists/ListContainer';
import { SmallEmptyState } from '@/components/lists/SmallEmptyState';
import { useTranslate } from '@/hooks/useTranslate';
import { selectGameweekCenterSelectedTab, selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector } from '@/store/store';
import { GAMEWEEK_CENTER_HEADER_HEIGHT, GAMEWEEK_CENTER_REDUCED_HEADER_HEIGHT } from '@/theme/gameweekCenter';
import { upperFirst } from '@/utils/upperFirst';
import { GAMEWEEK_CENTER_PAGES, type GameweekCenterPageProps } from './gameweekCenterPages';

/** The page of the active tab, in basketball and baseball. */
export const GameweekCenterPages = ({ gameweekCenterScrollY }: GameweekCenterPageProps) => {
  const translate = useTranslate();
  const activeTab = useAppSelector(selectGameweekCenterSelectedTab);
  const pages = GAMEWEEK_CENTER_PAGES[useAppSelector(selectGameweekCenterSport)];
  const page = pages?.find(({ tab }) => tab === activeTab);
  return page ? (
    <ListContainer style={{ paddingTop: GAMEWEEK_CENTER_REDUCED_HEADER_HEIGHT }}>
      {createElement(page.screen(), { gameweekCenterScrollY })}
    </ListContainer>
  ) : (
    <ListContainer style={{ paddingTop: GAMEWEEK_CENTER_HEADER_HEIGHT }}>
      <SmallEmptyState icon="whistle" text={upperFirst(translate('gwCenter.emptyStates.dataPending'))} />
    </ListContainer>
  );
};
