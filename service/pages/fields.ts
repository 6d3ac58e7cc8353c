import { pictureAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import type { Words } from '../neighbourhood/language';
import type { Reader } from '../neighbourhood/reader';
import type { Content, Entry } from './entry';

/** The fields of a drawn picture, with its size. */
export function pictured({ origin }: Reader, picture: Picture) {
  const { width = 720, height = 360 } = picture;
  return {
    image_link: pictureAddress(origin, { ...picture, width, height }),
    image_dimension_width: width,
    image_dimension_height: height,
  };
}

/** The fields of a share that leads to the leader's own shop. */
export const shared = ({ leader }: Reader, template: string, image_link?: string) => ({
  sharingTemplate: { template, image_link },
  sharingLink: String(leader.record.app_share_app_link ?? ''),
});

export type { Words };

export type Poster = Omit<Picture, 'title' | 'subtitle' | 'badge'> & {
  title: Words;
  subtitle?: Words;
  badge?: Words;
};

/** A banner reaches 5 points further out than the cards around it: this margin lines it up. */
export const IN_LINE = { inset: 10 };

/** A banner that is its picture and no more, until further fields are laid over it. */
export function poster(reader: Reader, { title, subtitle, badge, ...look }: Poster): Content {
  const read = (words?: Words) => words && reader.say(...words);
  return {
    type: 'BANNER',
    sub_type: 'full_background_no_cta',
    pl_title: read(title),
    title_ref: title[1],
    ...pictured(reader, {
      ...look,
      title: read(title),
      subtitle: read(subtitle),
      badge: read(badge),
    }),
  };
}

/** A poster that goes out with its own picture, filled to the edges. */
export function offer(reader: Reader, picture: Poster, message: Words): Content {
  const { image_link } = poster(reader, { ...picture, inset: 0 });
  return {
    ...poster(reader, picture),
    ...shared(reader, reader.say(...message), image_link ?? ''),
  };
}

/** An entity and its children, which take the ids that follow its own. */
export function withChildren(parent: Entry, children: Entry['content'][]): Entry[] {
  const entries = children.map((content, index) => ({ id: parent.id + 1 + index, content }));
  const content: Entry['content'] = (reader) => {
    const fields = parent.content(reader);
    const ids = entries.map(({ id }) => id);
    return fields && { ...fields, children: [...ids, ...(fields.children ?? [])] };
  };
  return [{ ...parent, content }, ...entries];
}

/** The fields of a heading. Events carry the English one. */
export const titled = ({ say }: Reader, title: Words) => ({
  pl_title: say(...title),
  title_ref: title[1],
});

type PosterPage = Omit<Entry, 'content'> & {
  /** With a title, the page has a header of its own. */
  title?: Words;
  type?: Content['type'];
  posters: Poster[];
  /** Children that stand after the posters. */
  more?: number[];
};

/** A page and its posters, which take the ids that follow the page's own. */
export function posterPage({
  title,
  type = 'PAGE',
  posters,
  more = [],
  ...entry
}: PosterPage): Entry[] {
  const content: Entry['content'] = (reader) => ({
    type,
    ...(title && { ...titled(reader, title), show_back_btn_header: true }),
    children: more,
  });
  return withChildren(
    { ...entry, content },
    posters.map((one) => (reader) => poster(reader, one)),
  );
}

/** Cells touch: the clear margins of a row's three tiles make the page's sides and the gaps. */
export const tileAt = (column: number) => ({
  width: 240,
  height: 290,
  inset: 9,
  insetLeft: 30 - 14 * column,
  insetRight: 2 + 14 * column,
});
