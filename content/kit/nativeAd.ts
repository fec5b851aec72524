/** The card of a native ad inside a panel. `WidgetNativeAdv` finds its parts by these names, and shows it. */
import { kit, middle, roundButton } from './buttons';
import { box, called, type Extra, image, label, pictureBox, type ViewNode } from './node';
import { panel } from './pieces';
import { tones } from './theme/color';

const HEIGHT = 150;
const PICTURE = 122;
const TEXT_X = 150;
const BUTTON = { width: 146, height: 52 };

/** The card is 150 high, and hidden until the ad has loaded. */
export function nativeAd(name: string, { width = 420, ...extra }: Extra): ViewNode {
  const textWidth = width - TEXT_X - 48;
  const buttonX = width - BUTTON.width - 14;
  return panel('card_gold', { name, width, height: HEIGHT, visible: false, ...extra }, [
    called('icon', pictureBox(PICTURE, PICTURE, { x: 14 + PICTURE / 2, y: 72, ...middle })),
    called('title', label('', 'name', textWidth, { x: TEXT_X, y: 14, align: 'left', fontSize: 24 })),
    called('desc', label('', 'note', textWidth + 34, { x: TEXT_X, y: 50, align: 'left' })),
    label('广告', 'note', 44, { x: TEXT_X, y: 82, align: 'left' }),
    called('labelAdSource', label('', 'note', buttonX - TEXT_X - 4, { x: TEXT_X, y: 106, align: 'left' })),
    called(
      'btnClick',
      box({ x: buttonX, y: 82, ...BUTTON }, [
        image(kit('btn_gold_small'), BUTTON),
        called(
          'btnText',
          label('', 'buttonSmall', BUTTON.width - 24, { x: 12, height: 44, strokeColor: tones.gold.line }),
        ),
      ]),
    ),
    called('btnClose', roundButton('close', { x: width - 12, y: 8 })),
  ]);
}
