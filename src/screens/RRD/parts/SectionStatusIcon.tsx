/*
 * Marks the section of delayed customers with a red alarm clock and draws nothing for the others.
 */
import type { RrdSection } from '@/api/records/delivery';
import { Icon } from '@/components/ui/icons/Icon';
import { colors } from '@/theme/colors';

/**
 * An exclamation mark stands where the hands would be.
 */
const ALARM_CLOCK =
  'M4 13a8 8 0 1 0 16 0a8 8 0 1 0-16 0M2.5 6L6 3M21.5 6L18 3M6.5 19L5 21.5M17.5 19l1.5 2.5M12 9v4.5M12 16.8v.1';

export function SectionStatusIcon({ section }: { section: RrdSection }) {
  if (section !== 'delayedCustomers') return null;
  return <Icon path={ALARM_CLOCK} size={20} strokeWidth={2} color={colors.plain_red} />;
}
