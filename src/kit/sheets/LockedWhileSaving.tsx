import { useLayoutEffect } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';

interface LockedWhileSavingProps extends ViewProps {
  isSaving: boolean;
}

/**
 * Disables fields for touch, keyboard and screen readers while they are being saved, because changes would be lost when
 * the sheet closes.
 */
export const LockedWhileSaving = ({ isSaving, style, ...rest }: LockedWhileSavingProps) => {
  useLayoutEffect(() => {
    if (isSaving) Keyboard.dismiss();
  }, [isSaving]);
  return <View {...rest} aria-hidden={isSaving} style={[style, isSaving && { pointerEvents: 'none' }]} />;
};
