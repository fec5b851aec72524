/**
 * Five presents grow on their stems, around the doll in the suit that they give. Code lets the stems grow from the
 * soil, where the presents end at y 0, and moves the doll and the garden in from the left.
 */
import {
  box,
  button,
  called,
  group,
  hidden,
  image,
  label,
  mask,
  middle,
  rewardTick,
  ribbon,
  root,
  roundButton,
  screen,
  TICK,
  type ViewNode,
} from '../../kit';

const SIGN = 'res/ui/sign';
const HEIGHT = 940;
/** The garden's top edge and its soil, from the middle of the screen. */
const GARDEN = { top: -404, soil: 222 };

/** The places of the five blossoms, from the middle of the soil. */
const PLACES = [
  [-212, -404],
  [-136, -216],
  [0, -104],
  [136, -216],
  [212, -404],
] as const;
/** Code plays the light of a blossom in the middle of this box. */
const CORE = { width: 80, height: 72 };
const BLOSSOM = 136;
const inBlossom = { x: (CORE.width - BLOSSOM) / 2, y: (CORE.height - BLOSSOM) / 2 };

const stem = ([x, y]: (typeof PLACES)[number], index: number): ViewNode =>
  image(`${SIGN}/stem.png`, { name: `line${index}`, x, anchorX: 0.5, anchorY: 1, height: -y });

const present = ([x, y]: (typeof PLACES)[number], index: number): ViewNode =>
  box({ name: `item${index}`, ...CORE, ...middle, x, y }, [
    called('off', image(`${SIGN}/closed.png`, inBlossom)),
    hidden(called('on', image(`${SIGN}/open${index}.png`, inBlossom))),
    called('icon', image('', { x: 6, y: 2, width: 68, height: 68 })),
    called('count', label('', 'caption', 150, { x: -35, y: 72, height: 30, fontSize: 22 })),
    hidden(called('time', label('', 'onNight', 130, { x: -25, y: 16, height: 40, fontSize: 32 }))),
    hidden(called('getted', image(TICK, { x: 44, y: 30, width: 52, height: 52 }))),
  ]);

export default root([
  mask(),
  box({ name: 'bg', width: screen.width, height: HEIGHT, ...middle, centerX: 0, centerY: 0 }, [
    group({ x: screen.width / 2, y: HEIGHT / 2 }, [
      box({ name: 'bgPnl', width: screen.maxWidth, height: 700, x: -screen.maxWidth / 2, y: GARDEN.top }, [
        image(`${SIGN}/garden.jpg`),
        image(`${SIGN}/lace.png`, { y: -26 }),
        image(`${SIGN}/lace.png`, { y: 726, scaleY: -1 }),
        ...PLACES.map(([x]) =>
          image(`${SIGN}/leaves.png`, { x: screen.maxWidth / 2 + x - 50, y: GARDEN.soil - GARDEN.top - 40 }),
        ),
      ]),
      image('res/icon/suitPosed/63.png', { name: 'roleSprite', width: 280, height: 400, x: -140, y: -352 }),
      group({ y: GARDEN.soil }, [...PLACES.map(stem), ...PLACES.map(present)]),
      ribbon('每日签到', { y: GARDEN.top - 46, width: 320 }),
      label('', 'onNight', 240, { name: 'countDown', x: -120, y: 300, height: 36 }),
      group({ name: 'spriteGetParent', y: 376 }, [
        hidden(
          button('稍等一会', {
            name: 'buttonGrayGet',
            textName: 'btnGrayGetText',
            tone: 'lilac',
            size: 'large',
            width: 220,
          }),
        ),
        button('领 取', { name: 'buttonGet', textName: 'btnGetText', size: 'large', width: 220 }),
        hidden(button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 116 })),
        button('免费领取', {
          name: 'buttonAdv',
          textName: 'advText',
          size: 'large',
          sign: 'video',
          signName: 'spriteAdFlag',
          width: 244,
        }),
      ]),
      rewardTick(0, 418),
      roundButton('close', { name: 'buttonClose', x: 246, y: GARDEN.top - 6 }),
    ]),
  ]),
]);
