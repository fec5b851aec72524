/** What opens when coins or diamonds run out. Code moves an offer that is alone to y 0. */
import {
  button,
  group,
  hidden,
  icon,
  image,
  label,
  mask,
  middle,
  panel,
  ribbon,
  root,
  roundButton,
  type ViewNode,
} from '../kit';

/**
 * `half` is written out, not calculated, so it has to change together with `width`. It puts the
 * group of offers in the middle of the dialog, and the cards count their x from there.
 */
const [width, half] = [460, 230];
/**
 * The card lies evenly around the origin of its offer: -194 is half of 388, and -88 is half of
 * 176. With the offers at y -98 and 98, the cards cover -186 to -10 and 10 to 186, which leaves 20
 * between them. A higher card needs offers that are further apart.
 */
const CARD = { width: 388, height: 176, x: -194, y: -88 };

/** What is in it, above the buttons. */
const offer = (name: 'super' | 'free', picture: string, y: number, buttons: readonly ViewNode[]) =>
  group({ name: `${name}Node`, y }, [
    panel(name === 'free' ? 'card_gold' : 'card', CARD, [
      image(icon(picture), { x: 76, y: 6, width: 92, height: 92 }),
      label('', 'name', 150, { name: `${name}Count`, x: 182, y: 28, height: 46, fontSize: 32, align: 'left' }),
    ]),
    ...buttons,
  ]);

/** `height`: of the dialog. */
export const giftPanel = (title: string, [large, small]: readonly [string, string], height: number) =>
  root([
    mask(),
    panel('dialog', { name: 'bg', width, height, ...middle, centerX: 0, centerY: 0 }, [
      ribbon(title, { centerX: 0, top: -26 }),
      group({ x: half, y: height / 2 + 14 }, [
        offer('super', large, -98, [
          button('20购买', {
            name: 'buttonSuper',
            textName: 'superPrice',
            tone: 'mint',
            width: 200,
            y: 46,
            cost: 'diamond',
          }),
        ]),
        offer('free', small, 98, [
          hidden(button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 138, x: -80, y: 46 })),
          button('免费领取', {
            ...{ name: 'buttonFree', textName: 'textButtonFreeText', tone: 'gold', width: 172, y: 46 },
            ...{ sign: 'video', signName: 'spriteButtonFreeAdFlag' },
          }),
        ]),
      ]),
      roundButton('close', { name: 'buttonClose', x: width - 14, y: 12 }),
    ]),
  ]);
