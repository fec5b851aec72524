/** The two who meet, large, and the sign between them. */
import { group, image, middle, root, sprite } from '../../kit';

const FOLDER = 'res/ui/pnl_fashion_show';

export default root([
  image(`${FOLDER}/versus.jpg`, { centerX: 0, centerY: 0 }),
  group({ centerX: 0, centerY: 0 }, [
    sprite(406, 580, { name: 'spriteEnemyRole', x: -110, y: -500 }),
    sprite(406, 580, { name: 'spriteMyRole', x: -296, y: -64 }),
    image(`${FOLDER}/vs.png`, { name: 'spriteVS', x: 0, y: 0, ...middle }),
  ]),
]);
