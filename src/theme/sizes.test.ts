const measure = (width: number, height = 800, insets = { top: 0, bottom: 0, left: 0, right: 0 }) => {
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
])('on a phone %d wide', (width, padding, selectableBox, bundleCard) => {
  const sizes = measure(width);
  expect(sizes.MAIN_CONTAINER_PADDING).toBe(padding);
  expect(sizes.WIDTH_WITH_DOUBLE_PADDING).toBe(width - 4 * padding);
  expect(sizes.SELECTABLE_BOX_HEIGHT).toBe(selectableBox);
  expect(sizes.CARD_WIDTH_FOR_BUNDLE).toBe(bundleCard);
});

test('the edges of the device classes', () => {
  expect(measure(375, 736)).toMatchObject({ isSmallDevice: true, isSmallDeviceStrict: false, isShortDevice: true });
  expect(measure(400, 737)).toMatchObject({ isLargeDevice: false, isShortDevice: false });
  expect(measure(401)).toMatchObject({ isLargeDevice: true });
});

test('the safe area leaves out the notch and the home bar', () => {
  const { layout } = measure(390, 844, { top: 47, bottom: 34, left: 0, right: 0 });
  expect(layout).toMatchObject({ safeAreaHeight: 763, safeAreaWidth: 390 });
});
