// Mocks what only works on devices, such as the window size, view positions, bottom sheets and scrolling.
const { system, width, height } = drawing.phone;
const SCALE = 3;

const { default: NativeModules } = require('react-native/Libraries/BatchedBridge/NativeModules');
const window = { width, height, scale: SCALE, fontScale: 1 };
const windowInPixels = { ...window, width: width * SCALE, height: height * SCALE, densityDpi: 160 * SCALE };
NativeModules.DeviceInfo.getConstants = () => ({
  Dimensions:
    system === 'ios'
      ? { window, screen: window }
      : { windowPhysicalPixels: windowInPixels, screenPhysicalPixels: windowInPixels },
});

/** Whether the device is an iPhone with a notch and a home indicator. Small iPhones have neither. */
const hasNotch = system === 'ios' && Math.max(width, height) > 700;
const statusBarHeight = hasNotch ? 47 : system === 'ios' ? 20 : 24;
const mockInsets =
  height > width
    ? { top: statusBarHeight, bottom: hasNotch ? 34 : 0, left: 0, right: 0 }
    : { top: 0, bottom: hasNotch ? 21 : 0, left: statusBarHeight, right: hasNotch ? statusBarHeight : 0 };
const mockFrame = { x: 0, y: 0, width, height };
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: { insets: mockInsets, frame: mockFrame },
}));
// Turns off freezing, because React would retry frozen screens endlessly under `act`.
jest.mock('react-native-screens', () => ({ ...jest.requireActual('react-native-screens'), enableFreeze() {} }));
jest.mock('../../src/platform/notifications', () => jest.requireActual('../../src/platform/notifications.web'));
jest.mock('../../src/platform/orientation', () => ({
  lockPortrait() {},
  lockLandscape() {},
  canLockLandscape: async () => true,
}));
// The native date picker isn't rendered.
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: () => null,
  DateTimePickerAndroid: { open() {} },
}));

// Runs animations in JavaScript, so that they finish.
require('react-native/src/private/animated/NativeAnimatedHelper').default.shouldUseNativeDriver = () => false;
require('react-native/Libraries/AppState/AppState').default.currentState = 'active';

/**
 * Returns a view's position and size. `readScreen` is loaded on first use, because it depends on the setup in this
 * file.
 */
const boxOf = (view) => require('./readScreen').boxOf(view);
const { default: nativeMethods } = require('@react-native/jest-preset/jest/MockNativeMethods');
nativeMethods.measure.mockImplementation(function (callback) {
  const box = boxOf(this);
  if (box) callback(box.left, box.top, box.width, box.height, box.x, box.y);
});
nativeMethods.measureInWindow.mockImplementation(function (callback) {
  const box = boxOf(this);
  if (box) callback(box.x, box.y, box.width, box.height);
});
nativeMethods.measureLayout.mockImplementation(function (other, callback) {
  const [box, from] = [boxOf(this), boxOf(other)];
  if (box && from) callback(box.x - from.x, box.y - from.y, box.width, box.height);
});
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
);

const { ScrollView } = require('react-native');
ScrollView.prototype.scrollTo = function (to) {
  require('./readScreen').scrollTo(this, typeof to === 'object' ? to : { y: to });
};

// Renders bottom sheets in their open position, as tall as their content or their initial snap point.
jest.mock('@gorhom/bottom-sheet', () => {
  const { createElement } = require('react');
  const { View, ScrollView, StyleSheet } = require('react-native');
  const mocks = jest.requireActual('@gorhom/bottom-sheet/mock');
  const bottomStyle = { position: 'absolute', left: 0, right: 0, bottom: 0 };
  const { height: screenHeight } = mockFrame;
  class BottomSheet extends mocks.default {
    render() {
      const { handleComponent, footerComponent, children, snapPoints = [], index = 0, style } = this.props;
      const { enableDynamicSizing, maxDynamicContentSize = screenHeight, topInset = 0 } = this.props;
      const availableHeight = screenHeight - topInset;
      const snapPoint = snapPoints[Math.max(0, index)] ?? availableHeight;
      const size = enableDynamicSizing
        ? { maxHeight: Math.min(availableHeight, maxDynamicContentSize) }
        : {
            height: Math.min(
              availableHeight,
              typeof snapPoint === 'string' ? (parseFloat(snapPoint) / 100) * availableHeight : snapPoint,
            ),
          };
      return createElement(
        View,
        { style: [StyleSheet.absoluteFill, { backgroundColor: 'rgba(0, 0, 0, 0.3)' }] },
        createElement(
          View,
          { style: [bottomStyle, { flexDirection: 'column-reverse' }, size, style] },
          createElement(View, { style: enableDynamicSizing ? { flexShrink: 1 } : { flex: 1 } }, children),
          footerComponent && createElement(View, { style: bottomStyle }, createElement(footerComponent)),
          handleComponent && createElement(handleComponent), // rendered last, because it may cover scrolling content
        ),
      );
    }
  }
  const ContentScrollView = ({ style, ...rest }) =>
    createElement(ScrollView, { ...rest, style: [style, { flexGrow: 0, flexShrink: 1 }] });
  return {
    ...mocks,
    __esModule: true,
    ANIMATION_CONFIGS: {},
    default: BottomSheet,
    BottomSheetScrollView: ContentScrollView,
    BottomSheetFooter: ({ children }) => children,
    useBottomSheetScrollableCreator: () => undefined,
  };
});

// Searches the folders for showroom files, because Jest doesn't support `require.context`. Each component gets its own
// tab, and is loaded when that tab is selected.
jest.mock('../../src/showroom/showroomPieces', () => {
  const { readdirSync } = require('node:fs');
  const { basename, join } = require('node:path');
  const sourceFolder = join(__dirname, '../../src');
  const files = readdirSync(sourceFolder, { recursive: true }).filter((file) => file.endsWith('.show.tsx'));
  return {
    showroomPieces: files.map((file) => {
      const name = basename(file, '.show.tsx');
      const load = () => require(join(sourceFolder, file));
      return {
        name,
        folder: name,
        get shows() {
          return load().default ?? {};
        },
        get sheets() {
          return load().sheets ?? {};
        },
      };
    }),
  };
});
