/*
 * Shows the app's text styles, font faces and date formats with sample texts. The lists are built
 * from the keys of the theme's own tables, so an entry added there appears here without a change.
 * Dates are formatted in a component of their own, relative to the moment at which it is first
 * rendered.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText } from '@/components/ui/text/AppText';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { DAY_MS } from '@/i18n/dates';
import { useDates } from '@/i18n/useDates';
import { fonts, type FontType } from '@/theme/metrics';
import { accentFont, fontFamily, type Variant, variants } from '@/theme/typography';

import { Specimen } from '../Specimen';
import { useSample } from '../useSample';

function Dates() {
  const t = useT();
  const dates = useDates();
  // Date.now is passed, not called: React runs it once, for the first render. Later renders keep
  // that moment, so the labels don't drift.
  const [now] = useState(Date.now);
  // The first four are a day back, now, a day ahead and nine days ahead, in steps of DAY_MS. The
  // last puts a formatted date into a translated sentence.
  const labels = [
    ...[-1, 0, 1, 9].map((days) => dates.getDayMonthTime(now + days * DAY_MS)),
    dates.getDayMonthYear(now),
    t('screens/Vacation/components/BottomSheet/sVacation', { date: dates.getHardDayMonth(now) }),
  ];

  return (
    <Specimen name="Dates">
      <Typography variant="body_text_1">{labels.join('\n')}</Typography>
    </Specimen>
  );
}

export function Texts() {
  const sample = useSample();
  // The same line for each variant and font type, so that only the styling differs between them.
  const line = sample('savings');

  // Object.keys gives plain strings, hence the casts to the key types. The faces are two tables
  // spread into one: a name found in both would appear once, with the face from accentFont.
  return (
    <>
      <Specimen name="Typography">
        {(Object.keys(variants) as Variant[]).map((variant) => (
          <View key={variant}>
            <Typography variant="caption_3">{variant}</Typography>
            <Typography variant={variant} numberOfLines={1}>
              {line}
            </Typography>
          </View>
        ))}
      </Specimen>
      <Specimen name="AppText">
        {(Object.keys(fonts) as FontType[]).map((fontType) => (
          <AppText key={fontType} fontType={fontType}>{`${fontType}: ${line}`}</AppText>
        ))}
        <AppText bold>{line}</AppText>
        <AppText semiBold center>
          {line}
        </AppText>
        <AppText disabled>{line}</AppText>
      </Specimen>
      <Specimen name="Faces">
        {Object.entries({ ...fontFamily, ...accentFont }).map(([name, face]) => (
          <Typography key={name} variant="body_text_1" style={{ fontFamily: face }}>
            {`${name}: ${sample('shopPrice')}`}
          </Typography>
        ))}
      </Specimen>
      <Dates />
    </>
  );
}
