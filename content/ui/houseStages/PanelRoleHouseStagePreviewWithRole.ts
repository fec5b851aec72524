/** Before a case of the detectives: the player chooses who solves it. */
import { dialog, label, list, panel, sizeOf, stack } from '../../kit';
import detectiveItem from '../../prefab/houseStages/RoleHouseStageRoleItem';
import { energy, photo, price, startButtons } from './energy';

const HEAD = sizeOf(detectiveItem);

export default dialog({
  width: 520,
  title: '神秘的小木屋',
  close: 'buttonClose',
  body: [
    energy(),
    photo(180),
    label('选择侦探', 'name', 200, { height: 34 }),
    stack({}, [
      panel('well', { width: 436, height: 124 }),
      list('scroll', 4 * HEAD.width, { cell: HEAD, vertical: false }),
    ]),
    price,
  ],
  buttons: startButtons,
});
