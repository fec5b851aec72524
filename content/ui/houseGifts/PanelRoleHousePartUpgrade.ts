/** An old thing of the house and the better one that replaces it. */
import { button, group, image, kit, label, middle, panel, paper, pictureBox, plate, ribbon } from '../../kit';
import { figureOf } from '../../models/wardrobe/characters';

/**
 * `end` completes the names of both nodes and also chooses the card, so the better thing alone
 * lies on gold.
 */
const thing = (end: 'Old' | 'New', words: string, x: number) =>
  panel(end === 'New' ? 'card_gold' : 'card', { width: 200, height: 226, x, y: 296 }, [
    pictureBox(160, 160, { name: `spriteIcon${end}`, x: 20, y: 10 }),
    label(words, 'name', 184, { name: `label${end}`, x: 8, y: 176, height: 38 }),
  ]);

/**
 * The two cards cover x 32 to 232 and 288 to 488. The arrow at 260 is in the middle of the gap of
 * 56. The buttons count from their group at 260, so -112 puts the first at 148.
 */
export default paper({ width: 520, height: 650, close: 'buttonClose' }, [
  ribbon('物件升级', { y: -30, width: 300 }),
  image(figureOf(1), { name: 'imgRole', x: 120, y: 164, width: 168, height: 240, ...middle }),
  plate('card', '物件升级之后\n有惊喜哦！', 262, 112, { x: 226, y: 96, style: 'body', wordWrap: true }),
  thing('Old', '老部件', 32),
  thing('New', '新部件', 288),
  image(kit('round_right'), { ...middle, x: 260, y: 404 }),
  group({ x: 260, y: 578 }, [
    button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 190, x: -112 }),
    group({ name: 'spriteButtonAd', x: -112 }),
    button('升级', { name: 'buttonUpgradeAd', sign: 'video', width: 210, x: 104 }),
  ]),
]);
