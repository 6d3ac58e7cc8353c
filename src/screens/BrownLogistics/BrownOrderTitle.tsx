import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { BROWN } from './programme';

const TOKEN = '$$brownOrder';

/** It is text, so that it can stand within a sentence. */
export function BrownOrderBadge() {
  const t = useT();
  return (
    <Typography variant="body_text_3" style={styles.badge}>
      <View style={styles.icon}>
        <Icon name="parcel" size={15} color={BROWN} strokeWidth={2} />
      </View>
      {t('screens/BrownLogistics/brownOrder')}
    </Typography>
  );
}

/** A text of the service's, with the badge wherever its token stands between words. */
export function BrownOrderTitle({ title }: { title?: string | null }) {
  const pieces = String(title ?? '')
    .split(TOKEN)
    .filter(Boolean);
  return (
    <Typography variant="body_text_3" style={styles.title}>
      {pieces.map((piece, index) => (
        <Fragment key={index}>
          {index > 0 && <BrownOrderBadge />}
          {piece}
        </Fragment>
      ))}
    </Typography>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, color: colors.lightBlack },
  badge: { flexShrink: 0, color: BROWN },
  icon: { width: 20, height: 15, transform: [{ translateY: 2 }] },
});
