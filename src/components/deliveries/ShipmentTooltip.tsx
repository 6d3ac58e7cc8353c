/*
 * Shows the number of ids as a small button and lists the ids in a popover beside it. A press
 * measures the button's place in the window and opens a modal, where the popover and its arrow are
 * positioned from that measured box. A tap outside the popover closes it, through a pressable that
 * fills the window behind it.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { type Id, listOf } from '@/api/reply';
import { Icon } from '@/components/ui/icons/Icon';
import { Modal } from '@/components/ui/modals/Modal';
import { type Box, placeBeside } from '@/components/ui/modals/placeBeside';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

const ARROW = 12;
const GAP = 8;
/** With less than this beneath the control, the popover may stand above it. */
const ROOM = 160;

function Popover({ anchor, ids }: { anchor: Box; ids: readonly Id[] }) {
  const window = useWindowDimensions();
  // The control's box grown by the gap above and below, so whatever is placed against it keeps its
  // distance: y 100 and height 20 become y 92 and height 36.
  const withGap = { ...anchor, y: anchor.y - GAP, height: anchor.height + 2 * GAP };
  const { maxHeight, ...beside } = placeBeside(withGap, window);
  const top = withGap.y + withGap.height;
  // The extra gap keeps the popover off the window's lower edge. In a window 800 high, a top of
  // 632 still leaves the 168 needed, and 633 doesn't.
  const hasRoomBelow = window.height - top >= ROOM + GAP;
  // The undefined bottom overrides one that placeBeside may have given; with both edges set, the
  // popover would stretch between them.
  const place = hasRoomBelow
    ? { ...beside, top, bottom: undefined, maxHeight: ROOM }
    : { ...beside, maxHeight };
  // Looks for the key, not its value, so the fallback counts as below just when placeBeside gave
  // it a top.
  const isBelow = 'top' in place;
  // Centres the arrow on the control and on the popover's near edge. With x 40 and width 50, left
  // is 40 + (50 - 12) / 2 = 59. The half that overlaps the popover hides its border there.
  const arrowPlace = {
    left: anchor.x + (anchor.width - ARROW) / 2,
    top: withGap.y + (isBelow ? withGap.height : 0) - ARROW / 2,
  };

  return (
    <>
      {/* Takes the tap, which in the browser would reach the row around the control. */}
      <Pressable accessible={false} tabIndex={-1} style={[styles.popover, place]}>
        <ScrollView contentContainerStyle={styles.lines}>
          {ids.map((id, index) => (
            <Typography key={index} variant="body_text_3">
              {id}
            </Typography>
          ))}
        </ScrollView>
      </Pressable>
      <View style={[styles.arrow, arrowPlace, !isBelow && styles.arrowDown]} />
    </>
  );
}

type Props = {
  list?: readonly Id[] | null;
  /** What is counted, for screen readers. */
  label?: string;
};

/** How many shipments or orders there are. A tap lists their ids. */
export function ShipmentTooltip({ list, label }: Props) {
  const ids = listOf(list);
  const control = useRef<View>(null);
  // Measured again at each opening, since the control may have moved with its list since the last
  // one.
  const [anchor, setAnchor] = useState<Box>({ x: 0, y: 0, width: 0, height: 0 });
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  function open() {
    // From the root, as the modal counts: Android's window begins below the status bar.
    control.current?.measure((_x, _y, width, height, x, y) => setAnchor({ x, y, width, height }));
    setIsOpen(true);
  }

  return (
    <>
      <Pressable
        ref={control}
        role="button"
        aria-label={label && `${label}: ${ids.length}`}
        aria-expanded={isOpen}
        hitSlop={12}
        style={styles.control}
        onPress={open}
      >
        <Typography variant="body_text_3" style={styles.count}>
          {ids.length}
        </Typography>
        <Icon name="info" size={16} color={colors.lightBlack} />
      </Pressable>
      <Modal visible={isOpen} transparent statusBarTranslucent onRequestClose={close}>
        <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
        <Popover anchor={anchor} ids={ids} />
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  count: { fontFamily: fontFamily.bold },
  popover: {
    position: 'absolute',
    minWidth: 64,
    minHeight: 36,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.silver,
    backgroundColor: colors.white,
  },
  lines: { paddingHorizontal: 12, paddingVertical: 8 },
  arrow: {
    pointerEvents: 'none',
    position: 'absolute',
    width: ARROW,
    height: ARROW,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: colors.silver,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
  arrowDown: { transform: [{ rotate: '225deg' }] },
});
