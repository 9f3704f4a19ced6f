import type { ReactElement } from 'react';
import { View } from 'react-native';
import { ScoreFilters } from '@/components/filters/ScoreFilters';
import { ScoreSelectors } from '@/components/filters/ScoreSelectors';
import { auctionsSheet } from '@/store/market/filters';
import { AdvancedPriceSelector } from './AdvancedPriceSelector';
import { PresetsFilters } from './PresetsFilters';

const inSheet = (fields: ReactElement) => <View style={{ width: '100%' }}>{fields}</View>;

export default {
  presets: inSheet(<PresetsFilters forAuctions />),
  prices: inSheet(<AdvancedPriceSelector underFloorLabel list={auctionsSheet} />),
  scores: inSheet(<ScoreFilters list={auctionsSheet} Selectors={ScoreSelectors} />),
};
