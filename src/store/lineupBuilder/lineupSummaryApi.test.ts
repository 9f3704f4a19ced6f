import { createStore } from '@/store/store';
import { lineupSummaryApi } from './lineupSummaryApi';

test('a past gameweek without its score costs only itself, and one without its cost is free', async () => {
  const whole = { gwNumber: 1, totalScore: 200, totalCost: 90, ranking: { rank: 4, rewards: {} }, lineup: {} };
  const performance = [
    whole,
    { ...whole, gwNumber: 2, totalScore: undefined },
    { ...whole, gwNumber: 3, totalCost: undefined },
  ];
  process.env.EXPO_PUBLIC_API_URL = 'http://api/';
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ performance }));
  const question = { cardSlugs: [], captain: '', divisionType: '', gwNumberMin: 1, gwNumberMax: 3 };
  const ask = lineupSummaryApi.endpoints.getLineupHistoricalPerformance.initiate(question);
  const { data } = await createStore().dispatch(ask);
  expect(data?.performance).toEqual([whole, { ...whole, gwNumber: 3, totalCost: 0 }]);
});
