/*
 * Lists the keyword groups with the request banner below them, and passes `onKeyword` down to the
 * chips without searching anything itself.
 */
import { ScrollView } from 'react-native';

import type { SearchTagGroup } from '@/api/records/category';
import { LoadingView } from '@/components/ui/feedback/LoadingView';

import { CategoryTagChips } from './CategoryTagChips';
import { RequestProduct } from './requests/RequestProduct';

type Props = { groups: SearchTagGroup[]; onKeyword: (keyword: string) => void };

/** What the screen offers before anything is typed. */
export function KeywordGroups({ groups, onKeyword }: Props) {
  // No groups is taken to mean that they haven't arrived yet, so the banner waits with them.
  if (groups.length === 0) return <LoadingView compact />;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
      {groups.map((group, index) => (
        <CategoryTagChips key={index} category={group} onKeyword={onKeyword} />
      ))}
      <RequestProduct fromScreen="Search" />
    </ScrollView>
  );
}
