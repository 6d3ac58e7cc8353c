import { Fragment, type ReactNode, useRef } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { PlaceSuggestion } from '@/api/location';
import { Icon } from '@/components/ui/icons/Icon';
import { Modal } from '@/components/ui/modals/Modal';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { SearchHeader } from './SearchHeader';
import { isSearchable, usePlaceSearch } from './usePlaceSearch';

const TEXTS = 'screens/Location/SearchModal';

function CurrentLocationRow({ onPress }: { onPress: () => void }) {
  const t = useT();
  return (
    <Pressable role="button" onPress={() => onPress()} style={styles.row}>
      <Icon name="locate" color={colors.primary} />
      <View style={styles.lines}>
        <Typography variant="body_text_4" style={styles.action}>
          {t(`${TEXTS}/useCurrentLocation`)}
        </Typography>
        <Typography variant="caption_2" style={styles.note}>
          {t(`${TEXTS}/ifAtHomeUseCurrentLocation`)}
        </Typography>
      </View>
    </Pressable>
  );
}

function NoResultsRow({ query }: { query: string }) {
  const t = useT();
  return (
    <View style={styles.row}>
      <Icon name="search" color={colors.lightBlack} />
      <View style={styles.lines}>
        <Typography variant="body_text_3">
          {`${t(`${TEXTS}/we`)} `}
          <Typography variant="body_text_4">{query}</Typography>
          {`  ${t(`${TEXTS}/noResultsFound`)}`}
        </Typography>
        <Typography variant="caption_2" style={styles.note}>
          {t(`${TEXTS}/changeLocation`)}
        </Typography>
      </View>
    </View>
  );
}

type Props = {
  showSearch: boolean;
  onClose: () => void;
  onCurrentClick: () => void;
  renderItem: (row: { item: PlaceSuggestion }) => ReactNode;
};

/** The place search. Hidden, it keeps its query and its suggestions. */
export function SearchModal({ showSearch, onClose, onCurrentClick, renderItem }: Props) {
  const { query, suggestions, isSearching, type } = usePlaceSearch();
  const field = useRef<TextInput>(null);
  const hasNoResults = isSearchable(query) && !isSearching && suggestions.length === 0;

  return (
    // Not `autoFocus`: Android raises no keyboard for a window that isn't up yet.
    <Modal visible={showSearch} onRequestClose={onClose} onShow={() => field.current?.focus()}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <SafeAreaView style={styles.page}>
          <SearchHeader
            query={query}
            isSearching={isSearching}
            onType={type}
            onClose={onClose}
            fieldRef={field}
          />
          {!isSearchable(query) && <CurrentLocationRow onPress={onCurrentClick} />}
          {hasNoResults && <NoResultsRow query={query} />}
          <ScrollView keyboardShouldPersistTaps="handled">
            {suggestions.map((item) => (
              <Fragment key={item.place_id}>{renderItem({ item })}</Fragment>
            ))}
          </ScrollView>
        </SafeAreaView>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.searchBg },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginBottom: 1,
    padding: 14,
    backgroundColor: colors.white,
  },
  lines: { flex: 1, gap: 2 },
  action: { color: colors.primary },
  note: { color: colors.lightBlack },
});
