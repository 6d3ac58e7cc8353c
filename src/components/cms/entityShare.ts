import type { CmsEntity } from '@/api/records/entity';
import { fillTemplate } from '@/components/sharing/fillTemplate';

/** What sharing an entity sends: its template, a line break and its link, with its picture. */
export const entityShare = (
  { sharingTemplate, sharingLink }: Pick<CmsEntity, 'sharingTemplate' | 'sharingLink'>,
  values?: object,
) => ({
  message: `${fillTemplate(sharingTemplate?.template, values)}\n${sharingLink ?? ''}`,
  image: sharingTemplate?.image_link ?? '',
});
