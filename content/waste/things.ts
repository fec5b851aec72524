/** The things to throw away in the sorting game: twelve for each bin, of which two are special and earn more. */
import type { LajiKind } from '../../src/tables/accompany';
import { emoji } from '../art/items/emoji';
import type { Drawing } from '../art/items/sticker';
import { drawings } from './drawings';

export interface Thing {
  /** The name of its picture. */
  readonly id: string;
  readonly name: string;
  readonly drawing: Drawing;
  readonly isSpecial?: boolean;
}
const thing = (id: string, name: string, drawing: Drawing = emoji(id)): Thing => ({ id, name, drawing });
const special = (id: string, name: string, drawing?: Drawing): Thing => ({
  ...thing(id, name, drawing),
  isSpecial: true,
});

/** The first four of each kind are on the sheet that explains the kinds. */
export const things: Readonly<Record<LajiKind, readonly Thing[]>> = {
  有害垃圾: [
    thing('battery', '充电电池', drawings.rechargeable),
    thing('pill', '过期药片'),
    thing('energy-saver', '节能灯', drawings.energySaver),
    thing('nail-varnish', '旧指甲油', drawings.nailPolish),
    special('thermometer', '水银温度计'),
    special('paint-pail', '油漆桶', drawings.paintPail),
    thing('insect-spray', '杀虫剂', drawings.insectSpray),
    thing('lamp-tube', '荧光灯管', drawings.lampTube),
    thing('button-cell', '纽扣电池', drawings.buttonCell),
    thing('medicine', '过期药水', drawings.medicine),
    thing('ointment', '过期药膏', drawings.ointment),
    thing('film-frames', '旧胶片'),
  ],
  其他垃圾: [
    thing('roll-of-paper', '用过的卷纸'),
    thing('toothbrush', '旧牙刷'),
    thing('diaper', '纸尿裤', drawings.diaper),
    thing('adhesive-bandage', '创可贴'),
    special('bone', '大骨头'),
    special('broken-bowl', '碎瓷碗', drawings.brokenBowl),
    thing('mask', '用过的口罩', drawings.mask),
    thing('spiral-shell', '贝壳'),
    thing('sponge', '旧海绵'),
    thing('broom', '旧扫帚'),
    thing('balloon', '旧气球'),
    thing('chopsticks', '一次性筷子'),
  ],
  可回收物: [
    thing('newspaper', '旧报纸'),
    thing('plastic-bottle', '塑料瓶', drawings.plasticBottle),
    thing('soda-can', '易拉罐', drawings.sodaCan),
    thing('package', '纸箱'),
    special('mobile-phone', '旧手机'),
    special('teddy-bear', '毛绒玩具'),
    thing('books', '旧课本'),
    thing('t-shirt', '旧衣服'),
    thing('beverage-box', '饮料盒'),
    thing('jar', '玻璃罐'),
    thing('key', '旧钥匙'),
    thing('scissors', '旧剪刀'),
  ],
  厨余垃圾: [
    thing('apple-core', '苹果核', drawings.appleCore),
    thing('banana-peel', '香蕉皮', drawings.bananaPeel),
    thing('fish-bone', '鱼骨头', drawings.fishBone),
    thing('leafy-green', '烂菜叶'),
    special('shortcake', '吃剩的蛋糕'),
    special('watermelon', '西瓜皮'),
    thing('eggshell', '蛋壳', drawings.eggshell),
    thing('orange-peel', '橘子皮', drawings.orangePeel),
    thing('cooked-rice', '剩米饭'),
    thing('bread', '发霉的面包'),
    thing('shrimp', '虾壳'),
    thing('wilted-flower', '枯萎的花'),
  ],
};

export const thingPicture = ({ id }: Thing) => `res/icon_laji/${id}.png`;
