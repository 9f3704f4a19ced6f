import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, type ComponentType } from 'react';
import { PageTabs } from '@/components/PageTabs';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';

export interface GalleryTab {
  title: TextKey;
  /** Loads the page when it is first shown. */
  screen: () => ComponentType<{ id: string }>;
}
interface GalleryTabsProps {
  /** Of the gallery. */
  id: string;
  title: TextKey;
  tabs: readonly GalleryTab[];
  /** The page to begin with, if not the first one. */
  initial?: TextKey;
}

/** A screen of the gallery with several pages. */
export const GalleryTabs = ({ id, title, tabs, initial }: GalleryTabsProps) => {
  const write = useWrite();
  const navigation = useNavigation();
  const text = write(title);
  useLayoutEffect(() => navigation.setOptions({ title: text }), [navigation, text]);
  const renderPage = ({ screen }: GalleryTab) => {
    const Page = screen();
    return <Page id={id} />;
  };
  return (
    <ListContainer>
      <CustomStatusbar />
      <PageTabs initial={initial} tabs={tabs.map((tab) => ({ title: tab.title, render: () => renderPage(tab) }))} />
    </ListContainer>
  );
};
