/*
 * Keeps the listing header outside the scroll view, so that it stays put while the content moves,
 * and lets the scroll offset decide on its title.
 */
import { type PropsWithChildren, useState } from 'react';
import { ScrollView } from 'react-native';

import { ListingHeader } from '@/components/cms/ListingHeader/ListingHeader';

import { pageStyles } from './pageStyles';

/**
 * Compared with the scroll offset: at 300 the title is still hidden, at 301 it shows.
 */
const NAME_LEAVES_AT = 300;

type Props = PropsWithChildren<{ title?: string; showSearch?: boolean }>;

/** A product's header and content. The header takes the name up once that has scrolled away. */
export function ScrollingPage({ title, showSearch, children }: Props) {
  // Holds the answer, not the offset, so that only crossing the limit changes the state.
  const [showTitle, setShowTitle] = useState(false);
  return (
    <>
      <ListingHeader
        animation
        title={showTitle ? title : undefined}
        showWhatsappLogo={false}
        showSearch={showSearch}
      />
      <ScrollView
        testID="product-content"
        contentContainerStyle={pageStyles.filling}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setShowTitle(nativeEvent.contentOffset.y > NAME_LEAVES_AT)}
      >
        {children}
      </ScrollView>
    </>
  );
}
