import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

export type Status = { status?: string | null; statusKey?: string | null };

const STATUS_COLORS = new Map<unknown, string>([
  ['processed', colors.mountainMeadow],
  ['processing', colors.shakespeare],
  ['cancelled', colors.internationalOrange],
  ['errored', colors.internationalOrange],
]);

export const getStatusColor = (statusKey: Status['statusKey']) => STATUS_COLORS.get(statusKey);

export function StatusText({ status, statusKey }: Status) {
  return (
    <Typography
      variant="caption_1"
      style={{ color: getStatusColor(statusKey) ?? colors.mediumBlack }}
    >
      {status}
    </Typography>
  );
}
