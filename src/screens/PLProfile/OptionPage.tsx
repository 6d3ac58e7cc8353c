import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/ui/buttons/TextButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { useUnlessSending } from '@/components/ui/forms/Form';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors, designColors } from '@/theme/colors';

import { PLProfileTexts } from './hindi';
import { groupsOf } from './pages';
import { type PageProps, QuestionPage } from './QuestionPage';

const NO_CHOICE = -1;
const PICTURE_SIZE = 180;

export function OptionPage(page: PageProps) {
  const t = useT();
  const unlessSending = useUnlessSending();
  const { name, options, is_skipable, showImage, image, imageWidth, imageHeight } = page.question;
  const stored = page.stored === NO_CHOICE ? undefined : (page.stored ?? undefined);
  const [chosen, setChosen] = useState<unknown>(stored);
  const skipLabel =
    name === 'alternate_phone'
      ? PLProfileTexts.noSecondPhone
      : t('screens/PLProfile/components/skipButton/skip');

  return (
    <QuestionPage
      page={page}
      answer={chosen}
      aboveButton={is_skipable && !stored && <TextButton label={skipLabel} onPress={page.onSkip} />}
    >
      <View role="radiogroup" style={styles.groups}>
        {groupsOf(options).map(({ heading, tiles }, place) => (
          <View key={place} style={styles.tiles}>
            {!!heading && (
              <Typography variant="body_text_4" style={styles.heading}>
                {heading}
              </Typography>
            )}
            {tiles.map(({ key, value }) => (
              <Touchable
                key={value}
                role="radio"
                aria-checked={value === chosen}
                onPress={unlessSending(() => setChosen(value))}
                style={[
                  styles.tile,
                  name === 'gender' && styles.narrow,
                  value === chosen && styles.chosen,
                ]}
              >
                <Typography
                  variant="subtitle_16"
                  style={[styles.label, value === chosen && styles.chosenLabel]}
                >
                  {key}
                </Typography>
              </Touchable>
            ))}
          </View>
        ))}
      </View>
      {showImage && (
        <CachedImage
          source={{ uri: image }}
          resizeMode="contain"
          style={[
            styles.picture,
            {
              width: Number(imageWidth) || PICTURE_SIZE,
              height: Number(imageHeight) || PICTURE_SIZE,
            },
          ]}
        />
      )}
    </QuestionPage>
  );
}

const styles = StyleSheet.create({
  groups: { gap: 20 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  heading: { width: '100%', color: colors.lightBlack },
  tile: {
    flexBasis: '45%',
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: 54,
    padding: 8,
    borderWidth: 1,
    borderColor: designColors.gray4,
    borderRadius: 10,
  },
  narrow: { flexBasis: '25%' },
  chosen: { borderColor: colors.snackbar, backgroundColor: colors.snackbar },
  label: { textAlign: 'center', color: colors.mediumBlack },
  chosenLabel: { color: colors.white },
  picture: { alignSelf: 'center', maxWidth: '100%' },
});
