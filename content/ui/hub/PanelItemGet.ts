/** Code puts the two buttons at x -100 and 100 when both are visible, so they are placed around the middle. */
import {
  box,
  button,
  celebration,
  group,
  halo,
  hidden,
  holding,
  icon,
  image,
  kit,
  label,
  middle,
  panel,
  pressable,
  prizeCard,
  rewardTick,
  ribbon,
  root,
  roundButton,
  shareBlock,
  stars,
} from '../../kit';

const width = 520;
const height = 640;
const half = width / 2;

const choice = group({ x: half, y: 556 }, [
  box({ name: 'spriteOkParent', width: 190, height: 84, ...middle }, [
    button('收 下', { name: 'buttonOk', textName: 'labelOk', size: 'large', width: 190, x: 95, y: 42 }),
  ]),
  hidden(
    holding(
      button('再 领', {
        name: 'buttonAdv',
        textName: 'textButtonAdvText',
        size: 'large',
        width: 190,
        sign: 'video',
        signName: 'spriteButtonAdvAdFlag',
      }),
      [
        panel('pill', { width: 130, height: 40, x: 30, y: -28 }, [
          image(icon('coin'), { x: 6, y: 3, width: 34, height: 34 }),
          label('', 'count', 84, { name: 'moreCount', x: 40, y: 4, height: 32 }),
        ]),
      ],
    ),
  ),
]);

export default root([
  celebration(162),
  box({ name: 'bg', width, height: 400, ...middle, centerX: 0, centerY: -158 }, [
    halo({ x: half, y: 196 }),
    image(kit('doily'), { x: half, y: 196, ...middle }),
    ribbon('恭喜获得', { width: 380, top: -36 }),
    image(icon('gift'), { name: 'itemIcon', x: half, y: 196, width: 168, height: 168, ...middle }),
    hidden(image('res/ui/tag/1.png', { name: 'tag1', x: 64, y: 84, width: 48, height: 48 })),
    hidden(image('res/ui/tag/2.png', { name: 'tag2', x: 46, y: 138, width: 48, height: 48 })),
    prizeCard(380, 104, { x: half - 190, y: 352 }, [
      label('', 'name', 356, { name: 'itemName', fontSize: 32, x: 12, y: 8, height: 44 }),
      hidden(stars('stars', 36, { gap: 2, x: 190, y: 52 })),
      label('', 'count', 356, { name: 'itemCount', fontSize: 28, x: 12, y: 52, height: 38 }),
    ]),
    label('', 'onNight', 480, { name: 'labelDesc', x: 20, y: 456, fontSize: 20, height: 30, wordWrap: true }),
    choice,
    hidden(
      pressable(
        box({ name: 'buttonAdvThank', width: 200, height: 64, x: half, y: 644 }, [
          label('不用了', 'onNight', 200, { height: 64 }),
        ]),
      ),
    ),
    rewardTick(half, 602),
    hidden(box({ name: 'buttonFullScreenShare', width, height })),
    shareBlock({ x: half, y: 546 }, 'onNight'),
    hidden(roundButton('close', { name: 'buttonClose', x: 474, y: 60 })),
    group({ name: 'spriteBanner', x: half, y: 690 }),
  ]),
]);
