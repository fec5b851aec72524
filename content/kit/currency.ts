/** Currencies, prices and the level badge, which are the same on every screen. */
import { adFlag, type ButtonOptions, button, icon, kit, pressable } from './buttons';
import { asBar, box, hidden, holding, image, label, type ViewNode } from './node';
import { panel } from './pieces';
import { tones } from './theme/color';

/** One currency: its amount, and the button to get more. */
const half = (currency: 'coin' | 'diamond', x: number, name: string, flagName: string): ViewNode =>
  pressable(
    box({ name, x, y: 32, width: 150, height: 64 }, [
      panel('pill', { x: 8, y: 9, width: 138, height: 46 }),
      image(icon(currency), { name: `${currency}Icon`, x: -6, y: 3, width: 56, height: 56 }),
      label('0', 'count', 66, { name: `${currency}Count`, x: 46, y: 17, height: 30 }),
      image(kit('add'), { name: `${currency}Add`, x: 112, y: 15 }),
      hidden(adFlag(32, { name: flagName, x: 122, y: 36 })),
    ]),
    1.06,
  );

/** The bar of coins and diamonds. Code moves it between y 0 and -150. */
export const currencyBar: ViewNode = box({ width: 312, height: 64 }, [
  half('coin', 75, 'buttonCoin', 'spriteAdFlag'),
  half('diamond', 236, 'buttonDiamon', 'spriteAdFlag2'),
]);

/**
 * Where code puts the bar. It is the same place on all screens, so that the bar of a dialog covers the one behind the
 * dialog.
 */
export const currencyPlace = (name = 'topNode'): ViewNode => box({ name, width: 312, height: 64, right: 6, top: 14 });

interface PricedOptions extends ButtonOptions {
  width: number;
  /** The node name of the price, if code changes it. */
  countName?: string;
}
const TAG = { width: 104, height: 40 };
/** A button that costs diamonds. The price hangs on its top edge. */
export const priced = (words: string, diamonds: number | string, { countName, ...options }: PricedOptions): ViewNode =>
  holding(button(words, { tone: 'mint', ...options }), [
    panel('pill', { centerX: 0, y: -30, ...TAG }, [
      image(icon('diamond'), { x: 6, y: 4, width: 32, height: 32 }),
      label(`${diamonds}`, 'count', 60, { name: countName, x: 38, y: 4 }),
    ]),
  ]);

/** The energy that a game needs, and the button to get more if it has one. */
export const energyCounter = (picture: string, hasButton = true): ViewNode =>
  box({ width: 172, height: 64 }, [
    panel('pill', { x: 10, y: 9, width: 134, height: 46 }),
    image(picture, { x: -6, y: 2, width: 60, height: 60 }),
    label('', 'count', 84, { name: 'labelEnergy', x: 50, y: 16, height: 32 }),
    hasButton &&
      pressable(
        box({ name: 'buttonStrengthAdd', width: 64, height: 64, x: 146, y: 32 }, [
          image(kit('add'), { x: 12, y: 12, width: 40, height: 40 }),
        ]),
      ),
  ]);

/** A heart with the player's level, and a bar that shows the progress to the next level. */
export const levelBadge: ViewNode = box({ width: 150, height: 64 }, [
  image(kit('bar_back'), { x: 34, y: 19, width: 112, height: 28 }),
  asBar(image(kit('bar_pink'), { name: 'barLevel', x: 38, y: 22, width: 104, height: 22 })),
  image(icon('heart'), { x: -4, width: 66, height: 66 }),
  label('1', 'caption', 44, {
    name: 'labelLevel',
    x: 7,
    y: 13,
    height: 34,
    fontSize: 25,
    strokeColor: tones.rose.line,
  }),
]);
