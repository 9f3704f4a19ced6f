import { StyleSheet } from 'react-native';
import { CustomStatusbar } from '@/components/CustomStatusbar';
import { GamesFiltersButton } from '@/components/games/GamesFiltersButton';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { StandardPageInnerContainer } from '@/components/lists/StandardPageInnerContainer';
import { ThemedView } from '@/components/themed/ThemedView';
import { useTranslate } from '@/hooks/useTranslate';
import { upperFirst } from '@/utils/upperFirst';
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
