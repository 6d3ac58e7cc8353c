import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { useT } from '@/i18n';

import { NoPrizePicture } from './contestDrawings';

type Props = { text: 'noContest' | 'noPastContest' | 'orderedEmptyList' };

export function ContestEmpty({ text }: Props) {
  const t = useT();
  return <EmptyView picture={<NoPrizePicture />} title={t(`screens/Contest/${text}`)} />;
}
