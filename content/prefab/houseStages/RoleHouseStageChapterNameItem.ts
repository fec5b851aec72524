/** The title of a chapter: a ribbon across the list. Code gives it the list's width, so that it stays in the middle. */
import { box, image, kit, label } from '../../kit';

export default box({ width: 480, height: 48 }, [
  image(kit('ribbon_lilac'), { centerX: 0, width: 300, height: 54 }),
  label('', 'onNight', 200, { name: 'labelName', centerX: 0, y: 2, height: 40 }),
]);
