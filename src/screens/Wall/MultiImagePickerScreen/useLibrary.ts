import { useLoad } from '@/behaviour/useLoad';
import type { Paging } from '@/behaviour/usePaging';
import { permissions } from '@/platform/permissions';

const NO_ROWS: never[] = [];

const mayReadPhotos = async () =>
  (await permissions.check('photos')) || (await permissions.request('photos')) === 'granted';

/** Rows from the phone's photo library. After a refusal or a failure the grid keeps what it shows. */
export function useLibrary<Row>(read: () => Promise<Row[]>, about?: unknown[]): Paging<Row> {
  const { data, isLoading, reload } = useLoad(
    async () => ((await mayReadPhotos()) ? { data: await read() } : undefined),
    about,
  );
  return { rows: data ?? NO_ROWS, isLoading, refresh: reload };
}
