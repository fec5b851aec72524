/**
 * The hint: two parents and the two babies that they can have. The colour of the hair comes from one, the rompers from
 * the other.
 */
import { babiesOf, parents } from '../../babies/parents';
import { box, button, dialog, icon, image, label, panel } from '../../kit';

const parentNamed = (name: string) => parents.find((parent) => parent.name === name)!;
const first = parentNamed('柯岑');
const second = parentNamed('荇蔻');
const [babyOfFirst, babyOfSecond] = babiesOf(first, second);

const parent = ({ id }: { readonly id: string }, x: number) =>
  image(`res/icon_baby/parent_${id}.png`, { x, width: 130, height: 130 });
const baby = (id: string, x: number) =>
  panel('card', { width: 146, height: 172, x, y: 148 }, [image(`res/icon_baby/card_${id}.png`, { x: 13, y: 10 })]);

export default dialog({
  title: '提示',
  width: 500,
  body: [
    box({ width: 400, height: 324 }, [
      parent(first, 26),
      image(icon('heart'), { x: 168, y: 34, width: 64, height: 64 }),
      parent(second, 244),
      baby(babyOfFirst!.babyId, 18),
      baby(babyOfSecond!.babyId, 236),
    ]),
    label('发色像一位，衣服像另一位！', 'body', 410, { height: 40 }),
  ],
  buttons: [button('确 定', { name: 'buttonYes' })],
});
