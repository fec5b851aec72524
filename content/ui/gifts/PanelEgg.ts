/** A large gift that fills with colour while the player taps it. It is in the magic circle of the tent. */
import { asBar, backButton, backdrop, button, digits, group, image, label, rays, ribbon, root } from '../../kit';

const GIFT = { width: 360, height: 360, x: -180, y: -104 };

export default root([
  backdrop('res/ui/scene/tent.jpg', { name: 'bg' }),
  group({ centerX: 0, centerY: 0 }, [
    ribbon('抢礼物', { width: 320, y: -420 }),
    digits('', 'score', 200, { name: 'timeLabel', x: -100, y: -276, fontSize: 80 }),
    rays({ y: 76 }),
    image('res/ui/gifts/gift_pale.png', GIFT),
    asBar(image('res/ui/gifts/gift.png', { name: 'timeBar', ...GIFT }), 'vertical'),
    label('快快点！', 'caption', 200, { x: -100, y: 272, height: 36, fontSize: 26 }),
    button('抢', { name: 'buttonGet', size: 'large', width: 240, y: 366 }),
  ]),
  backButton(),
]);
