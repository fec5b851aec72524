/** The quiz: outfits from which a child can guess the theme. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { isRightAnswer } from '../models/wardrobe/rightAnswers';
import { idOf } from '../models/wardrobe/wear';

const { dress, hair, shoes, headdress, earrings, necklace, gloves, wings, heldInHand } = PART_TYPE;

interface Outfit {
  readonly theme: string;
  /** Both dolls wear the first part from the start, so it must tell the theme. */
  readonly parts: readonly string[];
}

/** Pieces of one set, and then some of others. */
const outfit = (
  theme: string,
  set: number,
  types: readonly number[],
  ...others: readonly (readonly [type: number, set: number])[]
): Outfit => ({ theme, parts: [...types.map((type) => idOf(type, set)), ...others.map((each) => idOf(...each))] });

export const outfits: readonly Outfit[] = [
  outfit('海底美人鱼', 17, [dress, hair, earrings, necklace, shoes, gloves]),
  outfit('古风诗会', 18, [dress, headdress, heldInHand, hair, shoes]),
  outfit('糖果派对', 20, [dress, heldInHand, headdress, hair, shoes, necklace]),
  outfit('星空许愿夜', 8, [dress, heldInHand, earrings, headdress, hair, shoes]),
  outfit('冰雪奇境', 25, [wings, dress, heldInHand, headdress, hair, shoes]),
  outfit('冬天堆雪人', 81, [dress, necklace, gloves, shoes, hair]),
  outfit('浪漫婚礼', 85, [dress, headdress, heldInHand, gloves, shoes, earrings]),
  outfit('过年挂灯笼', 84, [dress, heldInHand, headdress, hair, shoes]),
  outfit('开学第一天', 82, [dress, headdress, hair, shoes], [necklace, 10]),
  outfit('春天去野餐', 24, [dress, headdress, heldInHand, hair, shoes]),
  outfit('摇滚演唱会', 56, [dress, shoes, hair, gloves, headdress]),
  outfit('天鹅湖芭蕾', 15, [dress, wings, shoes, headdress, hair, gloves]),
  outfit('猫咪咖啡馆', 83, [dress, headdress, necklace, hair, shoes, wings]),
  outfit('海岛度假', 58, [headdress, dress, necklace, shoes, gloves, hair]),
  outfit('万圣节之夜', 42, [wings, dress, earrings, hair, shoes], [heldInHand, 34]),
  outfit('女王加冕礼', 45, [dress, headdress, necklace, gloves, hair, shoes]),
  outfit('英式下午茶', 22, [dress, headdress, necklace, shoes, hair], [heldInHand, 54]),
  outfit('森林小精灵', 11, [wings, dress, heldInHand, headdress, hair, shoes]),
  outfit('小天使合唱团', 15, [wings], [dress, 106], [hair, 85], [shoes, 85], [necklace, 17]),
  outfit('泡泡浴时间', 80, [dress, headdress], [shoes, 1], [gloves, 51], [heldInHand, 52]),
];

/** Wrong answers besides the themes of the other outfits. */
const elsewhere = [
  '太空探险',
  '足球决赛',
  '恐龙化石考古',
  '消防员出动',
  '马戏团小丑',
  '功夫大赛',
  '小厨师比拼',
  '医院值班',
  '西部牛仔',
  '赛车冠军',
];
export const themes: readonly string[] = [...outfits.map(({ theme }) => theme), ...elsewhere];

/** The other themes that a part of the outfit would suit. They are never offered with it. */
export const alsoRight = ({ theme, parts }: Outfit) =>
  themes.filter((other) => other !== theme && parts.some((part) => isRightAnswer(part, other)));
