/**
 * The special quests of the houses. After a big cleaning everybody is hungry: the player gives out snacks. Quests,
 * goals, stories, gifts and pictures follow from this list. They come floor by floor, each of them twice.
 */
import type { HouseScene } from '../../src/tables/types';
import type { PlaythingName } from './playthings/all';
import { prizes } from './prizes';

/** The houses that ask for help, with their names in checks and events. */
const HELPED = {
  House_TGZ: 'spg',
  House_LTW: 'ltw',
  House_WGL: 'wgl',
  House_TTB: 'ttb',
} as const satisfies Record<HouseScene, string>;
type Helped = keyof typeof HELPED;

interface Errand {
  readonly house: Helped;
  readonly floor: 1 | 2 | 3;
  readonly name: string;
  readonly desc: string;
  readonly snacks: number;
  /** What lies around before the cleaning, and what is eaten after it. */
  readonly mess: readonly [left: PlaythingName, middle: PlaythingName, right: PlaythingName];
  readonly food: PlaythingName;
}
const errand = (
  house: Helped,
  floor: 1 | 2 | 3,
  name: string,
  desc: string,
  snacks: number,
  mess: Errand['mess'],
  food: PlaythingName,
): Errand => ({ house, floor, name, desc, snacks, mess, food });

const list: readonly Errand[] = [
  errand('House_TGZ', 1, '糖纸大扫除', '糖纸扫完啦，大家肚子咕咕叫！', 2, ['candy', 'lollipop', 'candy'], 'cake'),
  errand(
    'House_LTW',
    1,
    '沙子搬家',
    '沙子都搬回海边啦，搬得好饿呀！',
    2,
    ['starSand', 'wateringCan', 'shell'],
    'juice',
  ),
  errand(
    'House_WGL',
    1,
    '星星掉灰啦',
    '星星擦得亮晶晶，擦星星的也饿啦！',
    2,
    ['moonlight', 'teapot', 'clock'],
    'moonCake',
  ),
  errand('House_TTB', 1, '落叶雨', '落叶堆成了小山，扫地的也饿啦！', 2, ['mushroom', 'plant', 'acorns'], 'fruitBowl'),
  errand('House_TGZ', 2, '泡泡挤满屋', '泡泡都请出去啦，快补充能量！', 3, ['cloudWool', 'ball', 'balloon'], 'cupcake'),
  errand(
    'House_LTW',
    2,
    '贝壳排排队',
    '贝壳排好队，小帮手也排队等点心！',
    3,
    ['shell', 'pearl', 'seaRibbon'],
    'iceCream',
  ),
  errand('House_WGL', 2, '打呼噜的钟', '钟不打呼噜了，肚子却打起鼓来！', 3, ['clock', 'cloudWool', 'teapot'], 'honey'),
  errand(
    'House_TTB',
    2,
    '蘑菇帽找主人',
    '每个蘑菇都戴好帽子，该开饭啦！',
    3,
    ['mushroom', 'strawHat', 'mushroom'],
    'cake',
  ),
  errand(
    'House_TGZ',
    3,
    '彩带大迷宫',
    '彩带都卷好啦，大家饿得转圈圈！',
    4,
    ['seaRibbon', 'ribbon', 'present'],
    'cupcake',
  ),
  errand(
    'House_LTW',
    3,
    '风筝线打结',
    '线团解开啦，肚子却饿得打了结！',
    4,
    ['seaRibbon', 'balloon', 'driftwood'],
    'juice',
  ),
  errand(
    'House_WGL',
    3,
    '给月亮洗脸',
    '月亮洗得白白的，快请大家吃点心！',
    4,
    ['moonlight', 'wateringCan', 'cloudWool'],
    'moonCake',
  ),
  errand(
    'House_TTB',
    3,
    '小龙打喷嚏',
    '灰尘扫光啦，小龙说它闻到了饭香！',
    4,
    ['petals', 'teddy', 'cloudWool'],
    'fruitBowl',
  ),
];

export const errands = list.map((each, index) => {
  const short = HELPED[each.house];
  const gift = prizes.find(
    ({ houseId, floor, way }) => houseId === each.house && floor === each.floor && way === 'quests',
  );
  const id = `house_errand_${index + 1}`;
  return {
    ...each,
    id,
    order: index + 1,
    /** The story has the same name. */
    story: id,
    goal: `${id}_snacks`,
    check: `check${short.toUpperCase()}${each.floor}`,
    event: `${short}Rubbish_${each.floor}` as const,
    gift: gift!.event,
    icon: `res/ui/house_errand/${index + 1}.png`,
    texture: `res/ui/house_errand/${index + 1}_done.png`,
  };
});
