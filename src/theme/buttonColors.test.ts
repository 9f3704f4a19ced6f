import {
  getButtonColorsRefs,
  getFloatingButtonColorsRefs,
  getPullDownButtonColorsRefs,
  getTagColorsRefs,
  getTextButtonColor,
  getToggleButtonColorsRefs,
  type ButtonColorRefs,
} from './buttonColors';
import { DISABLED_BUTTON_OPACITY } from './sizes';

test.each<[string, ButtonColorRefs, string]>([
  ['filled', getButtonColorsRefs({ filled: true }), 'onPrimary on primary'],
  [
    'filled, with two color flags',
    getButtonColorsRefs({ filled: true, neutral: true, secondary: true }),
    'primary on surfaceContainer',
  ],
  ['filled, with unsupported `white`', getButtonColorsRefs({ filled: true, white: true }), 'onPrimary on primary'],
  ['filled and disabled', getButtonColorsRefs({ filled: true, disabled: true }), 'onDisable on surfaceDisable, dimmed'],
  [
    'filled and disabled, in its normal colors',
    getButtonColorsRefs({ filled: true, dim: true, disabled: true, keepColorWhenDisabled: true }),
    'onSurfaceVariant on transparentInverseSurfaceLow',
  ],
  ['not filled', getButtonColorsRefs({}), 'onPrimary on transparent'],
  ['not filled, disabled', getButtonColorsRefs({ neutral: true, disabled: true }), 'onDisable on transparent, dimmed'],
  ['not filled, disabled, error', getButtonColorsRefs({ disabled: true, error: true }), 'error on transparent, dimmed'],
  [
    'not filled, with a background color',
    getButtonColorsRefs({ white: true, onBackgroundColorRef: 'secondaryFixed' }),
    'white on secondaryFixed',
  ],
  ['toggle, on', getToggleButtonColorsRefs({ dim: true }, true), 'primary on transparent'],
  ['toggle, off', getToggleButtonColorsRefs({ dim: true }, false), 'onSurfaceVariant on transparent'],
  [
    'filled toggle, on',
    getToggleButtonColorsRefs({ neutralOpaqueBackground: true, mono: true }, true),
    'primary on surfaceContainer',
  ],
  [
    'filled toggle, on and disabled',
    getToggleButtonColorsRefs({ neutralTransparentBackground: true, disabled: true }, true),
    'onDisable on surfaceDisable, dimmed',
  ],
  ['pull-down', getPullDownButtonColorsRefs({}), 'onPrimary on primary'],
  ['floating', getFloatingButtonColorsRefs({ neutral: true }), 'onSurface on surfaceBright'],
])('returns the colors of a button: %s', (_, { iconColorRef, backgroundColorRef, opacity }, expected) => {
  const dimmedSuffix = opacity === DISABLED_BUTTON_OPACITY ? ', dimmed' : '';
  expect(`${iconColorRef} on ${backgroundColorRef}${dimmedSuffix}`).toBe(expected);
});

test('returns the colors of tags and text buttons', () => {
  expect(getTagColorsRefs({ neutral: true, live: true })).toEqual({
    backgroundColorRef: 'liveContainerFixed',
    colorRef: 'white',
  });
  expect(getTextButtonColor({ disabled: true, primary: true })).toBe('surfaceDisable');
});
