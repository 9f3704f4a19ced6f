import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { useTranslate } from '@/hooks/useTranslate';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { upperFirst } from '@/utils/upperFirst';
import { GamesFiltersButton } from './GamesFiltersButton';
import { NewGamesCalendar } from './NewGamesCalendar';

/** The football games of the selected gameweek, day by day. */
export const Games = () => {
  const translate = useTranslate();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader page="Games" title={upperFirst(translate('gwCenter.landing.games'))} />
      <StandardPageInnerContainer>
        <NewGamesCalendar />
        <GamesFiltersButton />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
