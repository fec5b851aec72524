/** The two who meet, large, and the sign between them. */
import { group, image, middle, root, sprite } from '../../kit';

const FOLDER = 'res/ui/pnl_fashion_show';

export default root([
  image(`${FOLDER}/versus.jpg`, { centerX: 0, centerY: 0 }),
  group({ centerX: 0, centerY: 0 }, [
    sprite(350, 500, { name: 'spriteEnemyRole', x: -25, y: -506 }),
    sprite(350, 500, { name: 'spriteMyRole', x: -325, y: 4 }),
    image(`${FOLDER}/vs.png`, { name: 'spriteVS', width: 224, height: 176, ...middle }),
  ]),
]);
