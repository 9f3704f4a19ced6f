import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useFresh } from '@/hooks/useFresh';
import { ToggleIconButton, type ToggleIconButtonProps } from '@/kit/buttons/ToggleIconButton';
import { useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';

export interface PlayerToggleLook extends Pick<ToggleIconButtonProps, 'closed' | 'neutralOpaqueBackground' | 'small'> {
  /** While it is empty nobody is asked. */
  playerId: string;
  playerName: string;
  /** One colour, for top bars. */
  mono?: boolean;
  /** For dark backgrounds and pictures. */
  white?: boolean;
}
interface PlayerToggleProps extends PlayerToggleLook, Pick<ToggleIconButtonProps, 'active' | 'icon' | 'onPress'> {
  isKnown: boolean;
  ask: () => unknown;
}

const Question = ({ ask }: Pick<PlayerToggleProps, 'ask'>) => {
  // Signing out empties the store under the screens that are still on their way out.
  useFresh(ask, ONE_MINUTE_AS_MS, { when: useAppSelector(selectIsConnected) });
  return null;
};

/** Whether the manager has something for a player. Until that is known it is neither on nor off, and asks each minute. */
export const PlayerToggle = ({
  playerId,
  playerName,
  isKnown,
  ask,
  mono = false,
  white = false,
  neutralOpaqueBackground = false,
  ...toggle
}: PlayerToggleProps) => (
  <>
    {/* Nearly every list tells of its players: its rows ask nothing. */}
    {!isKnown && !!playerId && <Question key={playerId} ask={ask} />}
    <ToggleIconButton
      {...toggle}
      of={playerName}
      disabled={!isKnown}
      mono={mono}
      white={white}
      neutral={!mono && !white}
      // Dimmed on the same ground: that of disabled buttons would stand out.
      neutralOpaqueBackground={neutralOpaqueBackground && isKnown}
      onBackgroundColorRef={neutralOpaqueBackground ? 'surfaceContainer' : undefined}
    />
  </>
);
