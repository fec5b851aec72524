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
/** What lies around before the cleaning, from left to right. */
type Mess = readonly [PlaythingName, PlaythingName, PlaythingName];
type Errand = readonly [
  house: keyof typeof HELPED,
  floor: 1 | 2 | 3,
  name: string,
  desc: string,
  mess: Mess,
  /** What is eaten after it. */
  food: PlaythingName,
];
// biome-ignore format: one quest a line
const list: readonly Errand[] = [
  ['House_TGZ', 1, '糖纸大扫除', '糖纸扫完啦，大家肚子咕咕叫！', ['candy', 'lollipop', 'candy'], 'cake'],
  ['House_LTW', 1, '沙子搬家', '沙子都搬回海边啦，搬得好饿呀！', ['starSand', 'wateringCan', 'shell'], 'juice'],
  ['House_WGL', 1, '星星掉灰啦', '星星擦得亮晶晶，擦星星的也饿啦！', ['moonlight', 'teapot', 'clock'], 'moonCake'],
  ['House_TTB', 1, '落叶雨', '落叶堆成了小山，扫地的也饿啦！', ['mushroom', 'plant', 'acorns'], 'fruitBowl'],
  ['House_TGZ', 2, '泡泡挤满屋', '泡泡都请出去啦，快补充能量！', ['cloudWool', 'ball', 'balloon'], 'cupcake'],
  ['House_LTW', 2, '贝壳排排队', '贝壳排好队，小帮手也排队等点心！', ['shell', 'pearl', 'seaRibbon'], 'iceCream'],
  ['House_WGL', 2, '打呼噜的钟', '钟不打呼噜了，肚子却打起鼓来！', ['clock', 'cloudWool', 'teapot'], 'honey'],
  ['House_TTB', 2, '蘑菇帽找主人', '每个蘑菇都戴好帽子，该开饭啦！', ['mushroom', 'strawHat', 'mushroom'], 'cake'],
  ['House_TGZ', 3, '彩带大迷宫', '彩带都卷好啦，大家饿得转圈圈！', ['seaRibbon', 'ribbon', 'present'], 'cupcake'],
  ['House_LTW', 3, '风筝线打结', '线团解开啦，肚子却饿得打了结！', ['seaRibbon', 'balloon', 'driftwood'], 'juice'],
  ['House_WGL', 3, '给月亮洗脸', '月亮洗得白白的，快请大家吃点心！', ['moonlight', 'wateringCan', 'cloudWool'], 'moonCake'],
  ['House_TTB', 3, '小龙打喷嚏', '灰尘扫光啦，小龙说它闻到了饭香！', ['petals', 'teddy', 'cloudWool'], 'fruitBowl'],
];

export const errands = list.map(([house, floor, name, desc, mess, food], index) => {
  const short = HELPED[house];
  const gift = prizes.find((prize) => prize.houseId === house && prize.floor === floor && prize.way === 'quests');
  const id = `house_errand_${index + 1}`;
  return {
    house,
    floor,
    name,
    desc,
    mess,
    food,
    /** How many of them the friends must eat. */
    snacks: floor + 1,
    id,
    order: index + 1,
    /** The story has the same name. */
    story: id,
    goal: `${id}_snacks`,
    check: `check${short.toUpperCase()}${floor}`,
    event: `${short}Rubbish_${floor}` as const,
    gift: gift!.event,
    icon: `res/ui/house_errand/${index + 1}.png`,
    texture: `res/ui/house_errand/${index + 1}_done.png`,
  };
});
