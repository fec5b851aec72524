/** The page that leads to the quiz: photographs of things to find, the girl whose quiz it is, and her invitation. */
import { backButton, backdrop, button, group, image, middle, plate, ribbon, root } from '../../kit';

export default root([
  backdrop('res/ui/scene/garden.jpg'),
  group({ centerX: 0, centerY: 0 }, [
    image('res/ui/quiz/left.png', { name: 'sprite1', x: -286, y: -270 }),
    image('res/ui/quiz/right.png', { name: 'sprite2', x: -4, y: -270 }),
    image('res/ui/quiz/host.png', { name: 'sprite3', x: -210, y: -160 }),
    plate('card', '进入Zelvana世界，接受大考验！', 440, 76, { name: 'nodeBubble', y: -298, ...middle, fontSize: 25 }),
    ribbon('真爱粉考验', { width: 380, y: -420 }),
  ]),
  group({ name: 'nodeBtn', centerX: 0, bottom: 76 }, [
    button('接受考验', { name: 'buttonStart', size: 'large', width: 270 }),
  ]),
  backButton({ y: 52 }),
]);
