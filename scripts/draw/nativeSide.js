// What only the native side of a phone knows: its window, where things lie, how sheets and scroll views move.
const { system, width, height } = drawing.phone;
const SCALE = 3;

const { default: NativeModules } = require('react-native/Libraries/BatchedBridge/NativeModules');
const window = { width, height, scale: SCALE, fontScale: 1 };
const pixels = { ...window, width: width * SCALE, height: height * SCALE, densityDpi: 160 * SCALE };
NativeModules.DeviceInfo.getConstants = () => ({
  Dimensions:
    system === 'ios' ? { window, screen: window } : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
});

/** What the camera and the bar at the foot take: small iPhones have neither. */
const mockInsets =
  system === 'ios' && height > 700
    ? { top: 47, bottom: 34, left: 0, right: 0 }
    : { top: system === 'ios' ? 20 : 24, bottom: 0, left: 0, right: 0 };
const mockFrame = { x: 0, y: 0, width, height };
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: { insets: mockInsets, frame: mockFrame },
}));
// Under `act`, React tries covered screens again without end.
jest.mock('react-native-screens', () => ({ ...jest.requireActual('react-native-screens'), enableFreeze() {} }));
jest.mock('../../src/platform/notifications', () => jest.requireActual('../../src/platform/notifications.web'));
jest.mock('../../src/platform/orientation', () => ({
  lockPortrait() {},
  lockLandscape() {},
  canLockLandscape: async () => true,
}));

// Animations run to their end in JavaScript.
require('react-native/src/private/animated/NativeAnimatedHelper').default.shouldUseNativeDriver = () => false;
require('react-native/Libraries/AppState/AppState').default.currentState = 'active';

/** Asked for late: it needs what is set up here. */
const boxOf = (view) => require('./screenNow').boxOf(view);
const { default: native } = require('@react-native/jest-preset/jest/MockNativeMethods');
native.measure.mockImplementation(function (tell) {
  const box = boxOf(this);
  if (box) tell(box.left, box.top, box.width, box.height, box.x, box.y);
});
native.measureInWindow.mockImplementation(function (tell) {
  const box = boxOf(this);
  if (box) tell(box.x, box.y, box.width, box.height);
});
native.measureLayout.mockImplementation(function (other, tell) {
  const [box, from] = [boxOf(this), boxOf(other)];
  if (box && from) tell(box.x - from.x, box.y - from.y, box.width, box.height);
});
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
);

const { ScrollView } = require('react-native');
ScrollView.prototype.scrollTo = function (to) {
  require('./screenNow').scrollTo(this, typeof to === 'object' ? to : { y: to });
};

// A sheet at rest: at the foot of the screen, as tall as its content or its first place.
jest.mock('@gorhom/bottom-sheet', () => {
  const { createElement } = require('react');
  const { View, ScrollView, StyleSheet } = require('react-native');
  const standIns = jest.requireActual('@gorhom/bottom-sheet/mock');
  const foot = { position: 'absolute', left: 0, right: 0, bottom: 0 };
  const { height: whole } = mockFrame;
  class Sheet extends standIns.default {
    render() {
      const { handleComponent, footerComponent, children, snapPoints = [], index = 0, style } = this.props;
      const { enableDynamicSizing, maxDynamicContentSize = whole, topInset = 0 } = this.props;
      const room = whole - topInset;
      const place = snapPoints[Math.max(0, index)] ?? room;
      const size = enableDynamicSizing
        ? { maxHeight: Math.min(room, maxDynamicContentSize) }
        : { height: Math.min(room, typeof place === 'string' ? (parseFloat(place) / 100) * room : place) };
      return createElement(
        View,
        { style: [StyleSheet.absoluteFill, { backgroundColor: 'rgba(0, 0, 0, 0.3)' }] },
        createElement(
          View,
          { style: [foot, { flexDirection: 'column-reverse' }, size, style] },
          createElement(View, { style: enableDynamicSizing ? { flexShrink: 1 } : { flex: 1 } }, children),
          footerComponent && createElement(View, { style: foot }, createElement(footerComponent)),
          handleComponent && createElement(handleComponent), // the last one: it may lie over what scrolls
        ),
      );
    }
  }
  const SheetScrollView = ({ style, ...rest }) =>
    createElement(ScrollView, { ...rest, style: [style, { flexGrow: 0, flexShrink: 1 }] });
  return {
    ...standIns,
    __esModule: true,
    default: Sheet,
    BottomSheetScrollView: SheetScrollView,
    BottomSheetFooter: ({ children }) => children,
    useBottomSheetScrollableCreator: () => undefined,
  };
});

// Jest knows no `require.context`. Here each piece has a tab of its own, and is loaded once that is chosen.
jest.mock('../../src/showroom/shownPieces', () => {
  const { readdirSync } = require('node:fs');
  const { basename, join } = require('node:path');
  const source = join(__dirname, '../../src');
  const files = readdirSync(source, { recursive: true }).filter((file) => file.endsWith('.show.tsx'));
  return {
    shownPieces: files.map((file) => {
      const name = basename(file, '.show.tsx');
      const load = () => require(join(source, file));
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
