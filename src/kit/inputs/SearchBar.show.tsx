import { useState } from 'react';
import { ThemedView } from '@/kit/themed/ThemedView';
import { SearchBar, type SearchBarProps } from './SearchBar';

const Typed = ({ searchInput = '', ...props }: Partial<SearchBarProps>) => {
  const [text, setText] = useState(searchInput);
  return <SearchBar {...props} searchInput={text} setSearchInput={setText} />;
};

export default {
  empty: <Typed />,
  small: <Typed small searchInput="Haaland" />,
  'on a header': (
    <ThemedView backgroundColorRef="secondaryFixed" style={{ padding: 16, width: '100%' }}>
      <Typed onSecondary searchInput="A long name that does not fit into the field" />
    </ThemedView>
  ),
};
