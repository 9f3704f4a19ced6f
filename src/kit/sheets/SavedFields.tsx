import { useLayoutEffect, useRef } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';

interface SavedFieldsProps extends ViewProps {
  isSaving: boolean;
}

/**
 * For what a sheet saves. Meanwhile it shows, but neither a finger, the keyboard nor a screen reader reaches it: a change
 * now would be lost with the sheet.
 */
export const SavedFields = ({ isSaving, style, ...rest }: SavedFieldsProps) => {
  const fields = useRef<View>(null);
  useLayoutEffect(() => {
    if (isSaving) Keyboard.dismiss();
    // For browsers: there Tab would get no further than the first field.
    if (fields.current) Object.assign(fields.current, { inert: isSaving });
  }, [isSaving]);
  return <View {...rest} ref={fields} aria-hidden={isSaving} style={[style, isSaving && { pointerEvents: 'none' }]} />;
};
