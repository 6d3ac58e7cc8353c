/*
 * Explains an empty day or week with a picture, a title and a message. `NoUpdates` picks the
 * wording from the delivery state and hands it to `DayNotice`, the common layout that other lists
 * also use for a single hub or day. Only the rescheduled notice adds a child, a link that moves
 * the surrounding pager to the coming days.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { useTopTabs } from '@/components/ui/pagers/TopTabs';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { NoDeliveryDrawing, NoUpdatesIllustration, Rescheduled } from './deliveryDrawings';
import { look } from './look';

const TEXTS = 'screens/MyDeliveries/components/NoUpdates';

type NoticeProps = PropsWithChildren<{
  picture: ReactNode;
  title: string;
  message: string;
  /**
   * Replaces the default filling style rather than adding to it: a notice given a card's style
   * neither grows nor gets the tall padding. The centring of `styles.notice` stays in both cases.
   */
  style?: StyleProp<ViewStyle>;
}>;

/** Says why there is no work. It fills an empty list, unless it is given a style. */
export function DayNotice({
  picture,
  title,
  message,
  style = styles.filling,
  children,
}: NoticeProps) {
  return (
    <View style={[styles.notice, style]}>
      {picture}
      <Typography variant="title_18_semi" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="body_text_3" style={[styles.line, look.label]}>
        {message}
      </Typography>
      {children}
    </View>
  );
}

/**
 * Has to be rendered inside `TopTabs`, whose handle it gets from `useTopTabs`. The name passed to
 * `open` must match a tab's `name` in `MyDeliveries`.
 */
function WayToUpcoming() {
  const t = useT();
  const tabs = useTopTabs();
  // The link is nested in the sentence so that they wrap as one text, and a press anywhere on it
  // counts. A space is added only before the link, so the text after it must bring its own.
  return (
    <Touchable style={styles.way} onPress={() => tabs.open('upcoming')}>
      <Typography variant="body_text_3" style={[styles.centred, look.label]}>
        {t(`${TEXTS}/btnText1`)}{' '}
        <Typography variant="body_text_2" style={styles.link}>
          {t(`${TEXTS}/btnText`)}
        </Typography>
        {t(`${TEXTS}/btnText2`)}
      </Typography>
    </Touchable>
  );
}

/**
 * Any state but the two named ones, including null or none, gets the general notice. The week tabs
 * pass no state and so rely on that.
 */
export function NoUpdates({ deliveryState }: { deliveryState?: string | null }) {
  const t = useT();
  if (deliveryState === 'Rescheduled') {
    return (
      <DayNotice
        picture={<Rescheduled />}
        title={t(`${TEXTS}/rescheduled`)}
        message={t(`${TEXTS}/rescheduleMsg`)}
      >
        <WayToUpcoming />
      </DayNotice>
    );
  }
  return deliveryState === 'Vacationing' ? (
    <DayNotice
      picture={<NoUpdatesIllustration />}
      title={t(`${TEXTS}/onLeave`)}
      message={t(`${TEXTS}/leaveDesc`)}
    />
  ) : (
    <DayNotice
      picture={<NoDeliveryDrawing />}
      title={t(`${TEXTS}/title`)}
      message={t(`${TEXTS}/desc`)}
    />
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', justifyContent: 'center', gap: 4, padding: 16 },
  filling: { flexGrow: 1, paddingVertical: 48 },
  title: { marginTop: 8, textAlign: 'center', color: colors.mediumBlack },
  line: { maxWidth: '80%', textAlign: 'center' },
  centred: { textAlign: 'center' },
  way: { maxWidth: '80%', paddingVertical: 12 },
  link: { textDecorationLine: 'underline', color: colors.primary },
});
