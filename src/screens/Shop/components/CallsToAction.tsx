/*
 * Shows an update's call to action: its words and one icon button for each entry of ctaList. A
 * press reports the click and opens the entry's address. The exception is a WhatsApp entry on a
 * phone without WhatsApp, where an alert takes the place of the link.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_SHOP } from '@/analytics/eventGroups';
import type { ShopUpdate, UpdateCta } from '@/api/records/shop';
import { recordsIn } from '@/api/reply';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { hasWhatsApp } from '@/components/sharing/hasWhatsApp';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { openAddress } from '@/routes/openLink';

import { shopStyles } from './shopStyles';

async function handleCtaPress({ cta_type, cta_value }: UpdateCta, { type, sub_type }: ShopUpdate) {
  // Asked for every kind of entry, though only 'whatsapp' uses the answer. The report and the link
  // both wait for it.
  const isInstalled = await hasWhatsApp();
  trackEvent(MY_SHOP.CTA_CLICKED, { cta_type, screen_name: 'My Shop', type, cx_type: sub_type });
  // The click has been reported by now, so presses that end in the alert are counted too.
  if (cta_type !== 'whatsapp' || isInstalled) return openAddress(cta_value);

  const close = { text: t('WhatsAppMsgAlert/onCloseText') };
  showAlert(t('WhatsAppMsgAlert/title'), t('WhatsAppMsgAlert/message'), [close], {
    cancelable: true,
  });
}

/**
 * The icon has no text of its own, so its label is built from the words and the type, as in
 * "Remind: whatsapp". With no words the filter drops the gap, and the label is just "whatsapp".
 */
function CtaIcon({ cta, item }: { cta: UpdateCta; item: ShopUpdate }) {
  const press = useFirstPress(() => void handleCtaPress(cta, item));
  return (
    <Touchable
      aria-label={[item.buttonGroup?.cta_text, cta.cta_type].filter(Boolean).join(': ')}
      onPress={press}
      style={styles.reach}
    >
      <CachedImage source={cta.labelIcon} resizeMode="contain" style={styles.icon} />
    </Touchable>
  );
}

export function CallsToAction({ item }: { item: ShopUpdate }) {
  const ctas = recordsIn(item.buttonGroup?.ctaList);
  // Several icons go below the words to leave them room; a single one stays on the same line.
  return (
    <View style={ctas.length > 1 ? styles.stacked : styles.inLine}>
      <Typography variant="caption_1" style={[shopStyles.ink, styles.words]}>
        {item.buttonGroup?.cta_text}
      </Typography>
      <View style={styles.inLine}>
        {ctas.map((cta, index) => (
          <CtaIcon key={index} cta={cta} item={item} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stacked: { flexShrink: 1, alignItems: 'flex-end' },
  inLine: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  words: { flexShrink: 1, textAlign: 'right' },
  reach: { paddingVertical: 5, paddingLeft: 12 },
  icon: { width: 26, height: 26 },
});
