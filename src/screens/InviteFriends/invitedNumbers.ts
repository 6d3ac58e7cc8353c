import { listOf } from '@/api/reply';
import { getData, setData } from '@/platform/storage';

export const readInvitedNumbers = async () => listOf(await getData<string[]>('INVITED_FRIENDS'));

let lastWrite = Promise.resolve();

/** One after the other: side by side, the second write would lose the first one's number. */
export function storeInvitedNumber(number: string): Promise<void> {
  lastWrite = lastWrite.then(async () => {
    const invited = await readInvitedNumbers();
    if (!invited.includes(number)) await setData('INVITED_FRIENDS', [...invited, number]);
  });
  return lastWrite;
}
