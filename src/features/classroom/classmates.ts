/** The three classmates who come to the canteen or to the singing lesson. */
import { Mathf } from '../../core/tools/Mathf';
import { randomGotArrayDatas, randomOne } from '../../core/tools/picks';
import { mgrAdv } from '../../services/ads/mgrAdv';

const IN_LINE = 3;

/** Draws who comes. If an ad is available, one of them is still to be unlocked by it. */
export function drawLine(
  ids: readonly string[],
  isUnlocked: (id: string) => boolean,
  ad: 'unlock_canteen_role' | 'unlock_course_music_role',
): string[] {
  const locked = randomOne(ids.filter((id) => !isUnlocked(id)));
  const guests = locked !== null && mgrAdv.offer(ad) ? [locked] : [];
  const friends = randomGotArrayDatas(ids.filter(isUnlocked), IN_LINE - guests.length);
  const line = [...guests, ...friends];
  Mathf.shuffle(line);
  return line;
}
