/*
 * Shows options as a radio group in which a tap marks one and reports its key. The mark follows
 * `chosen`, which starts from `active`, changes with the taps and is set back to `default` during
 * rendering whenever that is given. Taps pass the form's guard first, so during a send neither the
 * mark nor the caller's value changes.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { Pressable } from '../press/Pressable';
import { AppText } from '../text/AppText';
import { useUnlessSending } from './Form';
import { RadioMark } from './RadioMark';

/**
 * `key` is what a tap reports and also the React key of the row, so it must be unique within the
 * list.
 */
export type RadioOption<Key extends string | number = string | number> = {
  key: Key;
  text?: string;
  /** Shown when there is no `text`. */
  label?: string;
  subTitle?: string;
  rightIcon?: ReactNode;
};

/**
 * `NoInfer` keeps `active` and `default` from widening `Key`: they are checked against the type
 * that the options and the callback give.
 */
export type RadioOptionListProps<Key extends string | number> = {
  radioOptions?: readonly RadioOption<Key>[] | null;
  /** Chosen at first; after that the list follows the taps. */
  active?: NoInfer<Key> | '' | null;
  /** Shown as chosen whenever it is given, whatever was tapped. */
  default?: NoInfer<Key> | '' | null;
  /**
   * Called at each tap that passes the guard, even on the option that is already chosen.
   */
  setSelectedOption?: (key: Key) => void;
  disabled?: boolean;
  showRadioInLast?: boolean;
  labelColor?: string;
  /**
   * This and `fromPlTask` do the same thing here: either one makes the labels 16 instead of 14.
   */
  fromSelfDeactivation?: boolean;
  fromPlTask?: boolean;
  radionButtonContainerStyle?: StyleProp<ViewStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  buttonContainerBorder?: StyleProp<ViewStyle>;
  wrapperStyles?: StyleProp<ViewStyle>;
  buttonOptionsCustom?: StyleProp<TextStyle>;
};

export function RadioOptionList<Key extends string | number>(props: RadioOptionListProps<Key>) {
  const { radioOptions, showRadioInLast } = props;
  const unlessSending = useUnlessSending();
  // `||` turns '', null and also 0 into "nothing chosen", so an option with the key 0 can't be
  // preselected, though a tap can choose it. Later changes of `active` are not read.
  const [chosen, setChosen] = useState(props.active || undefined);
  // React repeats the render at once with the new state, and the comparison ends the loop. With
  // `default` 1, a tap on 2 is reported, then the mark goes back to 1 unless the caller passes 2.
  // When `default` is taken away, the last choice stays.
  if (props.default && props.default !== chosen) setChosen(props.default);

  const options: readonly RadioOption<Key>[] = Array.isArray(radioOptions) ? radioOptions : [];
  const size = props.fromSelfDeactivation || props.fromPlTask ? styles.large : styles.small;
  const plainLabel = [styles.plainLabel, { color: props.labelColor || colors.lightBlack }];

  function choose(key: Key) {
    setChosen(key);
    props.setSelectedOption?.(key);
  }

  return (
    <View role="radiogroup" style={props.radionButtonContainerStyle}>
      {options.map(({ key, text, label, subTitle, rightIcon }, index) => {
        const isChosen = key === chosen;
        // Stands after `buttonOptionsCustom` in the style list, so its font and colour win over
        // the caller's. `labelColor` therefore shows on the options that aren't chosen.
        const labelLook = isChosen ? styles.chosenLabel : plainLabel;
        return (
          <Pressable
            key={key}
            role="radio"
            aria-checked={isChosen}
            disabled={props.disabled}
            onPress={unlessSending(() => choose(key))}
            style={[
              styles.row,
              props.buttonContainerStyle,
              index < options.length - 1 && [styles.divider, props.buttonContainerBorder],
            ]}
          >
            <View
              style={[styles.inner, { width: rightIcon ? '90%' : '100%' }, props.wrapperStyles]}
            >
              {!showRadioInLast && <RadioMark checked={isChosen} />}
              <View style={styles.texts}>
                <AppText style={[props.buttonOptionsCustom, labelLook, size]}>
                  {text || label}
                </AppText>
                {!!subTitle && (
                  <AppText fontType="content3" style={styles.subTitle}>
                    {subTitle}
                  </AppText>
                )}
              </View>
              {showRadioInLast && <RadioMark checked={isChosen} />}
            </View>
            {rightIcon}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
  },
  divider: { borderBottomWidth: 1, borderBottomColor: colors.lighterBlack },
  inner: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  small: { fontSize: 14, lineHeight: 20 },
  large: { fontSize: 16, lineHeight: 24 },
  plainLabel: { fontFamily: fontFamily.regular },
  chosenLabel: { fontFamily: fontFamily.semiBold, color: colors.black },
  subTitle: { color: colors.lightBlack },
});
