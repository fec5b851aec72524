import {
  box,
  button,
  celebration,
  group,
  hidden,
  icon,
  image,
  kit,
  middle,
  panel,
  rays,
  ribbon,
  root,
} from '../../kit';

const SIZE = { width: 480, height: 640 };

export default root([
  celebration(10),
  panel('dialog', { name: 'bg', ...SIZE, ...middle, centerX: 0, centerY: -10 }, [
    panel('card_pink', { x: 20, y: 22, width: SIZE.width - 40, height: SIZE.height - 124 }),
    rays({ x: SIZE.width / 2, y: 290, width: 400, height: 400 }),
    image(kit('doily'), { x: SIZE.width / 2, y: 312, width: 390, height: 390, ...middle }),
    ...[
      { x: 70, y: 470 },
      { x: 410, y: 466 },
      { x: 64, y: 92 },
      { x: 416, y: 96 },
    ].map((place) => image(icon('heart'), { ...place, width: 52, height: 52, ...middle })),
    box({ width: SIZE.width - 36, height: SIZE.height - 130, x: 18, y: 22 }, [
      group({ name: 'nodeAvatar', x: 230, y: 292 }),
    ]),
    ribbon('美甲完成', { top: -26 }),
    button('好 看', { name: 'buttonSure', x: SIZE.width / 2, y: SIZE.height - 56, width: 210 }),
  ]),
  hidden(group({ name: 'topLeftNode' })),
]);
