/*
 * Lets the user choose which tickets are listed, by their status. The parent holds the chosen
 * filter, and this component holds only the phase of its menu. The button opens it, a press-in
 * reports the choice and moves it to underFinger, and a timer set at press-out closes it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TicketStatusFilter } from '@/api/records/support';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

/**
 * Gives the order of the rows. Each value is also the last part of its row's text key.
 */
const FILTERS: TicketStatusFilter[] = ['all', 'processing', 'solved', 'cancelled'];
const TEXTS = 'screens/SupportTree/SupportTickets/index';
const CLICK_FOLLOWS_MS = 300;

type Props = { filter: TicketStatusFilter; onChoose: (filter: TicketStatusFilter) => void };

/**
 * The header's button and its menu, which takes a choice as the finger goes down. Its rows then
 * stay, unseen, until the finger has left: a browser would click whatever lies beneath them.
 */
export function TicketFilter({ filter, onChoose }: Props) {
  const t = useT();
  const [menu, setMenu] = useState<'closed' | 'open' | 'underFinger'>('closed');
  const isOpen = menu === 'open';

  // Reports a choice once per tap: the press-in finds the menu open and calls onChoose, and the
  // press after it finds underFinger and merely closes. If a click comes alone, the menu is still
  // open, so onPress reports the choice.
  function choose(chosen: TicketStatusFilter, next: typeof menu) {
    if (isOpen) onChoose(chosen);
    setMenu(next);
  }

  // Looks at the phase when the timer fires, not when it was set: a menu that was opened again
  // within the 300 ms stays open.
  const closeSoon = () =>
    setTimeout(() => setMenu((now) => (now === 'open' ? now : 'closed')), CLICK_FOLLOWS_MS);

  return (
    <>
      {!isOpen && (
        <Touchable style={styles.button} onPress={() => setMenu('open')}>
          <Typography variant="body_text_2" style={styles.chosen}>
            {t(`${TEXTS}/filter`)}
          </Typography>
        </Touchable>
      )}
      {menu !== 'closed' && (
        <View role="radiogroup" aria-hidden={!isOpen} style={[styles.menu, isOpen && styles.card]}>
          {FILTERS.map((one) => (
            <Pressable
              key={one}
              role="radio"
              aria-checked={one === filter}
              style={styles.row}
              onPressIn={() => choose(one, 'underFinger')}
              onPressOut={closeSoon}
              // A screen reader only clicks.
              onPress={() => choose(one, 'closed')}
            >
              {isOpen && (
                <Typography
                  variant={one === filter ? 'body_text_4' : 'body_text_3'}
                  style={one === filter ? styles.chosen : styles.other}
                >
                  {t(`${TEXTS}/${one}`)}
                </Typography>
              )}
            </Pressable>
          ))}
        </View>
      )}
    </>
  );
}

/**
 * The fixed row height and the least menu width keep the rows covering their place after their
 * texts are gone.
 */
const styles = StyleSheet.create({
  button: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  menu: { position: 'absolute', top: 54, right: 10, minWidth: 140, paddingVertical: 6 },
  card: {
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  row: { height: 44, paddingHorizontal: 16, justifyContent: 'center' },
  chosen: { color: colors.primary },
  other: { color: colors.mediumBlack },
});
