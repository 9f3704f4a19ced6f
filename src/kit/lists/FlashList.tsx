import {
  FlashList as PlainList,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItemInfo,
} from '@shopify/flash-list';
import { Component, type ReactNode, type Ref } from 'react';
import { reportError } from '@/platform/crashReports';

interface RowNetProps {
  /** What the row shows: another one is drawn again. */
  item: unknown;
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
    return this.state.failed ? null : this.props.children;
  }
}

type Render<Item> = FlashListProps<Item>['renderItem'];
const Row = <Item,>({ render, info }: { render: Render<Item>; info: ListRenderItemInfo<Item> }) => render?.(info);

/** The library's list, in which an odd record costs no more than its row. */
export const FlashList = <Item,>({ renderItem, ...rest }: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <PlainList
    {...rest}
    renderItem={(info) => (
      <RowNet item={info.item}>
        <Row render={renderItem} info={info} />
      </RowNet>
    )}
  />
);
