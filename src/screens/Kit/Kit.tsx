/*
 * Shows one section of sample controls at a time, picked from a row of tabs built out of the keys
 * of `sections`. The index of the chosen tab is the screen's own state: it marks the tab, selects
 * the component and keys the ScrollView, so that another tab mounts a new scroll view, at the top,
 * with the section's state begun afresh. The language lives in the store instead, so switching it
 * leaves the open section mounted.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { HeaderWordmark } from '@/components/ui/pictures/HeaderWordmark';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectLanguage, setUpdatedBasicInfo } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { sections } from './sections';

type TabProps = { label: string; isChosen: boolean; onPress: () => void };

/**
 * The caller decides whether a tab is chosen; Tab keeps no state. An unchosen tab puts `false`
 * into the style array, which React Native skips.
 */
function Tab({ label, isChosen, onPress }: TabProps) {
  return (
    <Pressable
      role="tab"
      aria-selected={isChosen}
      onPress={onPress}
      style={[styles.tab, isChosen && styles.chosenTab]}
    >
      <Typography variant="body_text_4" style={isChosen && styles.chosenLabel}>
        {label}
      </Typography>
    </Pressable>
  );
}

function LanguageSwitch() {
  const dispatch = useDispatch();
  // A language other than 'hi' or 'en' leaves both tabs unchosen.
  const language = useAppSelector(selectLanguage);
  // Not `setLanguage`: the sync that follows it would bring back the language saved at the service.
  const show = (language: string) => dispatch(setUpdatedBasicInfo({ language }));

  return (
    <View role="tablist" style={styles.tabs}>
      <Tab label="हिंदी" isChosen={language === 'hi'} onPress={() => show('hi')} />
      <Tab label="English" isChosen={language === 'en'} onPress={() => show('en')} />
    </View>
  );
}

/** Every shared control in its states, for those who build screens. Local builds only. */
export function Kit() {
  // Position in the key order of `sections`. Object.keys and Object.values list an object in the
  // same order, so index 2 names the third tab and the third component alike.
  const [shown, setShown] = useState(0);
  // The capital letter matters: JSX takes a lower-case tag for a built-in element.
  const Section = Object.values(sections)[shown];

  return (
    <View style={styles.screen}>
      <View style={styles.head}>
        <View style={styles.titleRow}>
          <HeaderWordmark />
          <LanguageSwitch />
        </View>
        <View role="tablist" style={styles.tabs}>
          {Object.keys(sections).map((title, index) => (
            <Tab
              key={title}
              label={title}
              isChosen={index === shown}
              onPress={() => setShown(index)}
            />
          ))}
        </View>
      </View>
      <ScrollView
        key={shown}
        contentContainerStyle={styles.section}
        keyboardShouldPersistTaps="handled"
      >
        {Section && <Section />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.searchBg },
  head: {
    padding: 12,
    gap: 10,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderBottomColor: colors.mercury,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tab: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: colors.searchBg,
  },
  chosenTab: { backgroundColor: colors.primary },
  chosenLabel: { color: colors.white },
  section: { gap: 8, paddingVertical: 8 },
});
