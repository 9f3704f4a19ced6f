const loadSizes = (width: number, height = 800, insets = { top: 0, bottom: 0, left: 0, right: 0 }) => {
  jest.resetModules();
  jest.doMock('@/platform/windowMetrics', () => ({ windowMetrics: { width, height, insets } }));
  return {
    ...(require('./sizes') as typeof import('./sizes')),
    ...(require('./playerSizes') as typeof import('./playerSizes')),
  };
};

test.each([
  [359, 8, 34, 61],
  [360, 12, 40, 61],
  [375, 12, 40, 64],
  [376, 16, 40, 64],
  [416, 16, 40, 71],
  [417, 16, 40, 72],
])('calculates the sizes for a screen that is %d points wide', (width, padding, selectableBoxHeight, bundleCard) => {
  const sizes = loadSizes(width);
  expect(sizes.MAIN_CONTAINER_PADDING).toBe(padding);
  expect(sizes.WIDTH_WITH_DOUBLE_PADDING).toBe(width - 4 * padding);
  expect(sizes.SELECTABLE_BOX_HEIGHT).toBe(selectableBoxHeight);
  expect(sizes.CARD_WIDTH_FOR_BUNDLE).toBe(bundleCard);
});

test('classifies devices by their width and height', () => {
  expect(loadSizes(375, 736)).toMatchObject({ isSmallDevice: true, isSmallDeviceStrict: false, isShortDevice: true });
  expect(loadSizes(400, 737)).toMatchObject({ isLargeDevice: false, isShortDevice: false });
  expect(loadSizes(401)).toMatchObject({ isLargeDevice: true });
});

test('excludes the notch and the home indicator from the safe area', () => {
  const { layout } = loadSizes(390, 844, { top: 47, bottom: 34, left: 0, right: 0 });
  expect(layout).toMatchObject({ safeAreaHeight: 763, safeAreaWidth: 390 });
});
