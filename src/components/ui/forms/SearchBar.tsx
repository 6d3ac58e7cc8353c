/*
 * Draws a search field, with a back arrow and icons if asked for. It keeps no query of its own:
 * `query` is shown, and edits go to `handleQueryChange`, whose caller must pass the new text back
 * in. The field stands in its own form, so a search goes on while the screen around it is being
 * sent.
 */
import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';

import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { IconButton } from '../buttons/IconButton';
import { Form } from './Form';
import { Input } from './Input';

export type SearchBarProps = {
  query?: string;
  handleQueryChange?: (query: string) => void;
  /**
   * Also the field's accessible name; when it is absent or empty, the translated word for search
   * takes its place.
   */
  placeholder?: string;
  /**
   * Without it the clear icon is missing too, and the input gets a side padding of 12 in place of
   * the icons.
   */
  shouldShowIcon?: boolean;
  /** With `shouldShowIcon`: a clear icon while there is a query. */
  clearSearch?: boolean;
  /** Called by the search icon and by the clear icon. */
  onPressRightIcon?: () => void;
  backBtn?: boolean;
  autoFocus?: boolean;
  onFocus?: () => void;
  customStyles?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<TextInput>;
};

/**
 * A component of its own, so that the navigation hook runs just where `backBtn` asks for the
 * arrow.
 */
function BackArrow() {
  const t = useT();
  const navigation = useAppNavigation();
  return <IconButton name="back" label={t('common/back')} onPress={() => navigation.goBack()} />;
}

/**
 * What is left in `input` is `placeholder`, `autoFocus`, `testID` and `ref`. It is spread first,
 * so the bar's own settings win.
 */
export function SearchBar({
  query = '',
  handleQueryChange,
  shouldShowIcon,
  clearSearch,
  onPressRightIcon,
  backBtn,
  onFocus,
  customStyles,
  ...input
}: SearchBarProps) {
  const t = useT();
  const [hasFocus, setHasFocus] = useState(false);

  // The clear icon empties nothing by itself: it calls the same `onPressRightIcon` as the search
  // icon, and the caller has to change `query`.
  return (
    <View style={[styles.row, customStyles]}>
      {backBtn && <BackArrow />}
      <View style={[styles.row, styles.field, hasFocus && styles.focused]}>
        {shouldShowIcon && (
          <IconButton
            name="search"
            size={20}
            color={colors.lightBlack}
            label={t('common/search')}
            onPress={onPressRightIcon}
          />
        )}
        <Form>
          <Input
            {...input}
            aria-label={input.placeholder || t('common/search')}
            returnKeyType="search"
            autoCorrect={false}
            value={query}
            onChangeText={handleQueryChange}
            onFocus={() => {
              setHasFocus(true);
              onFocus?.();
            }}
            onBlur={() => setHasFocus(false)}
            style={[styles.input, !shouldShowIcon && styles.withoutIcons]}
          />
        </Form>
        {shouldShowIcon && clearSearch && !!query && (
          <IconButton
            name="close"
            size={20}
            color={colors.lightBlack}
            label={t('common/clear')}
            onPress={onPressRightIcon}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: {
    flex: 1,
    height: 44,
    borderWidth: 1,
    borderColor: colors.color_D9D9D9,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  focused: { borderColor: colors.lightBlack },
  input: { flex: 1, alignSelf: 'stretch' },
  withoutIcons: { paddingHorizontal: 12 },
});
