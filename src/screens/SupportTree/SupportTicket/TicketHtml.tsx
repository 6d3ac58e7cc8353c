import { useWindowDimensions } from 'react-native';

import { HtmlText } from '@/components/ui/text/html/HtmlText';

const IGNORED_TAGS = ['br', 'a'];

export function TicketHtml({ html }: { html: string | null | undefined }) {
  const { width } = useWindowDimensions();
  return <HtmlText html={html} ignoredTags={IGNORED_TAGS} maxPictureWidth={width / 2} />;
}
