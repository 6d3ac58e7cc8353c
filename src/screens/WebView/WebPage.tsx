/*
 * Shows a web address in a frame, and adds the app code and the user's token when useToken is
 * exactly "true" and isServiceHost accepts the address. Such a page waits behind a spinner until
 * the token has loaded. An address that WebFrame reports as unframed goes to openInBrowser, which
 * also leaves this screen.
 */
import { StyleSheet } from 'react-native';

import { isServiceHost } from '@/api/hosts';
import { getToken } from '@/api/session';
import { useLoad } from '@/behaviour/useLoad';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { WebFrame } from '@/components/ui/frames/WebFrame';
import { TestIds } from '@/components/ui/TestIds';
import { isPLApp } from '@/platform/settings';
import { openAddress } from '@/routes/openLink';
import { useAppNavigation } from '@/routes/useAppNavigation';

const APP_CODE = isPLApp ? 'pl' : 'cx';

type Props = { url: string; useToken?: string; title: string };

export function WebPage({ url, useToken, title }: Props) {
  const { goBack } = useAppNavigation();
  const { data: token } = useLoad(async () => ({ data: (await getToken())?.token }), [], {
    outlastsDay: true,
  });

  function openInBrowser(address: string) {
    openAddress(address);
    goBack();
  }

  const page = { title, onUnframed: openInBrowser };
  // Decided before the token is looked at, so that a plain page never waits for one.
  if (useToken !== 'true' || !isServiceHost(url)) {
    return <WebFrame {...page} url={url} testID={TestIds.scroll_privacy_page} />;
  }
  if (!token) return <Spinner style={styles.waiting} />;

  // What follows a "#" goes along to wherever the page redirects.
  const [address] = url.split('#');
  const signedIn = `${address}/?app=${APP_CODE}&token=${encodeURIComponent(token)}`;
  return <WebFrame {...page} url={signedIn} drawsInSoftware />;
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
