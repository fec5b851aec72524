/**
 * A customer's hand lies on the table; the parts of the step are below. Code slides the edges in: each stops at x 0 or
 * y 0 of a holder that is tied to the screen.
 */
import {
  asBar,
  atEdge,
  backButton,
  button,
  type Extra,
  group,
  image,
  list,
  make,
  middle,
  otherGamesPlace,
  plate,
  root,
  screen,
  sheet,
} from '../../kit';
import { brushLayers, dish, handPlace, pictureOf, table } from './tools';

const BAR = { width: 34, height: 210 };
const SHELF = 186;
const CELL = { width: 126, height: 136 };

/** A picture that code chooses, shown in its own size around the node's place. */
const loose = (name: string, extra: Extra = {}) => make('Image', { name, ...middle, ...extra });

const onDish = brushLayers('imageIcon');
const inHand = brushLayers('imageBrush');

/** It ends above the thumb, which reaches the edge of a phone. */
const progress = group({ left: 0, centerY: -354 }, [
  group({ name: 'nodeProgress', x: 25 }, [
    image(pictureOf('bar_back'), { x: -6, y: -6 }),
    asBar(image(pictureOf('bar'), { name: 'barMaskProgress', ...BAR }), 'vertical', 1),
    image(pictureOf('drop'), { name: 'imageProgress', ...middle, x: BAR.width / 2, y: BAR.height }),
    image(pictureOf('star'), { name: 'spriteStar', ...middle, x: BAR.width / 2, y: -34 }),
  ]),
]);

/** What lies on the dish. The player can touch it anywhere around its middle. */
const thing = make('Image', { name: 'imageIcon', width: 104, height: 104, ...middle }, [
  group({ x: 52, y: 52 }, [onDish.body, onDish.head, loose('imageIconColor', { x: -32, y: -35 }), onDish.light]),
]);
const shelf = atEdge('bottomCenterNode', { centerX: 0, bottom: 0 }, [
  sheet(SHELF),
  plate('pill', '', 230, 46, { x: -168, y: -SHELF - 26, textName: 'labelTips' }),
  list('scrollView', screen.width, { cell: CELL, vertical: false, isSpread: true, y: -152 }),
  dish([thing], { x: 216, y: -304 }),
  button('下一步', { name: 'buttonNext', x: 196, y: -200, width: 170 }),
  button('完 成', { name: 'buttonSubmit', x: 196, y: -200, width: 170 }),
]);

const carried = group({ name: 'imageBrush' }, [
  inHand.body,
  inHand.head,
  loose('imageBrushColor'),
  inHand.light,
  group({ name: 'nodeBrushCheckPoint' }),
]);

export default root([
  table,
  handPlace({ centerX: 18, centerY: -22, scale: 0.92 }),
  progress,
  atEdge('topNode', { right: 318, top: 14 }),
  backButton({ x: 43, y: 52, slider: 'topLeftNode' }),
  otherGamesPlace({ left: 0, centerY: 60 }),
  shelf,
  carried,
]);
