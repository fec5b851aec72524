/** The titles that the houses give. Items, pictures, effects and tables follow from these lists. */
import type { EffectId } from '../../src/tables/types';
import type { ToneName } from '../kit/theme/color';

/**
 * What is written by hand for a title. Everything that depends on its number is added by
 * `numbered`.
 */
interface Title {
  /** At most five characters. */
  readonly name: string;
  /**
   * Must be the name of a tone, not a colour value.
   */
  readonly tone: ToneName;
  /** Its emblem in the icon set. */
  readonly emblem: string;
  /**
   * Several titles may share an effect.
   */
  readonly effect: EffectId;
  /**
   * False unless the list says otherwise.
   */
  readonly isSpecial: boolean;
}

/**
 * Keeps the lists below to one line for each title.
 */
const title = (name: string, tone: ToneName, emblem: string, effect: EffectId, isSpecial = false): Title => ({
  name,
  tone,
  emblem,
  effect,
  isSpecial,
});
/**
 * Numbers come from the place in the list. A title put in between would move all later ones to
 * other ids and banners, so new ones belong at the end.
 */
const numbered = (first: number, titles: readonly Title[]) =>
  titles.map((each, index) => {
    // The second title of a list that starts at 50 gets order 51, the id title_name_51 and the
    // banner 51.png.
    const order = first + index;
    return { ...each, order, id: `title_name_${order}`, banner: `res/ui/house_title/${order}.png` };
  });

/**
 * These twelve take the numbers 1 to 12. The class titles start at 50, so this list can grow to 49
 * titles before ids collide.
 */
export const lotteryTitles = numbered(1, [
  title('解谜新星', 'gold', 'glowing-star', 'title_glitter'),
  title('好奇小猫', 'peach', 'cat-face', 'title_hearts'),
  title('糖果专家', 'pink', 'lollipop', 'title_hearts'),
  title('花园朋友', 'mint', 'tulip', 'title_petals'),
  title('海底来客', 'sky', 'tropical-fish', 'title_bubbles'),
  title('月光信使', 'lilac', 'crescent-moon', 'title_glitter'),
  title('细心宝贝', 'rose', 'magnifying-glass-tilted-left', 'title_hearts'),
  title('森林歌手', 'mint', 'bird', 'title_petals'),
  title('甜点队长', 'peach', 'birthday-cake', 'title_hearts'),
  title('彩虹发明家', 'sky', 'rainbow', 'title_bubbles', true),
  title('魔法学徒', 'lilac', 'magic-wand', 'title_glitter', true),
  title('谜题女王', 'rose', 'crown', 'title_petals', true),
]);

/** Hidden class stages give these. */
export const classTitles = numbered(50, [
  title('好学生', 'mint', 'rosette', 'title_glitter'),
  title('小班长', 'sky', 'sports-medal', 'title_glitter'),
  title('金牌导师', 'gold', 'military-medal', 'title_glitter', true),
]);
