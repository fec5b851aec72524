/** A scroll with the title of the detectives' journey. */
import { box, button, group, image, label, mask, middle, root } from '../../kit';
import { sign } from './window';

/**
 * The words come after `nodeSpine`, so they are in front of it. Both have the same middle: 60 +
 * 420 / 2 = 270 and 75 + 230 / 2 = 190. Move them together.
 */
export default root([
  mask(),
  box({ name: 'bg', width: 540, height: 460, ...middle, centerX: 0, centerY: -30 }, [
    group({ name: 'nodeSpine', x: 270, y: 190 }),
    box({ name: 'nodeDesc', width: 420, height: 230, x: 60, y: 75 }, [
      image(sign('case'), { x: 165, width: 90, height: 90 }),
      label('之', 'name', 420, { y: 92, height: 36, fontSize: 28 }),
      label('穿 越 谜 案', 'title', 420, { y: 132, height: 80, fontSize: 58 }),
    ]),
    button('开始', { name: 'buttonStart', size: 'large', x: 270, y: 410 }),
  ]),
]);
