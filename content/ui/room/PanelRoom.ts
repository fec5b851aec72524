import {
  atEdge,
  backButton,
  box,
  button,
  feature,
  gridAdPlace,
  hidden,
  holding,
  image,
  kit,
  list,
  middle,
  otherGamesPlace,
  root,
  screen,
  sheet,
  sprite,
  wholeScreen,
  withScript,
} from '../../kit';
import { touchArea } from '../suits/stage';

const score = box({ name: 'scoreNode', width: 270, height: 112, y: 66, ...middle }, [
  image('res/ui/pnl_room/bar_score1.png', { name: 'barScore', x: 10, y: 34 }),
  image('res/ui/pnl_room/art_score1.png', { name: 'imageScore', x: 60, y: -8 }),
  hidden(sprite(44, 44, { name: 'tag1', x: -26, y: 44 })),
  hidden(sprite(44, 44, { name: 'tag2', x: 252, y: 44 })),
]);

/** The wardrobe is as wide as the widest screen; everything that can be touched is in its middle. */
const width = screen.maxWidth;
const height = 390;
const wardrobe = box({ width, height, centerX: 0, bottom: 0 }, [
  box({ name: 'bottomNode', width, height }, [
    sheet(height - 38),
    box({ name: 'scrollBg', width: screen.width, height: 240, x: 96, y: 150 }),
    button('重置', { name: 'btnReset', tone: 'lilac', sign: 'again', width: 148, x: 186, y: 11 }),
    button('完成', { name: 'btnOk', width: 190, x: 561, y: 11 }),
    image(kit('strip'), { y: 66, width }),
    list('scrollMenu', screen.width, { cell: { width: 76, height: 76 }, vertical: false, isSpread: true, y: 68 }),
    list('scrollPart', 236, { cell: { width: 110, height: 114 }, columns: 5, x: 109, y: 152 }),
  ]),
]);

const brush = box({ name: 'brushAnimNode', width: 140, height: 220, x: 260 }, [
  hidden(
    withScript(
      holding(sprite(96, 96, { name: 'brushIcon', x: -66, y: 60 }), [sprite(60, 60, { name: 'brushHead' })]),
      'UIDrag',
    ),
  ),
]);

export default root([
  touchArea(324),
  atEdge('topNode', { centerX: 0, top: 0 }, [score]),
  backButton({ name: 'btnBack', y: 52, slider: 'topLeftNode' }),
  atEdge('topRightNode', { right: 0, top: 0 }, [
    feature('shop', '商店', { name: 'buttonShop', x: -50, y: 56 }),
    hidden(feature('cat', '升级', { name: 'buttonShopLvup', x: -50, y: 150 })),
    hidden(feature('more', '更多', { name: 'buttonMoreGameBox', x: -50, y: 150 })),
  ]),
  atEdge('leftNode', { left: 0, centerY: -120 }, [
    hidden(feature('clock', '怀表', { name: 'buttonColorEggClock', x: 50, y: 166 })),
    gridAdPlace(),
    otherGamesPlace({ x: 4, y: -282 }),
  ]),
  atEdge('rightNode', { right: 0, centerY: -120 }, [
    hidden(feature('suit', '抽套装', { name: 'buttonSuitLottery', x: -50 })),
    brush,
  ]),
  wardrobe,
  hidden(box({ name: 'lockToucNode', ...wholeScreen, mouseEnabled: true })),
]);
