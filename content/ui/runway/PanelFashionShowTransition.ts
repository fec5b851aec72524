/** The two opponents, large, and the sign between them. */
import { backdrop, group, image, middle, root, sprite } from '../../kit';

const FOLDER = 'res/ui/pnl_fashion_show';

export default root([
  backdrop(`${FOLDER}/versus.jpg`),
  group({ centerX: 0, centerY: 0 }, [sprite(560, 800, { name: 'spriteEnemyRole', x: -170, y: -500 })]),
  // It hides the doll's feet.
  backdrop(`${FOLDER}/versus_front.png`),
  group({ centerX: 0, centerY: 0 }, [
    sprite(560, 800, { name: 'spriteMyRole', x: -400 }),
    image(`${FOLDER}/vs.png`, { name: 'spriteVS', width: 224, height: 176, ...middle }),
  ]),
]);
