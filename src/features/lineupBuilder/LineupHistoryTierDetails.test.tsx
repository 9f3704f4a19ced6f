import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { getTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { LineupHistoryTierDetails } from './LineupHistoryTierDetails';

const lineupPerformance = {
  totalScore: 248.256,
  totalCost: 238,
  bountyThreshold: 0,
  tierScoreThresholds: { LIMITED: [340, null, 255], RARE: [255] },
};

test("shows the lineup's score and cost, and the score needed for each reward", () => {
  renderScreen('LineupHistoryTierDetails', LineupHistoryTierDetails, {
    params: { gameweekSelected: 558, lineupPerformance },
  });
  expect(getTexts().join(' | ')).toBe(
    'Tier details for GW 57 | Your lineup score | 248.26 | Your lineup cost | 238 | Star | 340 | Star | Tier 2 | 255',
  );
});

test("closes when it is opened without a lineup's performance", () => {
  const params = { gameweekSelected: 558, lineupPerformance };
  renderScreen('LineupHistoryTierDetails', LineupHistoryTierDetails, { params });
  act(() => navigationRef.dispatch(StackActions.push('LineupHistoryTierDetails', { gameweekSelected: 557 })));
  expect(navigationRef.getCurrentRoute()?.params).toEqual(params);
});
