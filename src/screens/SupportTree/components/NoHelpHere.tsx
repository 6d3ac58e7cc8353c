import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { useT } from '@/i18n';

/** For a node of the tree that holds nothing to draw. */
export function NoHelpHere() {
  const t = useT();
  return <EmptyView icon="help" message={t('components/CMS/LoadedPage/unavailable')} />;
}
