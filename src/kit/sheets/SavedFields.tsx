import { useLayoutEffect } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';

interface SavedFieldsProps extends ViewProps {
  isSaving: boolean;
}

/**
 * For what a sheet saves. Meanwhile it shows, but neither a finger, the keyboard nor a screen reader reaches it: a change
 * now would be lost with the sheet.
 */
export const SavedFields = ({ isSaving, style, ...rest }: SavedFieldsProps) => {
  useLayoutEffect(() => {
    if (isSaving) Keyboard.dismiss();
  }, [isSaving]);
  return <View {...rest} aria-hidden={isSaving} style={[style, isSaving && { pointerEvents: 'none' }]} />;
};
