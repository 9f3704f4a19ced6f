import { Component, Fragment, type ReactNode, type RefObject } from 'react';
import { reportError } from '@/platform/crashReports';

interface RowErrorBoundaryProps {
  /** Item of the row. When it changes, a row that threw an error is rendered again. */
  item: unknown;
  /** Key of the item. Only needed if the list recycles its rows. */
  id?: string;
  /** Whether the user is touching the list without scrolling it. */
  isTouched?: RefObject<boolean>;
  /** Rendered instead of a row that throws. */
  gap?: ReactNode;
  children: ReactNode;
}

interface RowErrorBoundaryState {
  item: unknown;
  id?: string;
  failed: boolean;
  /** Changes whenever the row must be remounted. */
  turn: number;
}

/**
 * Error boundary for a single row, so that the other rows stay visible if it throws. A row that is recycled for another
 * item during a touch is remounted, so that the touch doesn't press the new item.
 */
export class RowErrorBoundary extends Component<RowErrorBoundaryProps, RowErrorBoundaryState> {
  override state: RowErrorBoundaryState = { item: this.props.item, id: this.props.id, failed: false, turn: 0 };
  static getDerivedStateFromError = () => ({ failed: true });
  static getDerivedStateFromProps = ({ item, id, isTouched }: RowErrorBoundaryProps, state: RowErrorBoundaryState) =>
    item === state.item
      ? null
      : { item, id, failed: false, turn: state.turn + Number(id !== state.id && !!isTouched?.current) };
  override componentDidCatch = reportError;
  override render() {
    const { failed, turn } = this.state;
    return failed ? this.props.gap : <Fragment key={turn}>{this.props.children}</Fragment>;
  }
}

interface RowRendererProps<Info> {
  render: ((info: Info) => ReactNode) | null | undefined;
  info: Info;
}
/** Calls a list's `renderItem` inside the error boundary, which can't catch errors that are thrown outside of it. */
export const RowRenderer = <Info,>({ render, info }: RowRendererProps<Info>) => render?.(info);
