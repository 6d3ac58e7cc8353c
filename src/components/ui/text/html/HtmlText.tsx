/*
 * Reads an HTML string into a flat list of blocks and draws them one below the other. A paragraph
 * becomes a row of its optional mark and one text, inside which each run is a nested text with its
 * own look. A picture becomes an image that takes its size once it has loaded. The only state held
 * here is the size and the failure of each picture.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { openLink } from '@/routes/openLink';
import { colors, designColors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { CachedImage } from '../../pictures/CachedImage';
import { safeRatio } from '../../pictures/pictures';
import { Typography } from '../Typography';
import { type Paragraph, type Picture, readHtml, type Run } from './readHtml';

type Props = {
  html: string | null | undefined;
  /** An ignored "a" keeps its text, an ignored "br" leaves a blank. */
  ignoredTags?: readonly string[];
  /** Keeps the line breaks of a text that a person has typed. */
  keepsBreaks?: boolean;
  maxPictureWidth?: number;
  /**
   * Applies to marks and words alike. A run's look is set on the nested text, so a link keeps its
   * own colour.
   */
  textStyle?: StyleProp<TextStyle>;
};

/**
 * The link's styles come last, so its underline replaces a strike-through: both set
 * `textDecorationLine`.
 */
function Words({ text, link, bold, italic, underlined, struck }: Run) {
  return (
    <Typography
      role={link ? 'link' : undefined}
      onPress={link ? () => openLink(link, 'EXTERNAL') : undefined}
      style={[
        bold && styles.bold,
        italic && styles.italic,
        underlined && styles.underlined,
        struck && styles.struck,
        !!link && [styles.underlined, styles.link],
      ]}
    >
      {text}
    </Typography>
  );
}

/**
 * The mark is a separate text beside the words, so wrapped lines don't run under it.
 */
function HtmlParagraph({ runs, mark, textStyle }: Paragraph & Pick<Props, 'textStyle'>) {
  return (
    <View style={styles.paragraph}>
      {!!mark && (
        <Typography variant="body_text_3" style={[styles.text, textStyle]}>
          {mark}
        </Typography>
      )}
      <Typography variant="body_text_3" style={[styles.text, styles.wrapping, textStyle]}>
        {runs.map((run, index) => (
          <Words key={index} {...run} />
        ))}
      </Typography>
    </View>
  );
}

function HtmlPicture({ picture, description, maxWidth }: Picture & { maxWidth?: number }) {
  // Stands in until `onLoad` reports a size.
  const [size, setSize] = useState({ width: 120, height: 120 });
  // Lasts as long as this element. Its key holds the address, so another address gets a new try.
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return null;

  // The limit only shrinks: with a `maxWidth` of 300, a width of 800 becomes 300 and one of 200
  // stays.
  const width = Math.min(size.width, maxWidth ?? size.width);
  return (
    <CachedImage
      source={{ uri: picture }}
      accessibilityLabel={description}
      resizeMode="contain"
      onLoad={setSize}
      onError={() => setFailed(true)}
      style={{ width, maxWidth: '100%', aspectRatio: safeRatio(size.width, size.height) }}
    />
  );
}

/** Draws an HTML text with the app's own elements: nothing of it enters a page as HTML. */
export function HtmlText({ html, ignoredTags, keepsBreaks, ...rest }: Props) {
  const { maxPictureWidth, textStyle } = rest;
  // Anything but a string, null included, is read as an empty text and yields no blocks.
  const blocks = readHtml(typeof html === 'string' ? html : '', ignoredTags, keepsBreaks);
  return (
    <View style={styles.blocks}>
      {blocks.map((block, index) =>
        'picture' in block ? (
          <HtmlPicture key={`${index} ${block.picture}`} {...block} maxWidth={maxPictureWidth} />
        ) : (
          <HtmlParagraph key={index} {...block} textStyle={textStyle} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 6 },
  paragraph: { flexDirection: 'row', gap: 8 },
  text: { color: colors.mediumBlack },
  // In a browser, a long address would else widen its line.
  wrapping: { flexShrink: 1, minWidth: 0 },
  bold: { fontFamily: fontFamily.bold },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  link: { color: designColors.skyBlue1 },
});
