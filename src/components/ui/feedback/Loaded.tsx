import type { ReactNode } from 'react';

import type { Load } from '@/behaviour/useLoad';

import { FailedLoad } from './FailedLoad';
import { LoadingView } from './LoadingView';

export type LoadedProps<Data> = {
  load: Load<Data>;
  /** A skeleton in place of the spinner. */
  placeholder?: ReactNode;
  compact?: boolean;
  children: (data: Data) => ReactNode;
};

/** Draws a load as it stands: the spinner, the way to try again, or its data. */
export function Loaded<Data>({ load, placeholder, compact, children }: LoadedProps<Data>) {
  if (load.isLoading) return placeholder ?? <LoadingView compact={compact} />;
  if (load.hasFailed) return <FailedLoad compact={compact} onRetry={load.reload} />;
  return load.data === undefined ? null : children(load.data);
}
