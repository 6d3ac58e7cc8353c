import { type PropsWithChildren, useRef, useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type View,
  type ViewStyle,
} from 'react-native';

import { colors } from '@/theme/colors';

import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconPaths';
import { FadeIn } from '../motion/FadeIn';
import { Pressable } from '../press/Pressable';
import { Typography } from '../text/Typography';
import { Backdrop } from './ModalFrame';
import { type Box, placeBeside } from './placeBeside';

/** An entry without `onPress` only tells something: it is small, grey, and closes nothing. */
export type MenuEntry = { text: string; icon?: IconName; onPress?: () => void };

type Props = PropsWithChildren<{
  entries: MenuEntry[];
  /** What a screen reader says for an anchor without text. */
  label?: string;
  onOpen?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;

function Entry({ text, icon, onPress }: MenuEntry) {
  const color = onPress ? colors.mediumBlack : colors.lightBlack;
  return (
    <Pressable
      role="menuitem"
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.entry, onPress && styles.choice, pressed && styles.pressed]}
    >
      {icon && <Icon name={icon} size={20} color={color} />}
      <Typography variant={onPress ? 'body_text_3' : 'caption_2'} style={[styles.text, { color }]}>
        {text}
      </Typography>
    </Pressable>
  );
}

/** Its children are the anchor. A choice, the back key or a tap outside closes the menu. */
export function PopupMenu({ entries, label, onOpen, style, testID, children }: Props) {
  const window = useWindowDimensions();
  const anchor = useRef<View>(null);
  const [box, setBox] = useState<Box>({ x: 0, y: 0, width: 0, height: 0 });
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  function open() {
    // As the dialog does, these places count from the root. Android's window begins below the status bar.
    anchor.current?.measure((_x, _y, width, height, x, y) => setBox({ x, y, width, height }));
    setIsOpen(true);
    onOpen?.();
  }

  const closingFirst = (choose: () => void) => () => {
    close();
    choose();
  };

  return (
    <>
      <Pressable
        ref={anchor}
        role="button"
        aria-label={label}
        aria-expanded={isOpen}
        testID={testID}
        style={({ pressed }) => [styles.anchor, style, pressed && styles.pressed]}
        onPress={open}
      >
        {children}
      </Pressable>
      {/* Gone at once, not faded out: a second tap must not choose again. */}
      {isOpen && (
        <Backdrop visible onClose={close}>
          <FadeIn role="menu" growFrom={0.9} style={[styles.menu, placeBeside(box, window)]}>
            <ScrollView contentContainerStyle={styles.entries}>
              {entries.map(({ onPress, ...entry }, index) => (
                <Entry key={index} {...entry} onPress={onPress && closingFirst(onPress)} />
              ))}
            </ScrollView>
          </FadeIn>
        </Backdrop>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  anchor: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  menu: {
    position: 'absolute',
    minWidth: 140,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  entries: { paddingVertical: 6 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  choice: { minHeight: 44 },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.5 },
});
