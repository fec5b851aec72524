/**
 * What the loading screens share: the turning wreath with the lipstick riding on it, and the health advice that the law
 * requires.
 */
import { middle } from './buttons';
import {
  asHighAsText,
  backdrop,
  box,
  type Children,
  called,
  type Extra,
  group,
  holding,
  image,
  label,
  turning,
  type ViewNode,
} from './node';
import { panel } from './pieces';
import { palette } from './theme/color';
import { screen } from './theme/metrics';

const RADIUS = 80;

/**
 * The wreath turns by itself. Code keeps the lipstick on a point of the wreath, in the coordinates of their common
 * parent. `prefix` begins the names of the nodes: panels bind them by "cc_", and the start scene has plain names.
 */
export const wreath = (x: number, y: number, prefix = 'cc_'): ViewNode[] => {
  const target = called(`${prefix}followTarget`, group({ x: 100, y: 100 - RADIUS }));
  const hearts = holding(image('res/ui/pnl_loading/img.png', { x, y, ...middle }), [target]);
  return [
    called('circle', turning(hearts, 2.4)),
    called(`${prefix}kouHong`, image('res/ui/pnl_loading/img2.png', { x, y: y - RADIUS, ...middle })),
  ];
};

/**
 * A background with the fairy above the wreath. The start scene and the first loading screen share it, so that they
 * look the same.
 */
export const waiting = (inside: readonly ViewNode[] = [], prefix = 'cc_'): ViewNode => {
  const x = screen.maxWidth / 2;
  const y = screen.maxHeight / 2;
  return holding(called(`${prefix}bg`, backdrop('res/ui/pnl_loading/loadin_bg1.jpg')), [
    image('res/ui/pnl_loading/role0.png', { x, y: y - 56, width: 302, height: 420, ...middle }),
    ...wreath(x, y + 264, prefix),
    ...inside,
  ]);
};

const adviceLine = (words: string, y: number, more: Extra = {}) =>
  label(words, 'note', 520, { x: 10, y, fontSize: 15, color: palette.ink, ...more });
/**
 * The health advice and the publisher's notice at the foot of the screen. Code lets them grow upwards with a long
 * notice, and what stands on them moves along.
 */
export const healthAdvice = (above: Children): ViewNode =>
  box({ name: 'advice', width: screen.width, height: 100, left: 0, right: 0, bottom: 12 }, [
    panel('veil', { width: 540, height: 100, centerX: 0, top: 0, bottom: 0 }, [
      adviceLine('《健康游戏忠告》', 5, { fontSize: 17 }),
      adviceLine('抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。', 28),
      adviceLine('适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。', 49),
      asHighAsText(adviceLine('', 72, { name: 'licenceInfo', wordWrap: true })),
    ]),
    box({ width: screen.width, height: 0, left: 0, right: 0, top: 0 }, above),
  ]);

/** The game's logo, and empty places for its other versions, which code keeps hidden. */
export const logos: ViewNode = box({ width: screen.width, height: 300, name: 'topNode', centerX: 0, top: 0 }, [
  image('res/ui/pnl_loading/logo.png', { name: 'logo', centerX: 0, y: 26 }),
  ...[2, 3, 4, 5, 6].map((n) => group({ name: `logo${n}`, x: 288, y: 140, visible: false })),
]);
