/*
 * Draws the screen of a deactivated account in one of two forms, chosen by canContact in the auth
 * slice. With the flag set there is a message and a link to the customer app; without it, a
 * contact button that opens the OpenAccount form comes on top of those. Neither form is drawn
 * until a short timer has run out.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { DEACTIVATION_SCREEN_VIEWED } from '@/analytics/eventConstants';
import { useOnView } from '@/behaviour/useOnView';
import { ClosedShopPicture } from '@/components/suspension/ClosedShopPicture';
import { Button } from '@/components/ui/buttons/Button';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { CUSTOMER_APP_DOWNLOAD_LINK } from '@/platform/settings';
import { useExitOnSecondBack } from '@/routes/exitQuestion';
import { openLink } from '@/routes/openLink';
import { useAppSelector } from '@/store/hooks';
import { selectAuth } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { OpenAccount } from './OpenAccount';

const TEXTS = 'screens/SelfDeactivation/index';
/**
 * Until this has passed the scroll view stays empty, whatever the auth slice says.
 */
const READY_MS = 300;

const openCustomerApp = () => openLink(CUSTOMER_APP_DOWNLOAD_LINK, 'EXTERNAL');

function Message({ title, text }: { title: string; text: string }) {
  return (
    <View style={styles.message}>
      <ClosedShopPicture />
      <Typography role="heading" variant="title_20" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="body_text_1" style={styles.text}>
        {text}
      </Typography>
    </View>
  );
}

function ReopenPending() {
  const t = useT();
  return (
    <>
      <Message title={t(`${TEXTS}/willReactivateSoon`)} text={t(`${TEXTS}/youCanPurchase`)} />
      <ProceedButton text={t(`${TEXTS}/downloadCustomerApp`)} onPress={openCustomerApp} />
    </>
  );
}

function AccountClosed() {
  const t = useT();
  // Kept here and handed to OpenAccount with its setter, so the form can close itself. If
  // canContact turns true, this component is unmounted and the open form goes with it.
  const [showsForm, setShowsForm] = useState(false);
  return (
    <>
      <Message title={t(`${TEXTS}/yourAccountDeleted`)} text={t(`${TEXTS}/stillYouCanPurchase`)} />
      <ProceedButton text={t(`${TEXTS}/contact`)} onPress={() => setShowsForm(true)} />
      <Button
        btnText={t(`${TEXTS}/downloadCustomerApp`)}
        buttonWidth="100%"
        borderRadius={12}
        buttonColor={colors.white}
        borderColor={colors.primary}
        textColor={colors.primary}
        containerStyle={styles.narrower}
        onPress={openCustomerApp}
      />
      <OpenAccount visible={showsForm} setVisible={setShowsForm} />
    </>
  );
}

export function SelfDeactivation() {
  const hasAskedToReopen = useAppSelector((root) => selectAuth(root).canContact);
  const [isReady, setReady] = useState(false);
  // Takes over the back key: a first press raises no alert, a second one asks whether to leave the
  // app, and neither goes back.
  useExitOnSecondBack(TEXTS);

  // Runs once, on mounting. Clearing the timer keeps it from setting state when the screen is left
  // within the 300 ms.
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), READY_MS);
    return () => clearTimeout(timer);
  }, []);

  useOnView(() => trackEvent(DEACTIVATION_SCREEN_VIEWED));

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.body}
    >
      {isReady && (hasAskedToReopen ? <ReopenPending /> : <AccountClosed />)}
    </ScrollView>
  );
}

/**
 * The body's flexGrow lets it fill the screen, so a short message is centred, while a longer one
 * can still scroll.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  body: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  message: { alignItems: 'center', marginBottom: 32 },
  title: { marginTop: 24, textAlign: 'center' },
  text: { marginTop: 8, textAlign: 'center', color: colors.lightBlack },
  narrower: { marginTop: 16, marginHorizontal: 24 },
});
