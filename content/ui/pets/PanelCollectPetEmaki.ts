/** The pets' picture scroll: all six live on clouds, and are pale until the player has them. */
import pets from '../../cfg/collect_pet_db';
import {
  atEdge,
  backButton,
  backdrop,
  box,
  button,
  image,
  label,
  pressable,
  ribbon,
  root,
  type ViewNode,
} from '../../kit';
import { PAGE, scrollPaper } from '../collect/scrollPaper';

const SIZE = 200;
const NAME = 30;
/** The middles of the columns, and where the feet of the first row are. */
const COLUMNS = [134, 394];
const FIRST_ROW = 218;
const ROW = 238;

const pet = (petId: keyof typeof pets): ViewNode => {
  const place = petId - 1;
  const x = COLUMNS[place % 2];
  const feet = FIRST_ROW + Math.floor(place / 2) * ROW;
  const picture = { width: SIZE, height: SIZE };
  const { name, petImage } = pets[petId];
  return pressable(
    box({ name: `buttonPet${petId}`, width: SIZE, height: SIZE + NAME, x, y: feet - SIZE / 2 + NAME / 2 }, [
      image(petImage.replace('.png', '_locked.png'), { name: `spritePetGray${petId}`, ...picture }),
      image(petImage, { name: `spritePet${petId}`, ...picture }),
      label(name, 'caption', SIZE, { y: SIZE + 10, height: NAME, fontSize: 22 }),
    ]),
    1.06,
  );
};

export default root([
  backdrop('res/ui/scene/page.jpg'),
  scrollPaper([image('res/ui/pnl_collect_pet/page.jpg', PAGE), box(PAGE, ([1, 2, 3, 4, 5, 6] as const).map(pet))]),
  ribbon('宠物绘卷', { top: 16 }),
  backButton({ y: 58, slider: 'topLeftNode' }),
  atEdge('bottomNode', { centerX: 0, bottom: 0 }, [
    button('宠物详情', { name: 'buttonToPetDetail', y: -52, width: 240 }),
  ]),
]);
