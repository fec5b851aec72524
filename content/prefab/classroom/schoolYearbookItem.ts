/** A student in the yearbook. */
import { box, button, image, kit, label, panel, pressable, sprite } from '../../kit';

const CARD = { width: 236, height: 250 };
/**
 * Three buttons share this one place in the foot, so only one should be visible at a time. The "as
 * const" keeps 'small' a literal type instead of a plain string.
 */
const inFoot = { size: 'small', width: 150, x: CARD.width / 2, y: 212 } as const;

/**
 * The info picture of 40 sits in a box of 64, which gives it 12 more to tap on each side. The
 * lock, the level and the foot buttons are not hidden here, so the student's state has to set
 * them.
 */
export default box({ width: CARD.width + 8, height: CARD.height + 10 }, [
  panel('card', { ...CARD, x: 4, y: 5, name: 'imageBg' }, [
    pressable(
      box({ name: 'buttonIcon', width: 112, height: 112, x: CARD.width / 2, y: 66 }, [
        sprite(108, 108, { name: 'imageIcon', x: 2, y: 2 }),
      ]),
    ),
    image(kit('card_lock'), { name: 'spriteNotUnlock', x: CARD.width / 2 + 18, y: 74, width: 44, height: 44 }),
    sprite(40, 46, { name: 'imageLevel', x: 22, y: 12 }),
    pressable(
      box({ name: 'buttonDetail', width: 64, height: 64, x: CARD.width - 30, y: 32 }, [
        image(kit('round_info'), { x: 12, y: 12, width: 40, height: 40 }),
      ]),
    ),
    label('', 'name', CARD.width - 16, { name: 'labelStudentName', x: 8, y: 122, fontSize: 24 }),
    label('', 'body', CARD.width - 16, { name: 'labelState', x: 8, y: 154, height: 28, fontSize: 19 }),
    button('解 锁', { name: 'buttonUnlock', ...inFoot }),
    button('安慰', { name: 'buttonAdvFinishStand', tone: 'gold', flag: true, ...inFoot }),
    button('上课', { name: 'buttonAdvStudy', tone: 'gold', flag: true, ...inFoot }),
  ]),
]);
