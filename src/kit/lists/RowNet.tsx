import { Component, type ReactNode } from 'react';
import { reportError } from '@/platform/crashReports';

interface RowNetProps {
  /** What the row shows: another one is drawn again. */
  item: unknown;
  /** In place of a row that throws. */
  gap?: ReactNode;
  children: ReactNode;
}

/** Leaves out a row that throws, so that the others stay. */
export class RowNet extends Component<RowNetProps, { item: unknown; failed: boolean }> {
  override state = { item: this.props.item, failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  static getDerivedStateFromProps = ({ item }: RowNetProps, state: { item: unknown }) =>
    item === state.item ? null : { item, failed: false };
  override componentDidCatch = reportError;
  override render() {
    return this.state.failed ? this.props.gap : this.props.children;
  }
}

interface RowProps<Info> {
  render: ((info: Info) => ReactNode) | null | undefined;
  info: Info;
}
/** Draws inside the net what a list would draw outside of it. */
export const Row = <Info,>({ render, info }: RowProps<Info>) => render?.(info);
