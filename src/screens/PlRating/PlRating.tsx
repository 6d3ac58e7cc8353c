import { useIsFocused } from '@react-navigation/native';

import { PlRatingTipsModal } from '@/components/plRating/PlRatingTipsModal';
import { useAppNavigation } from '@/routes/useAppNavigation';

/** The tips alone, for a link. The sheet lies over the whole app, so it yields to a later screen. */
export function PlRating() {
  const { goBack } = useAppNavigation();
  return <PlRatingTipsModal visible={useIsFocused()} setVisible={() => goBack()} />;
}
