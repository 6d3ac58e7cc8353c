/*
 * Adds to a boot category the joined names of its sub-categories, and to each sub-category those
 * of its product types.
 */
import type { BootCategory, BootSubCategory } from '@/api/records/boot';
import { recordsIn } from '@/api/reply';

export type SluggedCategory = {
  sub_categories: (BootSubCategory & { sub_cat_slug: string })[];
} & BootCategory & { sharingLink?: string; cat_slug: string };

/**
 * Missing and empty names go first, so no stray commas remain: "A", undefined, "B" gives "A, B".
 */
const listed = (names: (string | undefined)[]) => names.filter(Boolean).join(', ');

/** Gives a category, and each of its sub-categories, the line that lists what it holds. */
export function withSlugs(category: BootCategory, sharingLink?: string): SluggedCategory {
  const sub_categories = recordsIn(category.sub_categories).map((sub) => ({
    ...sub,
    sub_cat_slug: listed(recordsIn(sub.producttype).map((type) => type.producttype_name_hi)),
  }));
  const cat_slug = listed(sub_categories.map((sub) => sub.name_hi));
  // sub_categories must follow the spread, or the originals would replace the extended ones. The
  // category passed in is left unchanged.
  return { ...category, sharingLink, cat_slug, sub_categories };
}
