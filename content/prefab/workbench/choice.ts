/** The card of a material for making garments. */
import { adFlag, box, hidden, image, kit, label, sprite, TICK, tones, type ViewNode } from '../../kit';

const card = { x: 4, y: 4, width: 104, height: 108 };

export const choice = (more: readonly ViewNode[] = [], withWords = false): ViewNode =>
  box({ width: 112, height: 120 }, [
    image(kit('card'), card),
    sprite(88, 88, { name: 'loaderIcon', x: 12, y: 12 }),
    hidden(
      box({ name: 'imageSelect', width: 112, height: 120 }, [
        image(kit('card_ring'), card),
        image(TICK, { x: 80, y: 0, width: 32, height: 32 }),
      ]),
    ),
    hidden(
      box({ name: 'comAd', x: 4, y: 84, width: 104, height: 30 }, [
        image(kit('flag_gold'), { width: 104, height: 30 }),
        adFlag(26, { name: 'sprtteAdFlag', x: withWords ? 8 : 39, y: 1 }),
        ...(withWords
          ? [
              label('解锁', 'buttonSmall', 64, {
                name: 'labelAdv',
                x: 35,
                height: 28,
                fontSize: 19,
                strokeColor: tones.gold.line,
              }),
            ]
          : []),
      ]),
    ),
    ...more,
    hidden(image(kit('flag_free'), { name: 'free', x: 33, y: -1 })),
  ]);
export const garmentMarks = [
  hidden(image(kit('card_lock'), { name: 'locked', x: 78, y: 2, width: 32, height: 32 })),
  hidden(image(kit('flag_new'), { name: 'spriteFlagNew', x: 33, y: -1 })),
];
