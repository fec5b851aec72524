/** The designs of what the doll can wear, each in some colours. */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { namesOf } from '../../pipeline/namesOf';
import { hasLine } from '../file/hasLine';
import { lines, type SurfaceName, surfaces } from '../file/surfaces';
import type { ClothColor } from '../sewing/colors';
import { partPlaces } from './places';
import { skirtRoute } from './swing';
import type { ModelView, PictureView, Swing, Wear } from './wear';

interface DesignInfo {
  readonly type: number;
  /** The folder of its source in `designs`. */
  readonly folder: string;
  readonly noun: string;
  /** The colour of the model's own file; other colours come as pictures. */
  readonly color: ClothColor;
  readonly surfaces: readonly SurfaceName[];
  readonly swing?: Swing;
}

const skirt: Swing = { route: skirtRoute, reach: 0.03, spheres: [0.045, 0.04, 0.036] };
const worn =
  (type: number, folder: string, swing?: Swing) =>
  (noun: string, color: ClothColor, ...list: readonly SurfaceName[]): DesignInfo => ({
    type,
    folder,
    noun,
    color,
    surfaces: list.length ? list : ['cloth'],
    swing,
  });
const headwear = worn(PART_TYPE.headdress, 'headwear');
const earrings = worn(PART_TYPE.earrings, 'earrings');
const necklace = worn(PART_TYPE.necklace, 'necklaces');
const gloves = worn(PART_TYPE.gloves, 'gloves');
const dress = worn(PART_TYPE.dress, 'dresses', skirt);
/** Garments that the player cuts and paints, and the ornaments for them. */
const garment = (noun: string) => worn(PART_TYPE.dress, 'garments', skirt)(noun, 'white', 'canvas', 'satin');
const ornament = worn(PART_TYPE.necklace, 'ornaments');
const wings = worn(PART_TYPE.wings, 'wings');
const shoes = worn(PART_TYPE.shoes, 'shoes');
const prop = worn(PART_TYPE.heldInHand, 'props');
/** Staves that are earned. */
const staff = worn(PART_TYPE.heldInHand, 'staves');
/** Balloons that a dream gives. Each has colours of its own. */
const balloon = (noun: string) => worn(PART_TYPE.heldInHand, 'balloons')(noun, 'pink', 'gem', 'cloth');

