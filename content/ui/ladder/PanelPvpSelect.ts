/** The opponent in front of her mirror: who she is, what she says, and the button that starts the match. */
import { atEdge, backButton, backdrop, box, button, group, label, middle, panel, root, sprite } from '../../kit';
import { theme } from './pieces';

/**
 * The box and the sprite in it both use this size, so the portrait fills nodeHead.
 */
const HEAD = 112;

/**
 * The head comes after the name card and so lies over its left end. It spans -172 to -60, while
 * the card's texts start at -53 - 80 + 96 = -37. The bubble is held at its lower edge, a tenth
 * from its left side, so scaling it starts there. At the bottom, buttonChange spans -232 to -8 and
 * buttonStart 0 to 240. buttonGiveUp spans -84 to 84 and would cover parts of both, so it can't be
 * shown together with them.
 */
export default root([
  backdrop('res/ui/bg/rival.jpg', { name: 'ImageBg' }),
  atEdge('nodeTop', { centerX: 0, top: 14 }, [theme]),
  backButton({ name: 'buttonBack', y: 52, slider: 'nodeLeftTop' }),
  group({ centerX: 0, centerY: 0 }, [
    panel('bubble', { name: 'nodeBubble', width: 300, height: 100, anchorX: 0.1, anchorY: 1, y: -292 }, [
      label('', 'name', 272, { name: 'labelDeclare', x: 14, y: 14, height: 48, fontSize: 24 }),
    ]),
    group({ y: 282 }, [
      group({ name: 'nodeName', x: -53 }, [
        panel('card_sky', { width: 330, height: 92, x: -80, y: -46 }, [
          label('本场对手', 'note', 210, { x: 96, y: 8, fontSize: 20 }),
          label('', 'name', 210, { name: 'labelName', x: 96, y: 36, height: 44, fontSize: 28 }),
        ]),
      ]),
      box({ name: 'nodeHead', width: HEAD, height: HEAD, ...middle, x: -116 }, [
        sprite(HEAD, HEAD, { name: 'spriteHead' }),
      ]),
    ]),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    label('', 'onNight', 300, { name: 'labelTime', x: -270, y: -98, height: 40, fontSize: 22 }),
    group({ name: 'nodeButtons', y: -76 }, [
      button('更换对手', { name: 'buttonChange', tone: 'lilac', size: 'large', width: 224, x: -120 }),
      button('放 弃', { name: 'buttonGiveUp', tone: 'lilac', size: 'large', width: 168 }),
      button('免费挑战', {
        name: 'buttonStart',
        textName: 'labelStart',
        tone: 'pink',
        sign: 'video',
        signName: 'spriteAdFlag',
        size: 'large',
        width: 240,
        x: 120,
      }),
    ]),
  ]),
]);
