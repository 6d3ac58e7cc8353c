/*
 * Tries web pages in two ways: embedded in a WebFrame on this screen, and opened on the WebView
 * route. The embedded frames report back through callbacks into local state, which becomes a line
 * of text, while the route gets what it needs as parameters.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { fullURLPath } from '@/api/staticPages';
import { Button } from '@/components/ui/buttons/Button';
import { WebFrame } from '@/components/ui/frames/WebFrame';
import { Typography } from '@/components/ui/text/Typography';
import { staticPageBaseURL } from '@/platform/settings';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { Specimen } from '../Specimen';

export function Pages() {
  const { navigate } = useAppNavigation();
  const [message, setMessage] = useState('No message yet');
  // Goes from false to true and is not reset here, so the failed frame gives way to the text until
  // the section is mounted again.
  const [hasFailed, setFailed] = useState(false);
  // Loaded twice, with scripts and without, so the two frames can be compared on one page.
  const tip = `${staticPageBaseURL}/tip`;

  // The flags travel as the strings 'true' and 'false', not as booleans; even 'false' is truthy,
  // so a reader has to compare the text.
  const open = (page: string, title: string, useToken: string) =>
    navigate('WebView', { url: fullURLPath(page), title, useToken, showHeader: 'true' });

  return (
    <>
      <Specimen name="WebFrame: a page that posts messages">
        <WebFrame url={tip} title="With scripts" onMessage={setMessage} style={styles.card} />
        <Typography variant="caption_1">{message}</Typography>
      </Specimen>
      <Specimen name="WebFrame: without scripts. A missing page">
        <WebFrame url={tip} title="Without scripts" runsScripts={false} style={styles.card} />
        {hasFailed ? (
          <Typography variant="caption_1">The missing page reported its failure</Typography>
        ) : (
          <WebFrame url={`${staticPageBaseURL}/missing`} onError={() => setFailed(true)} />
        )}
      </Specimen>
      <Specimen name="WebView (sign in first)">
        <Button
          btnText="Privacy policy"
          onPress={() => open('/privacy-policy', 'Privacy+Policy', 'false')}
        />
        <Button btnText="Signed-in page" onPress={() => open('/account', 'My+account', 'true')} />
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({ card: { height: 150, borderRadius: 10 } });
