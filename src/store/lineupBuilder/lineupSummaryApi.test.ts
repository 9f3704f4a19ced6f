import { createStore } from '@/store/store';
import { lineupSummaryApi } from './lineupSummaryApi';

test('leaves out a past gameweek without a score, and replaces a missing cost with 0', async () => {
  const completeGameweek = {
    gwNumber: 1,
    totalScore: 200,
    totalCost: 90,
    ranking: { rank: 4, rewards: {} },
    lineup: {},
  };
  const performance = [
    completeGameweek,
    { ...completeGameweek, gwNumber: 2, totalScore: undefined },
    { ...completeGameweek, gwNumber: 3, totalCost: undefined },
  ];
  process.env.EXPO_PUBLIC_API_URL = 'http://api/';
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ performance }));
  const argument = { cardSlugs: [], captain: '', divisionType: '', gwNumberMin: 1, gwNumberMax: 3 };
  const request = lineupSummaryApi.endpoints.getLineupHistoricalPerformance.initiate(argument);
  const { data } = await createStore().dispatch(request);
  expect(data?.performance).toEqual([completeGameweek, { ...completeGameweek, gwNumber: 3, totalCost: 0 }]);
});
