import { StyleSheet } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { fontFamily } from '@/theme/typography';

import type { Word } from '../wording';

/** Stands inside a text, and takes its size and colour. */
export function Words({ words }: { words: Word[] }) {
  return words.map(({ text, isBold }, index) => (
    <Typography key={index} style={isBold && styles.bold}>{`${text} `}</Typography>
  ));
}

const styles = StyleSheet.create({ bold: { fontFamily: fontFamily.bold } });