export const designs = {
  petals: dress('花瓣裙', 'pink', 'cloth', 'lace'),
  gown: dress('宫廷礼服', 'lilac', 'cloth', 'satin', 'lace'),
  sailor: dress('水手服', 'sky'),
  tutu: dress('芭蕾舞裙', 'pink', 'cloth', 'lace'),
  mermaid: dress('人鱼裙', 'mint', 'satin'),
  hanfu: dress('齐胸襦裙', 'rose', 'satin'),
  qipao: dress('锦绣旗袍', 'rose', 'satin'),
  pinafore: dress('背带裙', 'sky'),
  coat: dress('毛绒斗篷裙', 'rose'),
  starlight: dress('星空长裙', 'night', 'satin', 'sheer'),
  candy: dress('泡泡糖裙', 'pink', 'cloth', 'lace'),
  lace: dress('茶会洋裙', 'lilac', 'cloth', 'lace'),
  jacket: dress('摇滚夹克裙', 'lilac'),
  robe: dress('绵绵浴袍', 'pink'),

  sundress: garment('手工吊带裙'),
  princess: garment('手工公主裙'),
  pleats: garment('手工百褶裙'),
  cape: garment('手工斗篷裙'),
  tiers: garment('手工蛋糕裙'),
  trumpet: garment('手工鱼尾裙'),
  bubble: garment('手工灯笼裙'),
  longSleeves: garment('手工广袖裙'),
  ballGown: garment('手工舞会裙'),

  crown: headwear('小皇冠', 'pink', 'gold', 'gem'),
  wreath: headwear('花环', 'pink'),
  ribbon: headwear('大蝴蝶结', 'rose'),
  kitten: headwear('猫耳发箍', 'pink'),
  tiara: headwear('星星冠冕', 'sky', 'silver', 'gem'),
  sunhat: headwear('草帽', 'pink'),
  veil: headwear('头纱', 'white', 'cloth', 'sheer'),
  hairpin: headwear('步摇', 'rose', 'gold', 'gem'),
  turban: headwear('干发帽', 'pink'),

  pearls: earrings('珍珠耳坠', 'white', 'gold', 'gem'),
  hearts: earrings('爱心耳环', 'rose', 'gold', 'gem'),
  stars: earrings('流星耳坠', 'sky', 'gold', 'gem'),
  hoops: earrings('圆环耳环', 'mint', 'gold', 'gem'),
  blossoms: earrings('花串耳环', 'pink', 'gold', 'cloth'),
  moons: earrings('月亮耳坠', 'lilac', 'gold', 'gem'),
  cherries: earrings('樱桃耳环', 'rose'),

  pearlString: necklace('珍珠项链', 'white', 'gem'),
  heartPendant: necklace('爱心吊坠', 'rose', 'gold', 'gem'),
  bowChoker: necklace('铃铛颈带', 'rose'),
  jewelCollar: necklace('宝石项圈', 'sky', 'gold', 'gem'),
  flowerLei: necklace('花朵项链', 'pink'),
  scarf: necklace('暖暖围巾', 'sky'),
  starChoker: necklace('星星颈链', 'lilac', 'gold'),

  sash: ornament('丝缎大蝴蝶结', 'pink', 'satin'),
  roses: ornament('玫瑰胸花', 'rose'),
  sweetHeart: ornament('琉璃爱心', 'red', 'gold', 'gem'),
  luckyStar: ornament('幸运星星', 'sky', 'gold', 'gem'),
  flutter: ornament('小蝴蝶', 'lilac', 'gold', 'gem'),
  pearlSwags: ornament('珍珠腰链', 'white', 'gold', 'gem'),
  sleepyMoon: ornament('弯弯月亮', 'aqua', 'gold', 'gem'),
  jingle: ornament('小铃铛', 'rose', 'satin', 'gold'),
  bunny: ornament('小兔子', 'pink'),
  littleWings: ornament('金色翅膀', 'mint', 'gold', 'gem'),

  opera: gloves('长手套', 'white'),
  lacy: gloves('荷叶手套', 'white', 'cloth', 'frill'),
  bangles: gloves('手镯戒指', 'mint', 'gold', 'gem'),
  wristBows: gloves('蝴蝶结手环', 'pink'),
  mittens: gloves('毛绒手套', 'rose'),
  starChain: gloves('星星手链', 'sky', 'gold', 'gem'),

  fairy: wings('仙子翅膀', 'pink', 'sheer'),
  butterfly: wings('蝴蝶翅膀', 'sky', 'sheer'),
  dragonfly: wings('蜻蜓翅膀', 'mint', 'sheer'),
  angel: wings('天使翅膀', 'white'),
  imp: wings('小恶魔翅膀', 'lilac', 'sheer'),
  backBow: wings('巨大蝴蝶结', 'rose', 'satin'),
  crystal: wings('水晶之翼', 'sky', 'glass'),

  slippers: shoes('缎带舞鞋', 'pink'),
  boots: shoes('高筒靴', 'lilac'),
  maryJanes: shoes('玛丽珍鞋', 'rose'),
  glass: shoes('水晶鞋', 'sky', 'gem', 'glass'),
  sneakers: shoes('运动鞋', 'mint'),
  sandals: shoes('花朵凉鞋', 'sun'),
  furBoots: shoes('雪地靴', 'rose'),
  skates: shoes('花样冰鞋', 'white'),
  stockings: shoes('条纹长袜', 'pink'),

  starStaff: prop('星星法杖', 'pink', 'gold', 'gem', 'cloth'),
  moonStaff: prop('月亮法杖', 'lilac', 'gold', 'gem', 'cloth'),
  heartStaff: prop('爱心法杖', 'rose', 'gold', 'gem', 'cloth'),
  snowStaff: prop('雪花法杖', 'sky', 'gold', 'gem', 'cloth'),
  flowerStaff: prop('花朵法杖', 'pink', 'gold', 'cloth'),
  crystalStaff: prop('水晶法杖', 'mint', 'gold', 'gem', 'cloth'),
  bookStaff: prop('魔法书杖', 'rose', 'gold', 'cloth'),
  sunStaff: prop('太阳法杖', 'sun', 'gold', 'gem', 'cloth'),
  candyStaff: prop('糖果法杖', 'pink', 'gold', 'gem', 'cloth'),
  parasol: prop('蕾丝阳伞', 'lilac', 'cloth', 'frill'),
  bouquet: prop('花束', 'pink'),
  balloons: prop('气球', 'pink', 'gem', 'cloth'),
  lantern: prop('兔子灯', 'rose'),
  fan: prop('团扇', 'mint'),

  aurora: staff('极光法杖', 'lilac', 'gold', 'gem', 'cloth'),
  wingedHeart: staff('真心法杖', 'sky', 'gold', 'gem', 'cloth'),
  lyre: staff('水晶琴杖', 'rose', 'gold', 'gem', 'cloth'),
  sunScales: staff('落日权杖', 'red', 'gold', 'gem', 'cloth'),
  ruyi: staff('玉如意', 'mint', 'gold', 'gem', 'cloth'),
  mistBook: staff('霭霖之书', 'sky', 'gold', 'gem', 'cloth'),
  starGuide: staff('引星法杖', 'lilac', 'gold', 'gem', 'cloth'),
  rainbowFan: staff('虹光纨扇', 'aqua', 'gold', 'cloth'),
  candyDome: staff('糖果盒', 'pink', 'gold', 'gem', 'cloth', 'sheer'),

  butterflyHeart: balloon('蝶梦爱心气球'),
  butterflyFlower: balloon('蝶梦花朵气球'),
  rabbitMoon: balloon('月兔圆月气球'),
  rabbitCloud: balloon('月兔云朵气球'),
  whaleDrop: balloon('鲸歌水滴气球'),
  whaleShell: balloon('鲸歌贝壳气球'),
  rainbowCloud: balloon('虹桥云朵气球'),
  rainbowHeart: balloon('虹桥爱心气球'),
  starStar: balloon('星愿星星气球'),
  starCat: balloon('星愿猫咪气球'),
  blossomFlower: balloon('樱语花朵气球'),
  blossomBear: balloon('樱语小熊气球'),
  unicornHeart: balloon('独角兽爱心气球'),
  unicornStar: balloon('独角兽星星气球'),
  berryBear: balloon('莓莓小熊气球'),
  berryDrop: balloon('莓莓水滴气球'),
  snowStar: balloon('初雪星星气球'),
  snowCat: balloon('初雪猫咪气球'),
} satisfies Record<string, DesignInfo>;
export type DesignName = keyof typeof designs;
export const designNames = namesOf(designs);
export const isDesign = (name: string): name is DesignName => name in designs;

