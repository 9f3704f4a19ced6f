import { Component, Fragment, type ReactNode, type RefObject } from 'react';
import { reportError } from '@/platform/crashReports';

interface RowNetProps {
  /** What the row shows: another one is drawn again. */
  item: unknown;
  /** The key of the item, for a list that uses its rows again. */
  id?: string;
  /** Whether a finger is on the list. */
  isHeld?: RefObject<boolean>;
  /** In place of a row that throws. */
  gap?: ReactNode;
  children: ReactNode;
}

interface RowNetState {
  item: unknown;
  id?: string;
  failed: boolean;
  turn: number;
}

/**
 * Leaves out a row that throws, so that the others stay. What takes the place of a row while a finger is down begins anew:
 * the finger would press it, though it lies elsewhere.
 */
export class RowNet extends Component<RowNetProps, RowNetState> {
  override state: RowNetState = { item: this.props.item, id: this.props.id, failed: false, turn: 0 };
  static getDerivedStateFromError = () => ({ failed: true });
  static getDerivedStateFromProps = ({ item, id, isHeld }: RowNetProps, state: RowNetState) =>
    item === state.item
      ? null
      : { item, id, failed: false, turn: state.turn + Number(id !== state.id && !!isHeld?.current) };
  override componentDidCatch = reportError;
  override render() {
    const { failed, turn } = this.state;
    return failed ? this.props.gap : <Fragment key={turn}>{this.props.children}</Fragment>;
  }
}

interface RowProps<Info> {
  render: ((info: Info) => ReactNode) | null | undefined;
  info: Info;
}
/** Draws inside the net what a list would draw outside of it. */
export const Row = <Info,>({ render, info }: RowProps<Info>) => render?.(info);
