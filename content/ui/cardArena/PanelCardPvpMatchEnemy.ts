/** The search for an opponent: the player on the left, and on the right the faces of possible opponents. */
import { box, image, label, paper, ribbon, sprite } from '../../kit';

const WIDTH = 500;
const LENS = 156;
const FACE = 124;

/** The sign between the two, and its title. */
const meeting = (name: string, title: string, sign: string) =>
  box({ name, width: WIDTH, height: 300 }, [
    ribbon(title, { top: -26 }),
    image(`res/ui/pnl_card_pvp/${sign}.png`, { centerX: 0, y: 116, width: 104, height: 104 }),
  ]);

export default paper({ width: WIDTH, height: 340 }, [
  image('res/ui/pnl_card_pvp/lens.png', { x: 34, y: 90 }),
  sprite(FACE, FACE, { name: 'headPlayer', x: 50, y: 106 }),
  image('res/ui/pnl_card_pvp/lens.png', { x: WIDTH - 34 - LENS, y: 90 }),
  sprite(FACE, FACE, { name: 'spriteIcon', x: WIDTH - 50 - FACE, y: 106 }),
  meeting('spritePvpMatch', '寻找对手', 'versus'),
  meeting('spriteDealMatch', '寻找伙伴', 'exchange'),
  label('', 'name', 300, { name: 'labelTime', x: 100, y: 262, height: 40 }),
]);
