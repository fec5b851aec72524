/** The face of a card of the card game, which all screens share. `showCard` of the game fills it. */
import { CARD, PLATE } from '../cards/frames';
import { kit, middle } from './buttons';
import { box, called, type Extra, hidden, image, label, sprite, type ViewNode } from './node';
import { digits } from './pieces';

const PICTURES = 'res/ui/card';
/** The smallest text on a card, however small the card is. */
const LEAST_TEXT = 18;

/** The height of a card of this width, without the ornaments outside its frame. */
export const cardHeight = (width: number) => Math.round((width * CARD.height) / CARD.width);

/**
 * A card of any width. In a list, leave a twentieth of its width free on each side and a tenth above, for the ornaments
 * of its frame. Code finds it by the name that is given here, and passes it to `showCard`.
 */
export function cardFace({ width, ...extra }: Extra & { width: number }): ViewNode {
  const scale = width / CARD.width;
  const px = (length: number) => Math.round(length * scale);
  const height = cardHeight(width);
  const { rim, over } = CARD;
  const inside = { x: px(rim) - 1, y: px(rim) - 1, width: width - 2 * px(rim) + 2, height: height - 2 * px(rim) + 2 };

  const sign = px(44);
  const nameSize = Math.max(LEAST_TEXT, px(27));
  const skillSize = Math.max(LEAST_TEXT, px(20));
  const textWidth = width - 2 * px(rim) - 2 * sign;
  const plateTop = px(PLATE + 6);
  const plateHeight = height - px(rim + 3) - plateTop;
  const nameHeight = Math.round((plateHeight * nameSize) / (nameSize + skillSize));

  /** Code lets some marks pop up, so they are anchored at their middle. */
  const mark = (name: string, picture: string, size: number, x: number, y: number) => {
    const look = { ...middle, x: px(x), y: px(y), width: px(size), height: px(size) };
    return hidden(called(name, image(`${PICTURES}/${picture}.png`, look)));
  };
  const star = (name: string, y: number) =>
    hidden(called(name, image(kit('star_on'), { x: px(15), y: px(y), width: px(34), height: px(34) })));
  const number = (name: string, font: 'over' | 'card', size: number, line: Extra) =>
    called(name, digits('', font, width, { fontSize: Math.max(LEAST_TEXT, px(size)), ...line }));

  return box({ width, height, ...extra }, [
    called('spriteIcon', sprite(inside.width, inside.height, { x: inside.x, y: inside.y })),
    called(
      'spriteFrame',
      sprite(px(CARD.width + 2 * over.x), px(CARD.height + over.top + over.bottom), {
        x: -px(over.x),
        y: -px(over.top),
      }),
    ),
    called('spriteSkillIcon', sprite(sign, sign, { x: px(13), y: px(PLATE + 22) })),
    called(
      'labelRoleName',
      label('', 'name', textWidth + sign, { x: px(rim) + sign, y: plateTop, height: nameHeight, fontSize: nameSize }),
    ),
    called(
      'labelSkillName',
      label('', 'note', textWidth + sign, {
        x: px(rim) + sign,
        y: plateTop + nameHeight - 1,
        height: plateHeight - nameHeight,
        fontSize: skillSize,
      }),
    ),
    number('labelPower', 'over', 33, { y: px(PLATE - 40) }),
    number('labelHadNum', 'card', 36, { x: -px(18), y: px(11), align: 'right' }),
    star('star1', 72),
    star('star2', 104),
    mark('spriteBInBattle', 'in_battle', 66, 215, 79),
    mark('spriteInFairy', 'guarded', 52, 222, 246),
    mark('spriteNewFlag', 'new', 66, 215, 79),
  ]);
}

/** The back of a card. */
export const cardBack = ({ width, ...extra }: Extra & { width: number }): ViewNode =>
  image(`${PICTURES}/back.png`, { ...extra, width, height: cardHeight(width) });
