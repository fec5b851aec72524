import type { AdPoint } from '../../../contracts/ads';
import type { ClassRoleId } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import type { Sprite } from '../../../platform';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { UIHVLayout } from '../../../ui/components/UIHVLayout';
import { BYSTANDERS } from '../constants';
import { mgrClassRoom } from '../mgrClassRoom';
import { StudentItem } from './StudentItem';

/** Each place belongs to a student who needs an ad. Once she is unlocked, others may stand there. */
const PLACES: readonly { owner: ClassRoleId; facing: 1 | -1 }[] = [
  { owner: BYSTANDERS[0], facing: 1 },
  { owner: BYSTANDERS[1], facing: -1 },
];
/** These students come to a free place before all others. */
const PREFERRED: readonly ClassRoleId[] = [11, 12];
const DOOR = 500;

/** The two students who stand beside the class, and join it for an ad. */
export class Bystanders {
  private readonly students: (StudentItem | null)[] = [null, null];

  constructor(
    private readonly layout: UIHVLayout,
    private readonly places: readonly Sprite[],
    /** Whether students can be unlocked by ads during this visit. */
    private readonly bAdNewRole: boolean,
    private readonly onTap: (roleId: ClassRoleId) => void,
  ) {}

  refresh() {
    const canSummon = mgrAdv.checkActive('class_role_summon');
    for (const [index, { owner }] of PLACES.entries()) {
      if (this.bAdNewRole && !mgrClassRoom.isAdUnlocked(owner)) this.show(index, owner, 'class_role_unlock');
      else if (canSummon) this.offerSummon(index);
      else this.clear(index);
      this.places[index]!.visible = !!this.students[index];
    }
    this.layout.updateLayout(0.2);
  }
  /** Shows a student who could sit down, until she has a seat. */
  private offerSummon(index: number) {
    const candidates = mgrClassRoom.getCanUseRoleIds();
    const current = this.students[index]?.getRoleId();
    if (current !== undefined && candidates.includes(current)) return;
    const others = candidates.filter((id) => id !== this.students[1 - index]?.getRoleId());
    const preferred = others.filter((id) => PREFERRED.includes(id));
    const next = randomOne(preferred.length > 0 ? preferred : others);
    if (next === null) this.clear(index);
    else this.show(index, next, 'class_role_summon');
  }
  private show(index: number, roleId: ClassRoleId, ad: AdPoint) {
    if (this.students[index]?.getRoleId() === roleId) return;
    this.clear(index);
    const { facing } = PLACES[index]!;
    const student = new StudentItem({ roleId, bNewRole: true, fOnClickRole: () => this.onTap(roleId) });
    student.addTo(this.places[index]!.getChildByName('nodeSpine'));
    student.x = -facing * DOOR;
    student.setFlip(facing);
    student.moveToCenter();
    student.setAdvIconVisible(true);
    this.students[index] = student;
    mgrAdv.statisVideoShowOnce(this, ad);
  }
  private clear(index: number) {
    this.students[index]?.dispose();
    this.students[index] = null;
  }
  dispose() {
    for (const index of this.students.keys()) this.clear(index);
  }
}
