import { StyleSheet } from 'react-native';

import { isServiceHost } from '@/api/hosts';
import { getToken } from '@/api/session';
import { useLoad } from '@/behaviour/useLoad';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { WebFrame } from '@/components/ui/frames/WebFrame';
import { TestIds } from '@/components/ui/TestIds';
import { isPLApp } from '@/platform/settings';

const APP_CODE = isPLApp ? 'pl' : 'cx';

type Props = { url: string; useToken?: string; title: string };

export function WebPage({ url, useToken, title }: Props) {
  const { data: token } = useLoad(async () => ({ data: (await getToken())?.token }), []);

  if (useToken !== 'true' || !isServiceHost(url)) {
    return <WebFrame url={url} title={title} testID={TestIds.scroll_privacy_page} />;
  }
  if (!token) return <Spinner style={styles.waiting} />;

  const signedIn = `${url}/?app=${APP_CODE}&token=${encodeURIComponent(token)}`;
  return <WebFrame url={signedIn} title={title} drawsInSoftware />;
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
