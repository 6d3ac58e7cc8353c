/*
 * Shows the controls that draw from data: line charts, rendered HTML and a month calendar. The
 * inputs are fixed except for the translated word in the HTML.
 */
import { StyleSheet } from 'react-native';

import { LineChart } from '@/components/ui/charts/LineChart';
import { MonthCalendar } from '@/components/ui/forms/MonthCalendar';
import { HtmlText } from '@/components/ui/text/html/HtmlText';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { samplePicture } from '../samplePicture';
import { Specimen } from '../Specimen';
import { useSample } from '../useSample';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun'];
/**
 * Date counts months from zero, so 4 is May.
 */
const MAY = new Date(2026, 4);

export function Figures() {
  const sample = useSample();
  // Mixes struck-through text, an ordered list, a link and a picture in one string. The rupee
  // signs are written as &#8377;, so the renderer has to decode character references to show the
  // two prices.
  const html = `<p>${sample('refund')}: <s>&#8377;90</s> &#8377;120</p>
    <ol><li><i>UPI</i></li><li><a href="https://example.com">example.com</a></li></ol>
    <img src="${samplePicture({ motif: 'basket', colours: 'leaf' })}" onerror="alert(1)">
    <script>alert(1)</script>`;

  // The second chart gets six labels but one value, the case in which there is no second point to
  // draw a line to.
  return (
    <>
      <Specimen name="LineChart: many values, one value">
        <LineChart labels={MONTHS} values={[1200, 2600, 1900, 3400, 3100, 4100]} />
        <LineChart labels={MONTHS} values={[500]} height={110} color={colors.plain_red} />
      </Specimen>
      <Specimen name="HtmlText">
        <HtmlText html={html} maxPictureWidth={180} />
      </Specimen>
      <Specimen name="MonthCalendar">
        <MonthCalendar
          month={MAY}
          renderDay={({ dayOfMonth }) => <Typography style={styles.day}>{dayOfMonth}</Typography>}
        />
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({ day: { lineHeight: 50, textAlign: 'center' } });
