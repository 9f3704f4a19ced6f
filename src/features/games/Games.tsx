import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { useWrite } from '@/hooks/useWrite';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { GamesFiltersButton } from './GamesFiltersButton';
import { NewGamesCalendar } from './NewGamesCalendar';

/** The football games of the selected gameweek, day by day. */
export const Games = () => {
  const write = useWrite();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader page="Games" title={write('gwCenter.landing.games')} />
      <StandardPageInnerContainer>
        <NewGamesCalendar />
        <GamesFiltersButton />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
