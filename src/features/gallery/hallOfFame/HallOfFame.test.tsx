import { screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { galleryApi } from '@/store/gallery/galleryApi';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { HallOfFame } from './HallOfFame';

testApi();

test.each([
  ['shows lineups with', true],
  ['hides lineups without', false],
])('%s their players’ scores', async (_, hasScores) => {
  const filters = { managerSlug: 'marie-orvelin', scarcity: 'LIMITED', order: 'BY_POINTS' } as const;
  const { data } = await createStore().dispatch(galleryApi.endpoints.getBestFootballLineups.initiate(filters));
  renderScreen('UserGallery', () => (
    <HallOfFame
      {...filters}
      sport={Sports.VexaloFootball}
      football={{ ...data!, stats: hasScores ? data!.stats : undefined }}
      basketball={undefined}
      isFetching={false}
      refetch={jest.fn()}
      changeFilters={jest.fn()}
    />
  ));
  expect(screen.queryAllByText(/^Global/).length > 0).toBe(hasScores);
  expect(screen.queryAllByText('No lineups for these filters')).toHaveLength(hasScores ? 0 : 1);
});
