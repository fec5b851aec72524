/**
 * The part shop: the doll in front of the boutique, a card about the chosen part beside her, and the shelves below.
 * Code slides the groups in from outside.
 */
import {
  asWideAsText,
  atEdge,
  backButton,
  backdrop,
  box,
  button,
  group,
  hidden,
  icon,
  image,
  kit,
  label,
  list,
  middleRow,
  otherGamesPlace,
  panel,
  pressable,
  root,
  screen,
  sheet,
  sizeOf,
  sprite,
  stars,
  tones,
} from '../../kit';
import partItem from '../../prefab/shops/ShopPartItem';

const CELL = sizeOf(partItem);
const CARD = { width: 208, height: 350 };
const MIDDLE = CARD.width / 2;
const BUTTON = { width: 184, x: MIDDLE, y: 302 };

/** The price is above the text, so that both are large. */
const buy = pressable(
  box({ name: 'buttonBuy', width: BUTTON.width, height: 116, x: BUTTON.x, y: BUTTON.y - 23 }, [
    panel('pill', { x: 14, width: BUTTON.width - 28, height: 44 }),
    middleRow({ name: 'costLayout', gap: 4, x: BUTTON.width / 2, y: 2 }, [
      sprite(38, 38, { name: 'costIcon' }),
      asWideAsText(label('0000', 'name', 90, { name: 'costCount', height: 38, fontSize: 28 }), 100),
    ]),
    image(kit('btn_mint_normal'), { y: 46, width: BUTTON.width }),
    label('立即购买', 'button', 150, { x: 17, y: 58, height: 44, strokeColor: tones.mint.line }),
  ]),
);

const info = panel('card', { name: 'nodeInfo', ...CARD }, [
  label('', 'name', CARD.width - 20, { name: 'labelPartName', x: 10, y: 12, height: 38, fontSize: 24 }),
  stars('layoutStar', 24, { x: MIDDLE, y: 54 }),
  sprite(32, 32, { name: 'tag1', x: 10, y: 50 }),
  sprite(32, 32, { name: 'tag2', x: CARD.width - 42, y: 50 }),
  label('', 'body', CARD.width - 28, { name: 'labelDesc', x: 14, y: 90, height: 126, fontSize: 19, wordWrap: true }),
  buy,
  hidden(button('免费获得', { name: 'buttonAdvBuy', sign: 'video', signName: 'spriteAdFlag', ...BUTTON })),
  hidden(button('立即获得', { name: 'buttonAdvHeadline', tone: 'gold', ...BUTTON })),
]);

/** As wide as the widest screen; everything that can be touched is in its middle. */
const width = screen.maxWidth;
const height = 360;
const shelves = box({ name: 'bottomNode', width, height }, [
  sheet(height - 28),
  image(kit('strip'), { name: 'menuBg', y: 66, width }),
  list('scrollMenu', screen.width, { cell: { width: 76, height: 76 }, vertical: false, isSpread: true, y: 68 }),
  box({ name: 'scrollBg', width: screen.width, height: 200, x: 96, y: 154 }, [
    list('scrollPart', 536, {
      cell: { width: CELL.width, height: CELL.height + 8 },
      vertical: false,
      isSpread: true,
    }),
    label('', 'body', 460, { name: 'labelEmptyInfo', centerX: 0, y: 50, height: 90, wordWrap: true }),
  ]),
]);

export default root([
  backdrop('res/ui/bg/shop_bg.jpg'),
  box({ name: 'nodeRole', width: screen.width, height: 700, left: 0, right: 0, top: 0, bottom: 330 }),
  group({ left: 0, centerY: -120 }, [
    otherGamesPlace({ x: 4, y: -200 }),
    hidden(pressable(image(icon('gift'), { name: 'buttonColorEgg', x: 60, y: 100, width: 72, height: 72 }))),
    hidden(pressable(image(icon('gift'), { name: 'buttonColorEggYiKeFu', x: 60, y: 200, width: 72, height: 72 }))),
  ]),
  group({ right: CARD.width + 12, centerY: -360 }, [info]),
  box({ width, height, centerX: 0, bottom: 0 }, [shelves]),
  backButton({ name: 'buttonBack', y: 52, slider: 'topLeftNode' }),
  atEdge('topNode', { right: 318, top: 14 }),
]);
