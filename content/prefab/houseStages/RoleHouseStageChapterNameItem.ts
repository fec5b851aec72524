/** The head of a chapter: a ribbon across the list. */
import { box, image, kit, label } from '../../kit';

export default box({ width: 532, height: 48 }, [
  image(kit('ribbon_lilac'), { x: 116, y: -10, width: 300, height: 60 }),
  label('', 'onNight', 200, { name: 'labelName', x: 166, y: -6, height: 42 }),
]);