export const designFile = (name: DesignName) => `res/model/wear/${name}.lh`;
export const designPicture = (name: DesignName, color: ClothColor) => `res/texture/wear/${name}_${color}.webp`;
/** The picture of the doll's skin with the shadow of a dress. */
export const skinPicture = (name: DesignName) => `res/texture/skin/${name}.webp`;
/** A dress brings the skin below it, for both kinds of bodies. */
export const skinOf = (name: DesignName) => ({ bodyTextures: [skinPicture(name), skinPicture(name)] });
export const holderOf = (name: DesignName) => partPlaces[designs[name].type]?.attachNode;

export function designViews(name: DesignName, color: ClothColor): [ModelView, ...PictureView[]] {
  const info: DesignInfo = designs[name];
  const slots = info.surfaces.map((surface) => surfaces[surface]);
  if (info.surfaces.includes('canvas')) slots.push(lines.canvas);
  if (info.surfaces.some(hasLine)) slots.push(lines.cloth);
  const model: ModelView = { id: `${name}_${color}`, file: designFile(name), surfaces: slots, swing: info.swing };
  if (color === info.color) return [model];
  const picture = designPicture(name, color);
  return [model, ...slots.map((_, slot): PictureView => ({ id: `${model.id}_${slot}`, picture, on: model.id, slot }))];
}

/** What a part has from its design. */
export const madeFrom = (design: DesignName, color: ClothColor): Pick<Wear, 'name' | 'type' | 'views' | 'look'> => ({
  name: designs[design].noun,
  type: designs[design].type,
  views: designViews(design, color),
  look: { piece: design, color },
});
