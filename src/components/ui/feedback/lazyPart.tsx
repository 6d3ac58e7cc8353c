import { type ComponentType, type ReactElement, useEffect, useState } from 'react';

import { reportError } from '@/analytics/crashReports';

import { FailedLoad } from './FailedLoad';

type StandIns = {
  /** Nothing, unless given. */
  waiting?: ReactElement;
  /** A compact way to try again, unless given. */
  failed?: (retry: () => void) => ReactElement | null;
};

type Code<Props> = StandIns & {
  load: () => Promise<ComponentType<Props>>;
  Part?: ComponentType<Props>;
};

async function fetchCode<Props>(code: Code<Props>) {
  try {
    code.Part = await code.load();
  } catch (error) {
    // A chunk that didn't arrive is the network's doing; anything else is ours.
    if ((error as Error | undefined)?.name !== 'AsyncRequireError') reportError(error);
  }
  return { Part: code.Part, hasFailed: !code.Part };
}

function LazyPart<Props extends object>({ code, props }: { code: Code<Props>; props: Props }) {
  const [{ Part, hasFailed }, setOutcome] = useState({ Part: code.Part, hasFailed: false });
  const isLoading = !Part && !hasFailed;
  const retry = () => setOutcome({ Part, hasFailed: false });

  useEffect(() => {
    if (isLoading) void fetchCode(code).then(setOutcome);
  }, [code, isLoading]);

  if (Part) return <Part {...props} />;
  if (isLoading) return code.waiting;
  return code.failed ? code.failed(retry) : <FailedLoad compact onRetry={retry} />;
}

/**
 * A part whose script is loaded when it is first drawn. Unlike `React.lazy`, it can try again
 * after a failure, and never reaches the error screen.
 */
export function lazyPart<Props extends object>(load: Code<Props>['load'], standIns?: StandIns) {
  const code: Code<Props> = { load, ...standIns };
  function Lazy(props: Props) {
    return <LazyPart code={code} props={props} />;
  }
  return Object.assign(Lazy, { preload: () => fetchCode(code) });
}
