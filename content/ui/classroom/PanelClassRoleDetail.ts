/** The card of a student: her figure beside what the school says about her. */
import { button, group, image, kit, label, panel, paper, ribbon } from '../../kit';

/**
 * Gives two labels, a fixed caption and a value that starts empty and is filled by its name, so a
 * caller has to spread the result. The value ends at 322 + 172 = 494, inside the 520 of the paper.
 */
const line = (words: string, name: string, y: number) => [
  label(words, 'note', 70, { x: 256, y, height: 30, fontSize: 20, align: 'left' }),
  label('', 'name', 172, { name, x: 322, y, fontSize: 21, align: 'left' }),
];

/**
 * The three lines are 42 apart, and the well follows at the next step, 168 + 42 = 210. A fourth
 * line would have to push the well and the button down.
 */
export default paper({ width: 520, height: 520 }, [
  ribbon('', { textName: 'labelName', y: -30, width: 300 }),
  panel('card_sky', { width: 210, height: 300, x: 28, y: 70 }, [
    image(kit('rays'), { x: 5, y: 50, width: 200, height: 200, alpha: 0.6 }),
    group({ name: 'nodeSpine', x: 105, y: 286 }),
  ]),
  ...line('学校', 'labelSchool', 84),
  ...line('班级', 'labelClass', 126),
  ...line('荣誉', 'labelLevel', 168),
  panel('well', { width: 246, height: 160, x: 250, y: 210 }, [
    label('', 'body', 222, {
      name: 'labelDesc',
      x: 12,
      y: 8,
      height: 144,
      fontSize: 20,
      wordWrap: true,
      align: 'left',
    }),
  ]),
  button('确定', { name: 'buttonSure', x: 260, y: 438 }),
]);
