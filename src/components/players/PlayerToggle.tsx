import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { ToggleIconButton, type ToggleIconButtonProps } from '@/kit/buttons/ToggleIconButton';
import { useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';

export interface PlayerToggleOptions extends Pick<
  ToggleIconButtonProps,
  'closed' | 'neutralOpaqueBackground' | 'small'
> {
  /** If empty, nothing is fetched. */
  playerId: string;
  playerName: string;
  /** Uses a single color, for top bars. */
  mono?: boolean;
  /** For dark backgrounds and pictures. */
  white?: boolean;
}
interface PlayerToggleProps extends PlayerToggleOptions, Pick<ToggleIconButtonProps, 'active' | 'icon' | 'onPress'> {
  isLoaded: boolean;
  fetchState: () => unknown;
}

const StateFetcher = ({ fetchState }: Pick<PlayerToggleProps, 'fetchState'>) => {
  // Signing out clears the store while some screens are still closing. Their toggles must not fetch anything.
  useAutoRefresh(fetchState, ONE_MINUTE_AS_MS, { enabled: useAppSelector(selectIsConnected) });
  return null;
};

/**
 * A toggle button for a player, such as the bell for price alerts. Until its state is loaded, the button is disabled
 * and keeps trying to fetch the state.
 */
export const PlayerToggle = ({
  playerId,
  playerName,
  isLoaded,
  fetchState,
  mono = false,
  white = false,
  neutralOpaqueBackground = false,
  ...buttonProps
}: PlayerToggleProps) => (
  <>
    {/* The state is only fetched if it is missing, because most lists already include it for their players. */}
    {!isLoaded && !!playerId && <StateFetcher key={playerId} fetchState={fetchState} />}
    <ToggleIconButton
      {...buttonProps}
      of={playerName}
      disabled={!isLoaded}
      mono={mono}
      white={white}
      neutral={!mono && !white}
      // The background of disabled buttons would stand out here, so the enabled background is dimmed instead
      neutralOpaqueBackground={neutralOpaqueBackground && isLoaded}
      onBackgroundColorRef={neutralOpaqueBackground ? 'surfaceContainer' : undefined}
    />
  </>
);
