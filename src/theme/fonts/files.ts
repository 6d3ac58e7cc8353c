import type { FontFile } from '@/platform/fonts/types';

/** None to fetch: app.config.ts embeds them. */
export const fontFiles: FontFile[] = [];
