import { useWindowDimensions } from 'react-native';

import { HtmlText } from '@/components/ui/text/html/HtmlText';

const IGNORED_TAGS = ['br', 'a'];

type Props = { html: string | null | undefined; /** The leader wrote it. */ isOwn: boolean };

export function TicketHtml({ html, isOwn }: Props) {
  const { width } = useWindowDimensions();
  return (
    <HtmlText
      html={html}
      ignoredTags={IGNORED_TAGS}
      keepsBreaks={isOwn}
      maxPictureWidth={width / 2}
    />
  );
}
