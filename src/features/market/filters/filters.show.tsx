import type { ReactElement } from 'react';
import { View } from 'react-native';
import { ScoreFilters } from '@/components/filters/ScoreFilters';
import { ScoreSelectors } from '@/components/filters/ScoreSelectors';
import { auctionFilters } from '@/store/market/filters';
import { AdvancedPriceSelector } from './AdvancedPriceSelector';
import { PresetsFilters } from './PresetsFilters';

const renderFullWidth = (fields: ReactElement) => <View style={{ width: '100%' }}>{fields}</View>;

export default {
  presets: renderFullWidth(<PresetsFilters forAuctions />),
  prices: renderFullWidth(<AdvancedPriceSelector underFloorLabel list={auctionFilters} />),
  scores: renderFullWidth(<ScoreFilters list={auctionFilters} Selectors={ScoreSelectors} />),
};
