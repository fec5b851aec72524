/** The journey through five lands, and the path of the lantern festival. */
import { CARD_STAGE_TYPE, type CardStageRow } from '../../src/tables/card-stages';
import type { TableContent } from '../../src/tables/registry';
import { card, coins, diamonds, lanterns, pack, path, type Stage } from '../cards/opponents';
import { byId } from '../pipeline/byId';

/**
 * The reward fields that a stage may fill. Helpers such as coins and card each return some of
 * them, and a stage with several rewards spreads the results into one object. Spreading does not
 * add up: if two helpers filled the same field, the later one would replace the earlier, so
 * combine helpers that use different fields.
 */
type Rewards = Pick<CardStageRow, 'collectReward1' | 'collectReward2' | 'collectReward3' | 'fragmentReward'>;

// biome-ignore format: one stage a line
const journey: readonly Stage<Rewards>[] = [
  // The meadow.
  ['蒲公英坡', 0, coins(200)],
  ['雏菊草地', 4, { ...coins(200), ...card(22) }],
  ['海棠花架', 1, diamonds(5)],
  ['葡萄藤下', 6, { ...coins(250), ...pack(1) }],
  ['萱草小屋', 10, lanterns(1)],
  ['兔子草坪', 33, { ...coins(250), ...pack(2) }],
  ['桃树秋千', 19, diamonds(6)],
  ['薄荷小径', 3, { ...coins(400), ...card(29) }],
  // The sweets.
  ['草莓糖街', 35, coins(300)],
  ['蛋糕城堡', 26, { ...coins(300), ...card(27) }],
  ['汽水喷泉', 30, diamonds(6)],
  ['棉花糖渡口', 17, { ...coins(300), ...pack(2) }],
  ['爆米花剧场', 8, lanterns(1)],
  ['软糖吊桥', 20, { ...coins(350), ...pack(2) }],
  ['棒棒糖林', 14, diamonds(8)],
  ['泡芙山丘', 24, { ...diamonds(5), ...card(45) }],
  // The glowing wood.
  ['青苔水车', 13, coins(400)],
  ['蓝铃花谷', 16, { ...coins(400), ...card(28) }],
  ['梧桐树屋', 29, diamonds(8)],
  ['风铃小桥', 32, { ...coins(400), ...pack(4) }],
  ['月影池塘', 15, lanterns(1)],
  ['夏蝉树洞', 22, { ...coins(450), ...pack(2) }],
  ['荧光花园', 7, diamonds(10)],
  ['蘑菇灯塔', 18, { ...diamonds(6), ...card(46) }],
  // The crystal peaks.
  ['雾凇小站', 21, coins(500)],
  ['水晶书屋', 12, { ...coins(500), ...card(33) }],
  ['初雪长阶', 34, diamonds(10)],
  ['冰瀑回廊', 102, { ...coins(500), ...pack(5) }],
  ['极光营地', 5, lanterns(1)],
  ['雪山王座', 36, { ...coins(550), ...pack(4) }],
  ['暖泉小屋', 37, diamonds(12)],
  ['冰镜湖', 9, { ...diamonds(8), ...card(44) }],
  // The sky of stars.
  ['云上渡船', 11, coins(600)],
  ['雷云鼓楼', 28, { ...coins(600), ...card(47) }],
  ['流星车站', 25, diamonds(12)],
  ['太阳钟楼', 101, { ...coins(650), ...pack(6) }],
  ['银河琴台', 31, lanterns(1)],
  ['彩虹天桥', 27, { ...coins(700), ...pack(3) }],
  ['枕头云岛', 23, diamonds(15)],
  ['月亮城堡', 2, { ...diamonds(20), ...card(52) }],
];

// biome-ignore format: one stage a line
const lanternFestival: readonly Stage<Rewards>[] = [
  ['放灯码头', 16, lanterns(1)],
  ['鲤鱼灯铺', 13, coins(400)],
  ['灯谜小巷', 9, lanterns(1)],
  ['兔儿灯街', 35, { ...coins(300), ...pack(2) }],
  ['月饼小摊', 18, diamonds(8)],
  ['桂花树下', 10, lanterns(2)],
  ['花灯彩船', 23, { ...coins(400), ...card(36) }],
  ['许愿长桥', 34, lanterns(2)],
  ['灯影戏台', 31, { ...coins(500), ...pack(5) }],
  ['万灯楼台', 6, { ...diamonds(12), ...card(65) }],
];

/**
 * Adds the type to stages that come without one from path. It is written after the spread, so it
 * holds for the whole list, and the stages passed in stay unchanged because each is copied.
 */
const typed = (type: CardStageRow['type'], stages: readonly Omit<CardStageRow, 'type'>[]): CardStageRow[] =>
  stages.map((stage) => ({ ...stage, type }));

/**
 * Both paths share one table, so their numbers must not meet. The journey starts at 1 and has 40
 * stages, which makes the festival start at 41. Because that start follows from the length of the
 * journey, a stage added there moves the festival's numbers up by one, and one inserted in the
 * middle also moves the journey stages behind it.
 */
export default byId([
  ...typed(CARD_STAGE_TYPE.normal, path('normal', 1, journey)),
  ...typed(CARD_STAGE_TYPE.festival, path('festival', journey.length + 1, lanternFestival)),
]) satisfies TableContent<'card_stage_db'>;
