/*
 * Lets the leader change the name, or the photo and the name together, and save with one button.
 * The route's `edit_type` picks the layout; the name is held here, the photo in `usePhotoChoice`,
 * and `useProfileSave` is given the current value of both on each render. Typing and picking
 * change only this local state, and the stored user serves as the starting point.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { Input } from '@/components/ui/forms/Input';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { FieldFrame } from '../FieldFrame';
import { PhotoEditor } from './PhotoEditor';
import { usePhotoChoice } from './usePhotoChoice';
import { useProfileSave } from './useProfileSave';

const TEXTS = 'screens/ProfileInfo/EditProfile';
/**
 * 'Asha Rani' passes; 'Asha 2' and the empty string fail. Two spaces pass as well, which is why
 * Save also looks at the trimmed name.
 */
const NAME_RULE = /^[a-zA-Z\s]+$/;

/** The name alone, or the photo with the name and the number. */
export function EditProfile() {
  const t = useT();
  // A route opened without an `edit_type` counts as 'Name'.
  const hasPhoto = (useRouteParams<'EditProfile'>().edit_type ?? 'Name') !== 'Name';
  const stored = useAppSelector(selectUser);
  // The stored name is only the starting value: a later change in the store does not overwrite
  // what is being typed.
  const [name, setName] = useState(stored.name ?? '');
  const photo = usePhotoChoice();
  // `photo.address` has three states to keep apart: undefined leaves the stored photo, empty
  // removes it, and an address replaces it.
  const { save, isSaving } = useProfileSave(name, photo.address);
  const keepsRule = NAME_RULE.test(name);

  const nameField = (
    <FieldFrame label={t(`${TEXTS}/name`)} testID={TestIds.name_Input}>
      <Input
        testID={TestIds.edit_name}
        aria-label={t(`${TEXTS}/name`)}
        placeholder={t(`${TEXTS}/typeHere`)}
        maxLength={30}
        selectionColor={colors.black}
        value={name}
        onChangeText={setName}
        style={styles.name}
      />
    </FieldFrame>
  );

  // Save is held for different reasons in the two layouts. With the photo, only a running upload
  // holds it, and the name is neither warned of nor checked here. With the name alone, it needs
  // the pattern and something other than blanks. That layout passes false as `headertitle` and
  // puts its heading in the body.
  return (
    <AboveKeyboard testID={hasPhoto ? TestIds.edit_Profile : undefined} style={styles.screen}>
      <ScreenHeader headertitle={hasPhoto && t(`${TEXTS}/editProfile`)} hideShadow />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
        {hasPhoto ? (
          <>
            <PhotoEditor choice={photo} stored={stored.user_image ?? ''} />
            {nameField}
            <View>
              <Typography variant="caption_2" testID={TestIds.mobile_Number} style={styles.grey}>
                {t(`${TEXTS}/mobileNo`)}
              </Typography>
              <Typography variant="body_text_1" style={[styles.number, styles.grey]}>
                {`+91 ${stored.phone_number ?? ''}`}
              </Typography>
            </View>
          </>
        ) : (
          <>
            <Typography role="heading" variant="heading_24">
              {t(`${TEXTS}/yourName`)}
            </Typography>
            {nameField}
            {!keepsRule && (
              <Typography role="alert" variant="caption_2" style={styles.warning}>
                {t('screens/Auth/EnterName/nameCheck')}
              </Typography>
            )}
          </>
        )}
      </ScrollView>
      <ProceedButton
        testID={TestIds.save_profile_btn}
        text={t(`${TEXTS}/yes`)}
        disabled={hasPhoto ? !!photo.uploading : !(keepsRule && name.trim())}
        loading={isSaving}
        onPress={save}
        buttonStyle={styles.save}
      />
    </AboveKeyboard>
  );
}

/**
 * The warning's -12 against the body's gap of 20 leaves 8 points between it and the name field.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  body: { gap: 20, paddingHorizontal: 20, paddingVertical: 8 },
  name: { flex: 1, minHeight: 52, marginRight: 16 },
  grey: { color: colors.lightBlack },
  number: {
    marginTop: 6,
    paddingHorizontal: 16,
    paddingVertical: 15,
    borderRadius: 10,
    backgroundColor: colors.searchBg,
  },
  warning: { marginTop: -12, lineHeight: 18, color: colors.errorRed },
  save: { minHeight: normalize(50), marginHorizontal: 20, marginVertical: 16 },
});
