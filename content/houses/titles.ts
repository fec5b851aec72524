/** The titles of the lottery. Items, pictures, effects and the lottery's table follow from this list. */
import type { EffectId } from '../../src/tables/types';
import type { ToneName } from '../kit/theme/color';

interface LotteryTitle {
  readonly id: string;
  /** At most five characters. */
  readonly name: string;
  readonly tone: ToneName;
  /** Its emblem in the icon set. */
  readonly emblem: string;
  readonly effect: EffectId;
  readonly isSpecial: boolean;
}

const title = (name: string, tone: ToneName, emblem: string, effect: EffectId, isSpecial = false) => ({
  name,
  tone,
  emblem,
  effect,
  isSpecial,
});

export const lotteryTitles: readonly LotteryTitle[] = [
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
].map((each, index) => ({ ...each, id: `title_name_${index + 1}` }));

export const pictureOfTitle = (id: string) => `res/ui/house_title/${id.replace('title_name_', '')}.png`;
