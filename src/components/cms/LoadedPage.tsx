import { type ReactNode, useState } from 'react';

import { needsNoMessage } from '@/api/failure';
import { type Load, useLoad } from '@/behaviour/useLoad';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { useT } from '@/i18n';

import { ListingHeader } from './ListingHeader/ListingHeader';

type PageLoad<Data> = Load<Data> & {
  /** The service answered, but not with the page: the network is not to blame. */
  isUnavailable: boolean;
};

export function usePageLoad<Data>(ask: () => Promise<Data>): PageLoad<Data> {
  const [isUnavailable, setUnavailable] = useState(false);
  const load = useLoad(() =>
    ask().then(
      (data) => ({ data }),
      (error) => void setUnavailable(needsNoMessage(error)),
    ),
  );
  return { ...load, isUnavailable };
}

type Props<Data> = {
  load: PageLoad<Data>;
  underHeader?: boolean;
  children: (data: Data) => ReactNode;
};

/** `Loaded` for a page that brings its own header: until it has come, this keeps the way back. */
export function LoadedPage<Data>({ load, underHeader, children }: Props<Data>) {
  const t = useT();
  if (load.data !== undefined) return children(load.data);

  const message = load.isUnavailable ? t('components/CMS/LoadedPage/unavailable') : undefined;
  return (
    <>
      {!underHeader && <ListingHeader showSearch={false} showWhatsappLogo={false} />}
      {load.hasFailed ? <FailedLoad message={message} onRetry={load.reload} /> : <LoadingView />}
    </>
  );
}
