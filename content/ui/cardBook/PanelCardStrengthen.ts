/** A card and its guardian side by side. The list of all guardians comes up from below. */
import {
  backButton,
  backdrop,
  box,
  button,
  cardFace,
  group,
  hidden,
  image,
  list,
  middle,
  middleRow,
  panel,
  plate,
  pressable,
  ribbon,
  root,
  sizeOf,
} from '../../kit';
import { figureOf } from '../../models/wardrobe/characters';
import guardianItem from '../../prefab/cardBook/CardFairyListItem';

const CARD = 256;
/**
 * Shared by the guardian's picture and the empty place. The picture is placed by its middle at
 * -144, 10, the empty place by its corner: -144 - 140 = -284 and 10 - 200 = -190. So they cover
 * the same area, and a change of size needs a new corner there.
 */
const FAIRY = { width: 280, height: 400 };
const SHEET = { width: 564, height: 660 };

/** The empty place of the guardian: her shape and the words below it are one button. */
const nobody = box({ name: 'spriteMaskBg', ...FAIRY, x: -284, y: -190 }, [
  pressable(
    box({ name: 'buttonAddFairy', ...FAIRY, x: FAIRY.width / 2, y: FAIRY.height / 2 }, [
      image(figureOf(1, true), { width: 250, height: 358, x: 15, y: 20 }),
      plate('card_pink', '选择守护仙子\n加强卡牌效果', 224, 92, { x: 28, y: 284, fontSize: 24, wordWrap: true }),
    ]),
  ),
]);

/**
 * Placed upward from the bottom edge by its full height, so its foot touches the edge. It takes
 * the touches itself, so that a tap between the guardians does not reach the buttons behind it.
 * The list ends at 66 + 478 = 544 and the buttons start at 552. They are hidden on their own, so
 * showing the sheet does not show them.
 */
const sheet = hidden(
  panel('dialog', { name: 'spriteFairyListBg', ...SHEET, x: -SHEET.width / 2, y: -SHEET.height, mouseEnabled: true }, [
    ribbon('选择这张卡牌的守护仙子', { y: -24, width: 440 }),
    list('scrollView', SHEET.height - 182, { x: 26, y: 66, cell: sizeOf(guardianItem), columns: 4 }),
    hidden(
      box({ name: 'boxSureButtons', width: SHEET.width, height: 84, y: SHEET.height - 108 }, [
        button('放弃', { name: 'buttonCancel', tone: 'lilac', x: 170, y: 42, width: 190 }),
        button('选好了', { name: 'buttonSure', x: 394, y: 42, width: 190 }),
      ]),
    ),
  ]),
);

/**
 * The sheet comes last because it must cover all the rest, even the back button. It hangs on the
 * bottom edge, while the card and the guardian keep to the middle.
 */
export default root([
  backdrop('res/ui/bg/card_guard.jpg'),
  ribbon('守护仙子', { tone: 'lilac', width: 280, top: 66 }),
  group({ centerX: 0, centerY: -24 }, [
    box({ name: 'imageFairy', ...FAIRY, ...middle, x: -144, y: 10 }),
    nobody,
    cardFace({ name: 'boxCard', width: CARD, ...middle, x: 140, y: 8 }),
    plate('pill', '', 340, 54, { x: -170, y: 234, textName: 'labelFairyPromotionRate' }),
    middleRow({ y: 318, gap: 28 }, [
      button('更换', { name: 'buttonChangeFairy', tone: 'lilac', width: 190 }),
      button('确定', { name: 'buttonOk', width: 190 }),
    ]),
  ]),
  backButton({ y: 48 }),
  group({ centerX: 0, bottom: 0 }, [sheet]),
]);
