/** What both versions of the part lottery's offer share: the doll in the suit, some of its parts, and the buttons. */
import type { Point } from '../../../src/tables/types';
import {
  box,
  button,
  group,
  hidden,
  mask,
  middle,
  panel,
  rays,
  rewardTick,
  ribbon,
  root,
  roundButton,
  sprite,
  type ViewNode,
} from '../../kit';

const width = 540;
const half = width / 2;

interface Offer {
  /** Where x 0 of the buttons is. Code moves the ad button in these coordinates. */
  origin: number;
  refuseX: number;
  adX: number;
  adText: string;
  banner: Point;
  /** The column of parts beside the doll. */
  parts: ViewNode;
}

export const lotteryOffer = ({ origin, refuseX, adX, adText, banner: [bannerX, bannerY], parts }: Offer): ViewNode =>
  root([
    mask(),
    box({ name: 'bg', width, height: 790, ...middle, centerX: 0, centerY: 0 }, [
      rays({ x: 184, y: 220, width: 700, height: 700 }),
      sprite(320, 460, { name: 'spriteRole', x: 14 }),
      parts,
      panel('dialog', { y: 462, width, height: 236 }),
      ribbon('宁蘅套装', { textName: 'labelSuitName', width: 330, top: 432 }),
      group({ name: 'labelDesc', x: half, y: 524 }),
      group({ x: origin, y: 622 }, [
        button('狠心拒绝', { name: 'buttonClose2', tone: 'lilac', width: 184, x: refuseX }),
        hidden(button('确 定', { name: 'buttonSure', width: 184, x: refuseX })),
        group({ name: 'spriteBannerBtn', x: bannerX, y: bannerY }),
        button(adText, {
          name: 'buttonAd',
          size: 'large',
          width: 214,
          sign: 'video',
          signName: 'spriteAdFlag',
          textName: 'labelProgress',
          x: adX,
        }),
      ]),
      rewardTick(half, 702),
      roundButton('close', { name: 'buttonClose', x: width - 22, y: 14 }),
    ]),
  ]);
