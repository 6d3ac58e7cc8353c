/*
 * Draws a rating scale as a row of equal options with optional captions below. It keeps no state:
 * the chosen place comes in, and a tap gives a place back through onChoose. Options and captions
 * are two passes over the same answers, so the place in the list ties a caption to its option, and
 * the caller must keep the order steady.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';

import { Pressable } from '@/components/ui/press/Pressable';
import { AppText } from '@/components/ui/text/AppText';
import { colors, ratingColors } from '@/theme/colors';
import { width } from '@/theme/metrics';

import { sized } from './pollParts';
import type { answersOf, PollProps } from './usePollAnswer';

/**
 * Places are indexes into answers and not ids. Undefined means that nothing is chosen yet.
 */
type Props = Pick<PollProps, 'isAnswered' | 'pause' | 'resume'> & {
  answers: ReturnType<typeof answersOf>;
  chosenPlace: number | undefined;
  onChoose: (place: number) => void;
};

/**
 * Fourteen fifteenths of the screen: 350 on a screen 375 wide. A fixed number, because the
 * captions are placed by calculation.
 */
const SCALE_WIDTH = width - width / 15;

/** A caption starts at its option and runs towards the scale's other end. */
function captionPlace(place: number, count: number): TextStyle {
  // With 5 options on a scale of 350 each is 70 wide. Place 1 starts at 71 and runs right; place 3
  // ends 70 before the right edge and runs left. The centred case needs an even count, such as
  // place 3 of 6, as half of an odd count is no whole place.
  const optionWidth = SCALE_WIDTH / count;
  if (place < count / 2) return { left: place * optionWidth + 1, right: 0, textAlign: 'left' };
  const right = (count - 1 - place) * optionWidth;
  return { left: 0, right, textAlign: place === count / 2 ? 'center' : 'right' };
}

export function RatingScale({ answers, chosenPlace, isAnswered, onChoose, pause, resume }: Props) {
  const count = answers.length;
  // Six answers have colours of their own, and other counts take theirs from the start of the
  // eleven. An answer's own colour goes before either.
  const palette = count === 6 ? ratingColors.six : ratingColors.eleven;

  return (
    <View style={styles.scale}>
      <View role="radiogroup" style={styles.options}>
        {answers.map(({ answer, answer_color }, place) => {
          // The chosen option turns white with black text. Once answered, the others fade and no
          // option can be pressed.
          const isChosen = place === chosenPlace;
          return (
            <Pressable
              key={place}
              role="radio"
              aria-checked={isChosen}
              disabled={isAnswered}
              onPressIn={pause}
              onPressOut={resume}
              onPress={() => onChoose(place)}
              style={[
                styles.option,
                { backgroundColor: isChosen ? colors.white : answer_color || palette[place] },
                place < count - 1 && styles.divided,
                isAnswered && !isChosen && styles.faded,
              ]}
            >
              <AppText
                center
                style={[sized(16), { color: isChosen ? colors.black : colors.white }]}
              >
                {answer.toUpperCase()}
              </AppText>
            </Pressable>
          );
        })}
      </View>
      {answers.map(
        ({ description, description_color }, place) =>
          !!description?.trim() && (
            <AppText
              key={place}
              style={[
                styles.caption,
                captionPlace(place, count),
                { color: description_color || colors.white },
              ]}
            >
              {description.trim()}
            </AppText>
          ),
      )}
    </View>
  );
}

/**
 * Captions hang from the scale's bottom edge, outside the row of options, whose overflow would cut
 * them off.
 */
const styles = StyleSheet.create({
  scale: { width: SCALE_WIDTH, marginTop: 40, alignSelf: 'center' },
  options: { flexDirection: 'row', borderRadius: 6, overflow: 'hidden' },
  option: { flex: 1, justifyContent: 'center', paddingVertical: 14 },
  divided: { borderRightWidth: 0.5, borderColor: ratingColors.divider },
  faded: { opacity: 0.5 },
  caption: { ...sized(12), position: 'absolute', top: '100%', marginTop: 6 },
});
