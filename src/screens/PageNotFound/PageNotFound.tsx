/*
 * Draws a plain 404 text, found in tests by its ID.
 */
import { Typography } from '@/components/ui/Typography';

export function PageNotFound() {
  return <Typography testID="page-not-found">404</Typography>;
}
