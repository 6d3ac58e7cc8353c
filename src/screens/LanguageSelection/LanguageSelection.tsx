/*
 * Lets the leader pick a language, has the service accept it and only then switches the app over.
 * The list comes from the service, with two built-in languages until it arrives or if it doesn't.
 * A tap only marks a row; the button at the bottom saves. After an accepted choice the store is
 * changed first and the navigation is reset to the home stack second, while a failed one leaves
 * the leader here to try again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getLang, type LanguageOption, setLang } from '@/api/account';
import { recordsIn } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useLoad } from '@/behaviour/useLoad';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { useUnlessSending } from '@/components/ui/forms/Form';
import { RadioMark } from '@/components/ui/forms/RadioMark';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser, setLanguage } from '@/store/slices/auth';
import { colors, designColors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

/**
 * The id serves as key and test ID, while the value is what is sent, stored and compared.
 */
const DEFAULT_LANGUAGES: LanguageOption[] = [
  { id: 'hi', value: 'hi', label: 'हिंदी' },
  { id: 'en', value: 'en', label: 'English' },
];

export function LanguageSelection() {
  const t = useT();
  const dispatch = useDispatch();
  const { reset, isFocused } = useAppNavigation();
  const inForce = useAppSelector((root) => selectUser(root).language);
  const offered = useLoad(getLang).data?.languages;
  const unlessSending = useUnlessSending();
  // Undefined until the first tap. Till then the choice follows the language in force, also when
  // the list is replaced by the loaded one.
  const [tapped, setTapped] = useState<LanguageOption>();
  // The service may have taken a choice whose answer was lost: the way back is a change, too.
  const [isInDoubt, setInDoubt] = useState(false);

  // Anything but an array, such as a reply still on its way, gives the defaults. An empty array
  // counts as an answer and doesn't bring them back.
  const languages = Array.isArray(offered) ? recordsIn(offered) : DEFAULT_LANGUAGES;
  // A tap wins over the language in force. If that language isn't in the list, nothing is chosen:
  // no row is checked, the button's text has an empty name and saving does nothing.
  const chosen = tapped ?? languages.findLast(({ value }) => value === inForce);

  async function save() {
    // With Hindi in force, choosing Hindi returns here without a request. After an unaccepted try
    // at English it goes on, so that the service is told of Hindi again.
    if (!chosen || (chosen.value === inForce && !isInDoubt)) return;
    const accepted = await ifAccepted(setLang({ language: chosen.value }));
    // Set after a refusal as well as after a lost answer, and cleared by the next accepted choice.
    setInDoubt(!accepted);
    if (!accepted) return;
    // Not before the acceptance, or a refused choice would change the app's language. It comes
    // ahead of the reset, so the home stack opens in the new language.
    dispatch(setLanguage(chosen.value));
    // A leader who has gone on meanwhile keeps the screen that is open now.
    if (isFocused()) reset({ routes: [{ name: 'HomeStack' }] });
  }

  return (
    <View style={styles.screen}>
      <ScreenHeader
        headertitle={t('screens/LanguageSelection/selectLanguage')}
        headerStyle={styles.title}
      />
      <ScrollView testID={TestIds.lang_selection_container} contentContainerStyle={styles.body}>
        <Typography variant="subtitle_16">
          {t('screens/LanguageSelection/pleaseSelectALanguage')}
        </Typography>
        <View role="radiogroup" style={styles.list}>
          {languages.map((language) => {
            // Compared by value and not by object: a row tapped in the default list stays checked
            // when the loaded list brings new objects.
            const isChosen = language.value === chosen?.value;
            return (
              <Touchable
                key={language.id}
                role="radio"
                aria-checked={isChosen}
                testID={language.id}
                onPress={unlessSending(() => setTapped(language))}
                style={[styles.row, isChosen && styles.chosen]}
              >
                <Typography variant="title_18_semi">{language.label}</Typography>
                <RadioMark checked={isChosen} />
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
      <ProceedButton
        testID={TestIds.enter_new_lang}
        text={t('screens/LanguageSelection/selectThisLanguage', { lang: chosen?.label ?? '' })}
        onPress={save}
        buttonStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  title: { fontSize: Math.round(normalize(20)) },
  body: { padding: 22.5 },
  list: { gap: 12, marginTop: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: designColors.gray4,
  },
  chosen: { borderColor: colors.primary, backgroundColor: colors.primaryTint },
  button: { marginHorizontal: 22.5, marginVertical: 16, paddingHorizontal: 12 },
});
