/*
 * Turns the raw stories of a CMS list into flat items, then tells which medium and which buttons
 * such an item has. Each item also carries its list's id, title and reported place, so that later
 * steps need only the item. `mediaOf` and `buttonsOf` accept undefined, which lets a caller pass a
 * place that holds no story.
 */
import type { CmsEntity } from '@/api/records/entity';
import { readPictureAddress } from '@/components/ui/pictures/pictures';

const PLAIN_DURATION_MS = 5000;

const VIDEO = 'video_card_with_details';
const PICTURES = ['full_background', 'full_background_no_cta', 'full_background_without_share'];

function storyItem(story: CmsEntity, list: CmsEntity, list_position: number) {
  const { cms_item_id, sub_type, link, link_type, poll, poll_id, sharingLink } = story;
  // A duration of '7000' becomes 7000. A missing one gives NaN, and a zero or negative one gives
  // 0, so these fall back to 5000.
  return {
    /** The list's id and title, the same in all its stories. */
    id: list.cms_item_id,
    pl_title: list.pl_title,
    list_position,
    cms_item_id,
    story_name: story.pl_title,
    sub_type,
    image: sub_type === VIDEO ? (story.video_link ?? '') : readPictureAddress(story.image_link),
    duration: Math.max(0, Number(story.autoscroll_millisecond)) || PLAIN_DURATION_MS,
    sharingTemplate: story.sharingTemplates,
    sharingLink,
    link,
    link_type,
    poll,
    poll_id,
  };
}

export type StoryItem = ReturnType<typeof storyItem>;

/** Unlike other children, a list's stories carry their fields directly. */
export const storiesOf = (list: CmsEntity, list_position: number): StoryItem[] =>
  (Array.isArray(list.list_items) ? list.list_items : []).flatMap((story) =>
    story ? [storyItem(story, list, list_position)] : [],
  );

/**
 * A kind that is neither the video nor in `PICTURES` gives undefined, even when the story has an
 * address.
 */
export function mediaOf(story: StoryItem | undefined) {
  if (!story?.image) return undefined;
  if (story.sub_type === VIDEO) return 'video';
  return PICTURES.includes(story.sub_type ?? '') ? 'picture' : undefined;
}

/**
 * Details need both a link and its type, and sharing needs a template for both `CX` and `PL`. One
 * half alone shows no button.
 */
export function buttonsOf(story: StoryItem | undefined) {
  if (!story || story.sub_type === 'full_background_no_cta') {
    return { hasDetails: false, hasShare: false };
  }
  const { link, link_type, sub_type, sharingTemplate } = story;
  return {
    hasDetails: !!link && !!link_type,
    hasShare:
      sub_type !== 'full_background_without_share' && !!sharingTemplate?.CX && !!sharingTemplate.PL,
  };
}
