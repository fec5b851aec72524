/** The names of all characters that the fate test can find, as lettering for the list of answers. */
import contracts from '../../cfg/role_contract_db';
import { fateRows } from '../../cfg/role_test';
import { titlePicture } from '../../fate/answers';
import { type ToneName, tones } from '../../kit/theme/color';
import { letters } from '../letters';
import type { Picture } from '../picture';

const TONES: readonly ToneName[] = ['pink', 'lilac', 'sky', 'rose'];
const SIZE = { width: 220, height: 52 };

export default fateRows.map(({ contractIdx }, index): Picture => {
  const { name, roleId } = contracts[contractIdx]!;
  const draw = () => letters(name, SIZE.width / 2, 37, 30, tones[TONES[index % TONES.length]!]);
  return { path: titlePicture(roleId), ...SIZE, draw };
});
