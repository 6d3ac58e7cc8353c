import { isServiceHost } from '@/api/hosts';
import { getToken } from '@/api/session';
import { useLoad } from '@/behaviour/useLoad';

/** Reads "url=…&useToken=true&allowClick=false". Nothing is decoded, so the address has no query. */
export function usePageSettings(text: string) {
  const settings = new Map(
    text
      .split('&')
      .map((pair) => pair.split('='))
      .map(([key, value]) => [key, value]),
  );
  const url = settings.get('url') ?? '';
  const isSigned = settings.get('useToken') === 'true' && isServiceHost(url);
  const token = useLoad(async () => ({ data: (await getToken())?.token }), [], {
    enabled: isSigned,
    outlastsDay: true,
  });

  return {
    // What follows a "#" goes along to wherever the page redirects.
    address: isSigned
      ? `${url.split('#')[0]}?token=${encodeURIComponent(token.data || 'null')}`
      : url,
    /** False while the token is being read: the page may well refuse until then. */
    isFinal: !token.isLoading,
    takesTaps: (settings.get('allowClick') || 'true') === 'true',
  };
}
