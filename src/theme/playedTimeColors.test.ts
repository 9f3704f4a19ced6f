import { getPlayedTimeAverageColorRef, getRealTimePlayedTextColorRefOnSurface } from './playedTimeColors';

test.each([
  [undefined, 'transparentInverseSurfaceLow', 'timeShortOnSurface'],
  [0, 'transparentInverseSurfaceLow', 'timeShortOnSurface'],
  [15, 'timeShortTimeContainerFixed', 'timeShortOnSurface'],
  [15.5, 'timeMediumTimeContainerFixed', 'timeMediumOnSurface'],
  [30, 'timeMediumTimeContainerFixed', 'timeMediumOnSurface'],
  [30.1, 'timeLongTimeContainerFixed', 'timeLongOnSurface'],
])('%s minutes', (minutes, average, text) => {
  expect([getPlayedTimeAverageColorRef(minutes), getRealTimePlayedTextColorRefOnSurface(minutes)]).toEqual([
    average,
    text,
  ]);
});
