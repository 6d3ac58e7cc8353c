import type { Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Form } from '@/components/ui/forms/Form';
import { Input } from '@/components/ui/forms/Input';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { useT } from '@/i18n';
import { display } from '@/platform/display';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/typography';

type Props = {
  query: string;
  isSearching: boolean;
  onType: (text: string) => void;
  onClose: () => void;
  fieldRef: Ref<TextInput>;
};

export function SearchHeader({ query, isSearching, onType, onClose, fieldRef }: Props) {
  const t = useT();
  const placeholder = t('screens/Location/SearchModal/searchLocation');
  const clear = () => onType('');

  return (
    <View style={styles.header}>
      <IconButton name="back" label={t('common/back')} onPress={onClose} />
      <View style={styles.field}>
        <Form>
          <Input
            ref={fieldRef}
            aria-label={placeholder}
            placeholder={placeholder}
            returnKeyType="search"
            autoCorrect={false}
            value={query}
            onChangeText={onType}
            style={styles.input}
          />
        </Form>
        {query !== '' && (
          <Pressable
            role="button"
            aria-label={t('common/clear')}
            onPress={clear}
            style={styles.clear}
          >
            {isSearching ? (
              <Spinner size="small" />
            ) : (
              <Icon name="closeCircle" size={18} color={colors.lightBlack} />
            )}
          </Pressable>
        )}
      </View>
      <IconButton
        name="close"
        size={20}
        label={t('common/clear')}
        onPress={clear}
        style={styles.round}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    paddingLeft: 4,
    paddingRight: 12,
    borderBottomWidth: 1,
    borderColor: colors.mercury,
    backgroundColor: colors.white,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    height: 45,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.silver,
  },
  input: {
    flex: 1,
    paddingLeft: 12,
    fontSize: display.window.width < 400 ? fontSize.xs : fontSize.sm,
  },
  clear: { width: 40, alignItems: 'center', justifyContent: 'center' },
  round: {
    width: 45,
    height: 45,
    marginLeft: 8,
    borderRadius: 23,
    backgroundColor: colors.searchBg,
  },
});
