import { View } from 'react-native';
import { GamesLoadingSkeleton } from './GamesLoadingSkeleton';
import { SectionListHeader } from './SectionListHeader';

export default {
  'section headers': (
    <View style={{ width: '100%' }}>
      <SectionListHeader type="pinnedGames" numberOfGames={1} />
      <SectionListHeader type="allGames" numberOfGames={12} />
    </View>
  ),
  loading: <GamesLoadingSkeleton />,
};
