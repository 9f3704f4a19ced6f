import type { RefreshControlProps } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { RefreshControl } from '@/platform/refreshControl';
import { useAppSelector, type RootState } from '@/store/store';
import { useRefreshTitle } from './useRefreshTitle';

type TimeSelector = (state: RootState) => string | null | undefined;

export interface RefreshControlCustomProps extends RefreshControlProps {
  onSecondary?: boolean;
  /** When the data came last. iPhones then say under the spinner how fresh they are. */
  timestampSelector?: TimeSelector;
  /** When the manager last pulled. */
  refreshTimestampSelector?: TimeSelector;
  /** How old an update may be that came "a few seconds ago". */
  refreshThresholdMs?: number;
}

const none = () => undefined;

/** Pull a list down to load it anew. */
export const RefreshControlCustom = ({
  onSecondary = false,
  timestampSelector,
  refreshTimestampSelector = none,
  refreshThresholdMs,
  ...rest
}: RefreshControlCustomProps) => {
  const color = useThemeColor('onSurfaceVariant');
  const title = useRefreshTitle({
    updatedAt: useAppSelector(timestampSelector ?? none) ?? undefined,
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
