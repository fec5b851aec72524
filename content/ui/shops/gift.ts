/** The dialog of both gifts: a pack for diamonds above a pack for an ad. With one offer, code makes it shorter. */
import {
  button,
  group,
  icon,
  image,
  kit,
  label,
  middle,
  palette,
  panel,
  paper,
  rays,
  ribbon,
  roundButton,
  type ViewNode,
} from '../../kit';

const WIDTH = 480;
const CARD = { width: 416, height: 264 };
/** The offers are this far above and below their middle. */
const OFFER_Y = 140;
const BUTTON_Y = 84;

interface Gift {
  title: string;
  /** The name of the gift on its cards. */
  thing: string;
  freePack: string;
  paidPack: string;
}

/** The heap on a card, with its name and its amount beside it. */
const pack = (picture: string, words: string, countName: string): ViewNode[] => [
  rays({ x: -96, y: -40, width: 220, height: 220 }),
  image(kit('shine'), { x: -96, y: -40, width: 200, height: 180, ...middle }),
  image(icon(picture), { x: -96, y: -42, width: 176, height: 176, ...middle }),
  label(words, 'name', 180, { x: 96, y: -80, ...middle }),
  panel('pill', { width: 180, height: 64, x: 96, y: -24, ...middle }, [
    label('', 'count', 160, { name: countName, x: 10, y: 6, fontSize: 36, color: palette.berry }),
  ]),
];

export function giftView({ title, thing, freePack, paidPack }: Gift): ViewNode {
  const paid = group({ name: 'superNode', y: -OFFER_Y }, [
    panel('card_sky', { ...CARD, ...middle }),
    ...pack(paidPack, `一大堆${thing}`, 'superCount'),
    button('20购买', { name: 'buttonSuper', textName: 'superPrice', cost: 'diamond', width: 230, y: BUTTON_Y }),
  ]);
  const free = group({ name: 'freeNode', y: OFFER_Y }, [
    panel('card_pink', { ...CARD, ...middle }),
    ...pack(freePack, `送你${thing}`, 'freeCount'),
    button('放 弃', { name: 'buttonCancel', tone: 'lilac', size: 'small', width: 104, y: BUTTON_Y }),
    button('免费领取', {
      name: 'buttonFree',
      textName: 'textButtonFreeText',
      sign: 'video',
      signName: 'spriteButtonFreeAdFlag',
      width: 196,
      y: BUTTON_Y,
    }),
  ]);
  return paper({ width: WIDTH, height: 704 }, [
    group({ centerX: 0, centerY: 22 }, [paid, free]),
    image(kit('awning'), { x: -14, y: 4, width: WIDTH + 28 }),
    ribbon(title, { tone: 'lilac', top: -40 }),
    roundButton('close', { name: 'buttonClose', x: WIDTH - 14, y: 4 }),
  ]);
}
