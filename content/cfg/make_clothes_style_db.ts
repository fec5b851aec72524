/** What customers wish for. Nobody wishes for things that the player has not unlocked yet. */
import type { MakeClothesStyleRow } from '../../src/tables/make-clothes';
import type { TableContent } from '../../src/tables/registry';
import { colors } from '../garments/colors';
import { ornaments } from '../garments/ornaments';
import { prints } from '../garments/prints';
import type { DesignName } from '../models/wardrobe/designs';
import { partOf } from '../models/wardrobe/garments';
import { byId } from '../pipeline/byId';

/**
 * A wish may leave out any field, and the row then lacks the matching key instead of holding an
 * empty value.
 */
interface Wish {
  readonly garment?: DesignName;
  /**
   * Counted from 0, so 0 is a real cut and not the absence of a wish.
   */
  readonly cut?: 0 | 1 | 2;
  /**
   * The name exactly as it stands in the list of colors; style looks up its id.
   */
  readonly color?: string;
  readonly print?: string;
  /**
   * Ornaments are wished for by design, while colors and prints go by name.
   */
  readonly ornament?: DesignName;
}

/**
 * Finds the id of a thing by its name, or by its design if it has no name. A thing with a name is
 * never found by its design, and the first match wins.
 */
function idIn(list: readonly { id: number; name?: string; design?: string }[], name: string): number {
  const found = list.find((thing) => (thing.name ?? thing.design) === name);
  // A misspelt wish stops the loading of this table at once, instead of leaving a row without the
  // id it needs.
  if (!found) throw new Error(`There is no "${name}" to wish for`);
  return found.id;
}
/**
 * Turns names into ids and drops what is not wished for. The cut is compared with undefined
 * because 0 is falsy: style 2 has cut 0 and must get cutTextureIdx '0'. The other checks look at
 * names, not at the ids found, so an id of 0 would be kept.
 */
const style = (id: number, { garment, cut, color, print, ornament }: Wish): MakeClothesStyleRow => ({
  id,
  ...(garment && { modelId: partOf(garment).views[0]!.id }),
  ...(cut !== undefined && { cutTextureIdx: `${cut}` }),
  ...(color && { colorId: idIn(colors, color) }),
  ...(print && { printingId: idIn(prints, print) }),
  ...(ornament && { decorativeId: idIn(ornaments, ornament) }),
});

/** The tutorials teach spraying with this one, and cutting with style 2. */
const FIRST_STYLE = 999;
/**
 * Wishes range from one field to four. Style 20 names only a color, so its row has just id and
 * colorId; style 13 names a garment, a cut and a print, and has no colorId.
 */
const styles = [
  style(FIRST_STYLE, { garment: 'princess', color: '草莓粉' }),
  style(1, { garment: 'sundress', color: '天空蓝', print: '小星星' }),
  style(2, { garment: 'princess', cut: 0, color: '葡萄紫' }),
  style(3, { garment: 'pleats', color: '薄荷绿', ornament: 'sash' }),
  style(4, { garment: 'sundress', cut: 1, color: '草莓粉' }),
  style(5, { garment: 'princess', color: '彩虹糖', ornament: 'sweetHeart' }),
  style(6, { garment: 'pleats', cut: 0, color: '柠檬黄', print: '小雏菊' }),
  style(7, { color: '樱桃红', print: '小爱心' }),
  style(8, { garment: 'sundress', color: '蜜桃橙', print: '草莓', ornament: 'jingle' }),
  style(9, { garment: 'princess', cut: 2, color: '星光蓝' }),
  style(10, { garment: 'pleats', color: '星光粉', print: '蝴蝶结' }),
  style(11, { garment: 'sundress', cut: 0, color: '柠檬黄', ornament: 'luckyStar' }),
  style(12, { garment: 'princess', color: '日落', print: '蝴蝶', ornament: 'roses' }),
  style(13, { garment: 'pleats', cut: 2, print: '樱桃' }),
  style(14, { color: '天空蓝', print: '彩虹', ornament: 'sash' }),
  style(15, { garment: 'sundress', cut: 2, color: '葡萄紫', print: '小雏菊', ornament: 'sweetHeart' }),
  style(16, { garment: 'princess', cut: 1, color: '薄荷绿', print: '小猫咪' }),
  style(17, { garment: 'pleats', color: '樱桃红', print: '糖果', ornament: 'jingle' }),
  style(18, { garment: 'sundress', color: '奶油白', print: '樱桃' }),
  style(19, { garment: 'princess', cut: 0, color: '星光粉', ornament: 'luckyStar' }),
  style(20, { color: '彩虹糖' }),
  style(21, { garment: 'cape', color: '樱桃红', ornament: 'jingle' }),
  style(22, { garment: 'tiers', color: '草莓粉', print: '糖果' }),
  style(23, { garment: 'trumpet', cut: 0, color: '海浪', ornament: 'pearlSwags' }),
  style(24, { garment: 'bubble', cut: 2, color: '柠檬黄', print: '小星星' }),
  style(25, { garment: 'longSleeves', color: '紫藤花', print: '樱花' }),
  style(26, { garment: 'ballGown', cut: 1, color: '极光', ornament: 'roses' }),
  style(27, { garment: 'pleats', cut: 1, color: '夜空蓝', print: '小星星', ornament: 'luckyStar' }),
  style(28, { garment: 'sundress', color: '春天', print: '小兔子', ornament: 'bunny' }),
  style(29, { garment: 'princess', color: '星光金', print: '皇冠' }),
];

export default byId(styles) satisfies TableContent<'make_clothes_style_db'>;
