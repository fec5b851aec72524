/** The pets' page: the chosen pet in its nest, the buttons for it, and the list of all pets below. */
import {
  atEdge,
  backButton,
  backdrop,
  box,
  button,
  feature,
  group,
  image,
  middle,
  rays,
  ribbon,
  root,
  screen,
  scroll,
  sheet,
  sprite,
} from '../../kit';
import { chipEntry } from '../collect/roleList';

const LIST = 188;
/** The middle of the buttons, from the bottom edge of the screen. */
const BUTTONS = 262;
const PET = 440;
/** The pet's feet, from the middle of the screen. */
const FEET = 128;

export default root([
  backdrop('res/ui/pnl_collect_pet/meadow.jpg'),
  group({ name: 'nodeCenter', centerX: 0, centerY: FEET }, [
    rays({ width: 620, height: 620, y: -PET / 2 }),
    image('res/ui/pnl_collect_pet/nest.png', { ...middle, y: 22 }),
    sprite(PET, PET, { name: 'imagePet', x: -PET / 2, y: -PET }),
  ]),
  ribbon('', { textName: 'labelPetName', width: 330, top: 22 }),
  atEdge('boxButtons', { centerX: 0, bottom: BUTTONS }, [
    button('召唤宠物', { name: 'buttonCall', size: 'large', width: 270 }),
    button('收起宠物', { name: 'buttonCallBack', tone: 'lilac', size: 'large', width: 270 }),
    ...chipEntry,
  ]),
  sheet(LIST + 12),
  scroll('contractNode', screen.width, LIST, box({ name: 'scrollContent', width: screen.width, height: LIST }), {
    vertical: false,
    left: 0,
    right: 0,
    bottom: 0,
  }),
  backButton({ y: 58, slider: 'topLeftNode' }),
  group({ right: 0, top: 0 }, [feature('quest', '绘卷', { name: 'buttonToPetEmaki', x: -54, y: 66 })]),
]);
