/*
 * Feeds small pieces of HTML, some of them badly nested or left open, to `readHtml` and compares
 * the blocks that come out. Most cases go through `textsOf`, which flattens each block to a
 * string. The link cases compare the runs themselves, since that string loses their looks.
 */
import { readHtml } from './readHtml';

/**
 * A picture becomes its address in brackets, a paragraph its mark directly followed by its words,
 * as in `1.a`.
 */
const textsOf = (blocks: ReturnType<typeof readHtml>) =>
  blocks.map((block) =>
    'picture' in block
      ? `[${block.picture}]`
      : (block.mark ?? '') + block.runs.map(({ text }) => text).join(''),
  );
const read = (html: string, ignored?: string[]) => textsOf(readHtml(html, ignored));

test.each([
  ['<div>\n One  <b> two </b></div><p></p>three<br>four<br>', ['One two', 'three\nfour']],
  ['5 &lt; 6 &amp;&#x20B9;&#50; &lt;b&gt;', ['5 < 6 &₹2 <b>']],
  ['<ol><li><p>a</p><ul><li>b</ul><li>c</ol>d', ['1.a', '•b', '2.c', 'd']],
  ['a<script>alert(1)</script><style>p{}</style><svg><text>x</text></svg><blink>b', ['ab']],
  ['<img src="javascript:x"><img src="file:///a"><img src="data:image/png,x"><img>', []],
  ['a<IMG SRC="https://x.in/a.png" onerror="x()">b', ['a', '[https://x.in/a.png]', 'b']],
  ['<table><tr><td>a<td>b<tr><td>c</table></b><i', ['a b', 'c']],
])('%j reads %j', (html, blocks) => expect(read(html)).toEqual(blocks));

test.each([
  [
    '<div> <div>  First\n  second &amp;\n&lt; 3\r\n\nend </div> \n <div>x</div></div>',
    ['First\nsecond &\n< 3\n\nend', 'x'],
  ],
  ['<p>\n  a\n</p>\n<b>b</b>\n<i>c</i>', ['a', 'b c']],
])('with its own breaks kept, %j reads %j', (html, blocks) => {
  expect(textsOf(readHtml(html, [], true))).toEqual(blocks);
});

test('an ignored break leaves a blank', () => {
  expect(read('one<br>two <br/> three', ['br'])).toEqual(['one two three']);
});

test.each([
  ['https://x.in', [], 'https://x.in'],
  ['https://x.in', ['a'], undefined],
  ['javascript:x()', [], undefined],
])('a link to %s, ignoring %j, leads to %s', (href, ignored, link) => {
  // `toEqual` passes over undefined keys, so a `mark` or `link` that is undefined matches one that
  // is absent.
  expect(readHtml(`<b><a href="${href}">here</a></b>.`, ignored)).toEqual([
    { runs: [{ text: 'here', bold: true, link }, { text: '.' }] },
  ]);
});
