import type { ComponentProps } from 'react';

import { TextBox } from '@/components/ui/forms/TextBox';

/** A reason in the leader's own words. Its counter leaves out the blanks around them. */
export function ReasonField(props: ComponentProps<typeof TextBox>) {
  return <TextBox lines={2} maxLength={100} count={props.value.trim().length} {...props} />;
}
