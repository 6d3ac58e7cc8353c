/*
 * Loads a set of offers, shows its picture as a banner and hands its text, link and images to
 * WhatsApp sharing. A flag in the phone's storage decides what a press does: with it the offers
 * are shared at once, without it the instructions open and sharing waits for their continue
 * button.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { getAllOffersOnWa } from '@/api/pages';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { useLoad } from '@/behaviour/useLoad';
import { shareEntitiesOnWhatsApp } from '@/components/sharing/shares';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { safeRatio } from '@/components/ui/pictures/pictures';
import { useT } from '@/i18n';
import { getText, setText } from '@/platform/storage';
import { colors } from '@/theme/colors';

import { StatusInstructions } from './StatusInstructions';

/**
 * Any text under this key counts as instructed; the stored word itself is not compared.
 */
const INSTRUCTED = 'shouldShowWaStoryShareIns';

/** Today's offers, to be posted as a WhatsApp status. The first tap on a phone explains how. */
export function AddOffersOnWa() {
  const t = useT();
  const { width } = useWindowDimensions();
  const offer = useLoad(getAllOffersOnWa).data ?? {};
  const [showsInstructions, setShowsInstructions] = useState(false);
  // In a window 360 wide, a ratio of 2 gives (360 - 40) / 2 = 160.
  const height = (width - 40) / safeRatio(offer.width, offer.height);

  // The fallbacks keep the word "undefined" out of the message when a part is missing or the
  // offers have not come.
  const share = () =>
    shareEntitiesOnWhatsApp(`${offer.text ?? ''} ${offer.link ?? ''}`, offer.images ?? []);

  async function shareOrInstruct() {
    // An empty reading may mean no flag or a failed read; the collected errors tell the two apart.
    const failures: unknown[] = [];
    if (await getText(INSTRUCTED, (error) => failures.push(error))) return share();
    // After a failed read it is unknown whether the leader was instructed, so nothing opens and
    // the flag is not written.
    if (failures.length > 0) return;
    // The instructions open before the flag is written, so a slow write does not delay them. It is
    // set once they are shown: a leader who closes them without going on shares directly at the
    // next press.
    setShowsInstructions(true);
    await setText(INSTRUCTED, 'true');
  }
  const press = useFirstPress(shareOrInstruct);

  return (
    <View style={styles.block}>
      <Touchable
        aria-label={t('components/Cards/statusOffers')}
        onPress={press}
        style={[styles.banner, { height }]}
      >
        <Icon name="whatsApp" size={48} strokeWidth={1.2} color={colors.transPlainGreen} />
        <CachedImage source={{ uri: offer.display_image }} style={StyleSheet.absoluteFill} />
      </Touchable>
      {showsInstructions && (
        <StatusInstructions
          onClose={() => setShowsInstructions(false)}
          onContinue={() => {
            setShowsInstructions(false);
            void share();
          }}
        />
      )}
    </View>
  );
}

/**
 * The icon is centred under the picture, which covers it once drawn. The hidden overflow cuts the
 * picture to the rounded corners.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: 10, paddingHorizontal: 15 },
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.veryLightGreen,
  },
});
