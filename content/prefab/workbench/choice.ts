/** The card of a material for making garments. */
import { adStrip, box, hidden, image, kit, panel, sprite, TICK, type ViewNode } from '../../kit';

const card = { x: 4, y: 4, width: 104, height: 108 };

/** Without `adWords`, the strip of the ad shows only its flag. `more` are further marks. */
export const choice = (adWords = '', more: readonly ViewNode[] = []): ViewNode =>
  box({ width: 112, height: 120 }, [
    panel('card', card),
    sprite(88, 88, { name: 'loaderIcon', x: 12, y: 12 }),
    hidden(
      box({ name: 'imageSelect', width: 112, height: 120 }, [
        image(kit('card_ring'), card),
        image(TICK, { x: 80, width: 32, height: 32 }),
      ]),
    ),
    adStrip(adWords, 104, { name: 'comAd', flagName: 'sprtteAdFlag', textName: 'labelAdv', x: 4, y: 84 }),
    ...more,
    hidden(image(kit('flag_free'), { name: 'free', x: 33, y: -1 })),
  ]);
