/** A house. Its scene fills the screen; the buttons are at the edges. */
import {
  backButton,
  beyond,
  box,
  button,
  feature,
  group,
  hidden,
  image,
  list,
  root,
  screen,
  sizeOf,
  sprite,
} from '../../kit';
import friendItem from '../../prefab/houses/HouseRoleItem';

const FRIEND = sizeOf(friendItem);
const STRIP = 176;
const LACE = 40;
const TITLE = { width: 228, height: 64 };
/** The height of the roof: all buttons at the top edge are in front of it. */
const ROOF = 100;

const debugButton = (words: string, name: string, y: number) =>
  button(words, { name, tone: 'lilac', size: 'small', width: 150, x: -82, y });

export default root([
  group({ name: 'anchorCenter', centerX: 0, centerY: 0 }),
  // The house takes it along when it scrolls.
  box({ name: 'nodeRoof', width: screen.maxWidth, height: ROOF }, [
    image('res/ui/pnl_role_house/strip.png', { left: 0, right: 0, top: -beyond, bottom: 0 }),
    group({ bottom: 0 }, [image('res/ui/pnl_role_house/lace.png', { y: LACE, scaleY: -1 })]),
    // Anywhere else it would cover things on the upper floors.
    group({ centerX: 0, bottom: 0 }, [
      sprite(TITLE.width, TITLE.height, { name: 'spriteTitle', x: -TITLE.width / 2, y: -TITLE.height - 26 }),
    ]),
  ]),
  backButton({ y: 58 }),
  group({ right: 0, top: 0 }, [
    // At the bottom edge they would cover the things on the ground floor.
    feature('invite', '邀请朋友', { name: 'buttonInvite', size: 76, x: -52, y: 54 }),
    hidden(
      group({ name: 'nodeSpecialEvent' }, [
        feature('gift', '特殊事件', { name: 'buttonSpecialEvent', size: 76, x: -140, y: 54, dot: true }),
      ]),
    ),
    hidden(sprite(84, 84, { name: 'gameIcon', x: -98, y: 110 })),
    hidden(
      group({ name: 'nodeDebug', y: 240 }, [
        debugButton('辅助框', 'buttonDebugRect', 0),
        debugButton('存档', 'buttonDebugSave', 60),
        debugButton('删除存档', 'buttonDebugDelete', 120),
        debugButton('显示影藏部件', 'buttonDebugHidden', 180),
      ]),
    ),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    hidden(
      box(
        {
          name: 'nodeRoleScroll',
          width: screen.maxWidth,
          height: STRIP + beyond,
          x: -screen.maxWidth / 2,
          y: -STRIP,
          mouseEnabled: true,
        },
        [
          image('res/ui/pnl_role_house/lace.png'),
          image('res/ui/pnl_role_house/strip.png', { left: 0, right: 0, top: LACE - 1, bottom: 0 }),
          list('scrollView', screen.width, {
            cell: FRIEND,
            vertical: false,
            isSpread: true,
            y: 24,
          }),
        ],
      ),
    ),
  ]),
  group({ right: 0, bottom: 0 }, [
    button('好 了', { name: 'buttonOk', size: 'small', width: 120, x: -74, y: -STRIP - 22 }),
  ]),
]);
