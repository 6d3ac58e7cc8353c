/*
 * Takes the shop's name, checks it in stages and saves it. Typing drops a character outside ASCII,
 * the button stays disabled for short names and for punctuation or digits, and save makes the
 * strictest check before it calls the service. A name refused by that check or by the service is
 * remembered, and the error line shows while the field holds it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { EARLY_JOURNEY } from '@/analytics/eventGroups';
import { answerEarlyJourneyQuestionaire, earlyJourneyUpdateShopName } from '@/api/earlyJourney';
import type { StepTexts } from '@/api/records/leader';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { ArrowButton } from '@/components/ui/buttons/ArrowButton';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { NameRow } from './NameRow';
import { StepHeading } from './StepHeading';

const SHORTEST = 3;
const OUTSIDE_ASCII = /\P{ASCII}/u;
/**
 * The three ranges take in the ASCII digits and punctuation. A space lies just below "!" and
 * passes, as do letters outside ASCII.
 */
const PUNCTUATION_OR_DIGIT = /[!-@[-`{-~]/;
const LETTERS_ONLY = /^[a-zA-Z\s]+$/;
const ERROR_LINE =
  'Special characters [Like  @ , # , _ , -] ad digits are not valid in shop name field';

type Props = { texts?: StepTexts | null; onAccepted: (name: string) => void };

export function NameForm({ texts, onAccepted }: Props) {
  const [name, setName] = useState('');
  // Holds the name and not a flag, so the error line goes once the text is edited, with no reset
  // needed. It starts undefined, which the empty field doesn't equal.
  const [refusedName, setRefusedName] = useState<string>();
  const hasInvalid = PUNCTUATION_OR_DIGIT.test(name);
  const canSubmit = name.trim().length >= SHORTEST && !hasInvalid;
  // Counts the untrimmed length, unlike canSubmit: "A#" shows no error yet, "Om2" does.
  const showsError = name === refusedName || (hasInvalid && name.length >= SHORTEST);

  async function save() {
    // Catches what the button's check lets through, such as letters outside ASCII left over from a
    // paste.
    if (!LETTERS_ONLY.test(name)) return setRefusedName(name);
    const reply = await ifAccepted(earlyJourneyUpdateShopName({ shopName: name }));
    // Without an accepted reply the form stays as it was, and the same name can be sent again.
    if (!reply) return;
    trackEvent(EARLY_JOURNEY.SHOP_NAME_SUBMITTED, { name_submitted: name });
    if (!reply.body?.success) return setRefusedName(name);
    onAccepted(name);
    // Sent after the form has handed over, without waiting: a failure is swallowed and doesn't
    // hold the leader up.
    answerEarlyJourneyQuestionaire({ key: 'cms_1_viewed', value: true }).catch(() => {});
  }

  return (
    <>
      <StepHeading step={1} texts={texts} />
      <View>
        <NameRow
          name={name}
          label={texts?.heading}
          placeholder={texts?.input_placeholder}
          showsSuffix={canSubmit}
          hasError={showsError}
          onChange={(text) => setName(text.replace(OUTSIDE_ASCII, ''))}
        />
        {showsError && (
          <Typography role="alert" variant="caption_2" style={styles.error}>
            {ERROR_LINE}
          </Typography>
        )}
      </View>
      <ArrowButton btnText={texts?.buttonText} disabled={!canSubmit} onPress={save} />
    </>
  );
}

const styles = StyleSheet.create({ error: { marginTop: 6, color: colors.errorRed } });
