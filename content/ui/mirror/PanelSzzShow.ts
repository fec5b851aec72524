/** The stage of the like contest, with three acts to choose from. Code places the card that is chosen. */
import {
  atEdge,
  backdrop,
  box,
  button,
  hidden,
  image,
  middle,
  ofCard,
  panel,
  plate,
  root,
  roundButton,
  type ViewNode,
} from '../../kit';

const CARD = { width: 168, height: 236 };

const card = (number: number): ViewNode =>
  box({ ...CARD, x: (number - 2) * 184, y: -196, ...middle }, [
    panel('card_on', { width: CARD.width + 12, height: CARD.height + 12, x: -6, y: -6 }),
    image(`res/ui/pnl_szz/act${number}.png`),
    ofCard(
      CARD,
      button('选她', { name: `buttonAnim${number}`, size: 'small', width: 130, x: CARD.width / 2, y: CARD.height - 4 }),
    ),
  ]);

export default root([
  backdrop('res/ui/bg/szz_stage.jpg'),
  atEdge('topLeftNode', { left: 0, top: 0 }, [hidden(roundButton('back', { name: 'buttonClose', x: 48, y: 52 }))]),
  atEdge('bottomNode', { centerX: 0, bottom: 0 }, [
    plate('pill', '选择一个动作，作为你的参赛展示吧', 460, 48, { name: 'tipText', x: -230, y: -388, fontSize: 24 }),
    card(1),
    card(2),
    card(3),
  ]),
]);
