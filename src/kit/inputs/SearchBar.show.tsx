import { useState } from 'react';
import { ThemedView } from '@/kit/themed/ThemedView';
import { SearchBar, type SearchBarProps } from './SearchBar';

const StatefulSearchBar = ({ searchInput = '', ...props }: Partial<SearchBarProps>) => {
  const [text, setText] = useState(searchInput);
  return <SearchBar {...props} searchInput={text} setSearchInput={setText} />;
};

export default {
  empty: <StatefulSearchBar />,
  small: <StatefulSearchBar small searchInput="Haaland" />,
  'on a header': (
    <ThemedView backgroundColorRef="secondaryFixed" style={{ padding: 16, width: '100%' }}>
      <StatefulSearchBar onSecondary searchInput="A long name that does not fit into the field" />
    </ThemedView>
  ),
};
