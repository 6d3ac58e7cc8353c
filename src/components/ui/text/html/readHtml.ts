/*
 * Builds a flat list of paragraphs and pictures in one pass over the parser's events. Text gathers
 * in `heard` until the next tag, then joins `runs` with the look of the innermost open element. A
 * block's start or end, a picture or the end of the input turns the runs into a paragraph. Text
 * has to be written before `open` changes, or it would take the look of the wrong element.
 */
import { Parser } from 'htmlparser2';

export type Look = {
  bold?: boolean;
  italic?: boolean;
  underlined?: boolean;
  struck?: boolean;
  link?: string;
};
export type Run = Look & { text: string };
export type Paragraph = { runs: Run[]; /** A list item's bullet or number. */ mark?: string };
export type Picture = { picture: string; description?: string };

const names = (list: string) => new Set(list.split(' '));

/** What stands inside these is not meant to be read. */
const UNREAD = names('script style title template iframe object svg math select textarea');
const BLOCKS = names('p div ul ol li h1 h2 h3 h4 h5 h6 blockquote pre table tr hr section');
const BOLD = names('b strong th h1 h2 h3 h4 h5 h6');
const ITALIC = names('i em');
const STRUCK = names('s strike del');
const CELLS = names('td th');

/**
 * Keeps only http and https addresses, for links and pictures alike; any other gives undefined.
 */
const webAddress = (address = '') =>
  /^https?:\/\//i.test(address.trim()) ? address.trim() : undefined;

function lookOf(tag: string, href?: string): Look | undefined {
  if (BOLD.has(tag)) return { bold: true };
  if (ITALIC.has(tag)) return { italic: true };
  if (STRUCK.has(tag)) return { struck: true };
  if (tag === 'u') return { underlined: true };
  return tag === 'a' ? { link: webAddress(href) } : undefined;
}

const spaced = (text: string) => text.replace(/[ \t\r\n]+/g, ' ');

/** Breaks around the words belong to the markup, those within them to whoever wrote them. */
const withBreaks = (text: string) =>
  text
    .replace(/^[ \t\r\n]+|[ \t\r\n]+$/g, ' ')
    .replace(/[ \t\r]*\n[ \t\r]*/g, '\n')
    .replace(/[ \t]+/g, ' ');

/**
 * Each entry starts as a shallow copy of its parent's, so all items of a list count in the same
 * `list` object.
 */
type Open = { look: Look; isUnread?: boolean; list?: { isNumbered: boolean; count: number } };

/**
 * The words and pictures of an HTML text that nobody vouches for. Styles and all other attributes
 * are dropped; a tag that is unknown or ignored leaves its text.
 */
export function readHtml(html: string, ignoredTags: readonly string[] = [], keepsBreaks = false) {
  const blocks: (Paragraph | Picture)[] = [];
  const outside: Open = { look: {} };
  const open: Open[] = [];
  let runs: Run[] = [];
  let mark: string | undefined;
  let heard = '';
  const inner = () => open.at(-1) ?? outside;

  function write(words: string) {
    // No run yet counts as a blank, so a paragraph starts without one, and `a ` before ` b` gives
    // a single blank.
    const startsAfresh = /[ \n]$/.test(runs.at(-1)?.text ?? ' ');
    const text = startsAfresh ? words.replace(/^ /, '') : words;
    if (text && !inner().isUnread) runs.push({ ...inner().look, text });
  }

  function endParagraph() {
    // Blank runs after the last word are dropped: `four<br>` ends as `four`. With no word at all
    // there is no block, and the mark waits for the next words.
    const last = runs.findLast(({ text }) => text.trim());
    if (last) {
      blocks.push({
        mark,
        runs: [...runs.slice(0, runs.indexOf(last)), { ...last, text: last.text.trimEnd() }],
      });
      mark = undefined;
    }
    runs = [];
  }

  function begin(tag: string, attributes: Record<string, string | undefined>) {
    const element = { ...inner() };
    open.push(element);
    element.isUnread ||= UNREAD.has(tag);
    const isIgnored = ignoredTags.includes(tag);
    if (tag === 'br') return write(isIgnored ? ' ' : '\n');
    // An ignored tag has been pushed all the same, since its end pops an entry too.
    if (element.isUnread || isIgnored) return;

    element.look = { ...element.look, ...lookOf(tag, attributes.href) };
    const picture = tag === 'img' && webAddress(attributes.src);
    if (picture || BLOCKS.has(tag)) endParagraph();
    if (picture) blocks.push({ picture, description: attributes.alt });
    if (CELLS.has(tag)) write(' ');
    if (tag === 'ul' || tag === 'ol') element.list = { isNumbered: tag === 'ol', count: 0 };
    // Has to follow `endParagraph`, or the words before this item would take its mark.
    if (tag === 'li') mark = element.list?.isNumbered ? `${++element.list.count}.` : '•';
  }

  function end(tag: string) {
    if (BLOCKS.has(tag) && !ignoredTags.includes(tag)) endParagraph();
    // An empty item must not leave its mark to the text after it.
    if (tag === 'li') mark = undefined;
    open.pop();
  }

  // A text arrives in pieces, cut at every character reference.
  function readText() {
    write(keepsBreaks ? withBreaks(heard) : spaced(heard));
    heard = '';
  }

  new Parser({
    onopentag(tag, attributes) {
      readText();
      begin(tag, attributes);
    },
    onclosetag(tag) {
      readText();
      end(tag);
    },
    ontext(piece) {
      heard += piece;
    },
  }).end(html);
  // Text after the last tag has no further event that would write it.
  readText();
  endParagraph();
  return blocks;
}
