import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { useT } from '@/hooks/useT';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { GamesFiltersButton } from './GamesFiltersButton';
import { NewGamesCalendar } from './NewGamesCalendar';

/** The football games of the selected gameweek, with one page per day. */
export const Games = () => {
  const t = useT();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader page="Games" title={t('gwCenter.landing.games')} />
      <StandardPageInnerContainer>
        <NewGamesCalendar />
        <GamesFiltersButton />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
