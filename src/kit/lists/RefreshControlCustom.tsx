import type { RefreshControlProps } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { RefreshControl } from '@/platform/refreshControl';
import { useAppSelector, type RootState } from '@/store/store';
import { useRefreshTitle } from './useRefreshTitle';

type TimestampSelector = (state: RootState) => string | null | undefined;

export interface RefreshControlCustomProps extends RefreshControlProps {
  onSecondary?: boolean;
  /**
   * Selects the time at which the data was last received. With it, iOS shows a title below the spinner, such as
   * "Updated just now".
   */
  timestampSelector?: TimestampSelector;
  /** Selects the time at which the user last pulled to refresh. */
  refreshTimestampSelector?: TimestampSelector;
  /** Data up to this age is described as updated "a few seconds ago". */
  refreshThresholdMs?: number;
}

const selectUndefined = () => undefined;

export const RefreshControlCustom = ({
  onSecondary = false,
  timestampSelector,
  refreshTimestampSelector = selectUndefined,
  refreshThresholdMs,
  ...rest
}: RefreshControlCustomProps) => {
  const color = useThemeColor('onSurfaceVariant');
  const title = useRefreshTitle({
    updatedAt: useAppSelector(timestampSelector ?? selectUndefined) ?? undefined,
    requestedAt: useAppSelector(refreshTimestampSelector) ?? undefined,
    thresholdMs: refreshThresholdMs,
  });
  return (
    <RefreshControl
      colors={[color]}
      progressBackgroundColor={useThemeColor('surfaceContainerHighest')}
      tintColor={useThemeColor(onSecondary ? 'white' : 'onSurfaceVariant')}
      title={timestampSelector && title}
      titleColor={color}
      {...rest}
    />
  );
};
