import { ActCast } from '../../../avatar/partners/ActCast';
import { ActEye } from '../../../avatar/partners/ActEye';
import { type PartnerResult, partnerResult } from '../../../avatar/partners/acts';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../contracts/panels';
import type { PartMap } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { addCinema, playCinema } from '../../../scripts/cinema/playCinema';
import type { PartSelectCinema } from '../../../tables/arcade';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';

const FIELD_OF_VIEW = 45;
/** The main pose is shown close up, and the camera rises by this many metres to keep the faces in view. */
const NEAR = { act: 5, fieldOfView: 25, rise: 0.2 };

/** One of these is drawn if the story names nobody. */
const PARTNERS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
const ACTS = [0, 1, 2, 3] as const;

const NODES = { cc_bg: 'Sprite' } as const;

/** Draws what the story leaves open. Returns null if the partner does not exist. */
function resolveAct({ npcId, animIdx }: PartSelectCinema): (PartnerResult & { act: number }) | null {
  const { contractIndex } = mgrGame;
  const rows = PARTNERS.flatMap((id) => db.get_cp_npc_map()[id] ?? []);
  const strangers = rows.filter((row) => contractIndex === null || !row.matchContractIndexs.includes(contractIndex));
  const row = typeof npcId === 'number' ? db.get_cp_npc_map()[npcId] : randomOne(strangers);
  if (!row) return null;
  const act = typeof animIdx === 'number' ? animIdx : randomOne(ACTS);
  return { ...partnerResult(row, act), act };
}

/** After an answer in the trial: the doll wears the part and acts with a friend, while the dialog tells how it went. */
export class PanelSelectPartGameCinema extends withNodes(
  PanelBase3D<PanelContexts['PanelSelectPartGameCinema']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private allData: ReturnType<typeof resolveAct> = null;

  private get outfit(): PartMap {
    const { partData } = this.context;
    return { ...mgrPart.partsWear, ...(partData?.gid !== undefined && { [partData.gid]: partData.id }) };
  }

  override addPreloadRes(loader: ResLoader) {
    const { cinemaId, bgUrl } = this.context.cinemaData;
    this.allData = resolveAct(this.context.cinemaData);
    if (this.allData) ActCast.addPreloadRes(loader, this.allData, this.outfit);
    loader.addImage(bgUrl);
    if (cinemaId) addCinema(loader, cinemaId);
  }

  override buildUi() {
    const { cinemaId, bgUrl } = this.context.cinemaData;
    if (bgUrl) this.bg.loadImage(bgUrl);
    const isNear = this.allData?.act === NEAR.act;
    this.createScene3DBack(1, fieldOfViewFor(isNear ? NEAR.fieldOfView : FIELD_OF_VIEW));
    const eye = this.own(new ActEye(this.scene3DBack.root, this.camera));
    const cast = this.own(new ActCast(this.scene3DBack.root));
    if (this.allData) {
      cast.play(this.allData, this.outfit);
      eye.lookAt({ ...this.allData, cameraY: this.allData.cameraY + (isNear ? NEAR.rise : 0) });
    } else cast.playMagicCircle();

    const end = () => this.closeWith(this.context.fCloseCallback);
    if (cinemaId) playCinema(cinemaId, end);
    else end();
  }
}
