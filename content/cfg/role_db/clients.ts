/** The clients who call on the phone. */
import type { TableContent } from '../../../src/tables/registry';
import { neighbours } from '../../levels/neighbours';
import { byId } from '../../pipeline/byId';
import { requests } from './requests';

/**
 * The neighbours are spread last, so one whose id is already in the list would replace the name
 * written here.
 */
const names = {
  r1: '小莓',
  r2: '豆豆兔',
  r3: '林夕',
  r4: '阿跃',
  r5: '云朵儿',
  r6: '企鹅太太',
  r7: '墨墨',
  r8: '泡泡',
  r9: '橘子喵',
  r10: '月牙',
  r11: '花婆婆',
  r12: '闪闪',
  r13: '珠珠',
  r14: '熊糖糖',
  r15: '青青',
  r16: '雪球',
  r17: '狐侦探',
  r18: '圆圆',
  r19: '小龙校长',
  r20: '星光女王',
  ...Object.fromEntries(Object.entries(neighbours).map(([id, { name }]) => [id, name])),
};

const picture = (id: string) => `res/icon_head/${id}.png`;

/**
 * A neighbour's own request comes first. The shared list is asked only if that is null or
 * undefined, as it is for an id that is no neighbour; an empty text would be kept.
 */
export default byId(
  Object.entries(names).map(([id, name]) => ({
    id,
    name,
    head: picture(id),
    image: picture(id),
    text1: neighbours[id]?.request ?? requests[id],
  })),
) satisfies TableContent<'role_db'>;
