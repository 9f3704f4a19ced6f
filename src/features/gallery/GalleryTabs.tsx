import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, type ComponentType } from 'react';
import { PageTabs } from '@/components/PageTabs';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';

export interface GalleryTab {
  title: TextKey;
  /** Returns the tab's component, which is loaded when the tab is first opened. */
  screen: () => ComponentType<{ id: string }>;
}
interface GalleryTabsProps {
  /** Gallery id. */
  id: string;
  title: TextKey;
  tabs: readonly GalleryTab[];
  /** Title of the initial tab. Defaults to the first one. */
  initial?: TextKey;
}

/** A gallery screen with several tabs. */
export const GalleryTabs = ({ id, title, tabs, initial }: GalleryTabsProps) => {
  const t = useT();
  const navigation = useNavigation();
  const screenTitle = t(title);
  useLayoutEffect(() => navigation.setOptions({ title: screenTitle }), [navigation, screenTitle]);
  const renderTab = ({ screen }: GalleryTab) => {
    const TabContent = screen();
    return <TabContent id={id} />;
  };
  return (
    <ListContainer>
      <CustomStatusbar />
      <PageTabs initial={initial} tabs={tabs.map((tab) => ({ title: tab.title, render: () => renderTab(tab) }))} />
    </ListContainer>
  );
};
