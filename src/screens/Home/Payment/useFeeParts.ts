import { useLoad } from '@/behaviour/useLoad';

const loadFeeParts = async () => ({ data: await import('./feeParts') });

/** The cards and the prompt are one download, which only a leader who is registering needs. */
export const useFeeParts = (enabled: boolean) => useLoad(loadFeeParts, [], { enabled });
