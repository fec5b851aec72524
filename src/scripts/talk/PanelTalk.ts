import type { PanelContexts } from '../../contracts/panels';
import { ROOM_TYPE, type RoomType } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { DESIGN } from '../../core/DESIGN';
import { Logger } from '../../core/Logger';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { STAFFID_NAME_MAP } from '../../data/constants/collectIds';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { countLevelStep, LEVEL_STAGE, LEVEL_STEP } from '../../data/statistics/levels';
import { db } from '../../data/tables/db';
import { mgrJumpPanel } from '../../hub/game/mgrJumpPanel';
import { mgrLevel } from '../../hub/game/mgrLevel';
import { mgrAlert } from '../../hub/mgrAlert';
import { openLevelRoom } from '../../hub/phone/openLevel';
import { leaveButterfly, leaveCandyBox } from '../../hub/wayBack/fromFestivals';
import { mgrSpecialLevel } from '../../room/mgrSpecialLevel';
import { JUMP_PANEL } from '../../tables/codes';
import type { DressLevelRow } from '../../tables/levels';
import { PanelBase } from '../../ui/base/PanelBase';
import { listOf, withNodes } from '../../ui/base/withNodes';
import { mgrGuide } from '../guide/mgrGuide';
import { mgrTalk } from './mgrTalk';
import { TalkItem } from './TalkItem';

type Context = NonNullable<PanelContexts['PanelTalk']>;

/** A kind of level that starts with a talk. */
interface Kind {
  readonly room: RoomType;
  readonly level: () => Readonly<DressLevelRow> | undefined;
}
const CLIENT: Kind = { room: ROOM_TYPE.client, level: () => db.get_level_db(mgrLevel.getLastLevel()) };
const KINDS: Readonly<Record<keyof Context, Kind>> = {
  bSpecial: { room: ROOM_TYPE.special, level: () => db.get_spe_level_db(mgrSpecialLevel.getCurLevel()) },
  bPetTwd: { room: ROOM_TYPE.butterfly, level: () => db.get_pet_twd_level_db(mgrSpecialLevel.getCurPetTwdLevel()) },
  bCandyBox: { room: ROOM_TYPE.candyBox, level: () => db.get_candy_box_level_db(mgrSpecialLevel.getCandyBoxLevel()) },
};

/** Statistics events for the start button. */
const EVENT = { starts: 5030, candyBox: 67001 };

/** The height of the phone's case on a screen of the design height. It grows with the screen. */
const TALK_HEIGHT = 770;
/** How much higher the phone's case is than the list in it. */
const EDGES = 170;

/** Seconds between two lines that appear together. */
const LINE_PAUSE = 0.6;

const NODES = {
  cc_imageTalkBg: 'Image',
  cc_title: 'Label',
  cc_buttonClose: 'UIButton',
  cc_spriteTalkBg: 'Sprite',
  cc_dialogScroll: listOf<TalkItem>(),
  cc_buttonStart: 'UIButton',
} as const;

/** A client says on the phone what she wants, before the player dresses the doll for her. */
export class PanelTalk extends withNodes(PanelBase<PanelContexts['PanelTalk'] | null | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private level: Readonly<DressLevelRow> | undefined;
  /** When each visible line is written, on the shared clock. */
  private readonly comesAt: number[] = [];

  private get kind() {
    const key = (Object.keys(KINDS) as (keyof Context)[]).find((each) => this.context?.[each]);
    return key ? KINDS[key] : CLIENT;
  }

  override buildUi() {
    mgrGuide.dispatchGuide('ENTER_TALK');
    this.imageTalkBg.height = TALK_HEIGHT + _G.canvasFitHeight - DESIGN.height;
    this.dialogScroll.height = this.spriteTalkBg.height = this.imageTalkBg.height - EDGES;
    this.dialogScroll.onItemCreate = () => new TalkItem();
    this.dialogScroll.onItemChange = (item, index) => this.showLine(item, index);
    mgrGuide.registerGuideNode('PanelTalk.buttonStart', this.buttonStart.node, true);
    this.registerMsg({
      TALK_UPDATE_TEXT: () => mgrTalk.next(),
      // There is nothing to choose from here, so the talk continues.
      TALK_SHOW_BTN: () => {
        Logger.error('没有按钮了');
        mgrTalk.next();
      },
      TALK_FINISH: () => this.dialogScroll.updateList(mgrTalk.talkTexts.length, mgrTalk.talkTexts.length - 1, 1),
    });

    if (this.context?.bCandyBox) GameStatistics.statisOnStageStart(LEVEL_STAGE.candyBoxTalk);
    this.level = this.kind.level();
    this.title.text = db.get_role_db(this.level?.roleId)?.name ?? '';
    mgrTalk.startTalk(this.level?.talkId ?? '');
    this.buttonClose.node.visible = !_G.isGuiding;
    mgrGuide.sendMsgKey('FINISH_TALK');
  }
  override onOpenComplete() {
    super.onOpenComplete();
    mgrGuide.sendMsgKey('PANEL_TALK_OPENED');
  }

  private showLine(item: TalkItem, index: number) {
    const line = mgrTalk.talkTexts[index];
    if (!line) return;
    const last = this.comesAt.at(-1);
    this.comesAt[index] ??= Math.max(Timer.time, last === undefined ? 0 : last + LINE_PAUSE);
    const delay = this.comesAt[index] - Timer.time;
    item.setData(line.bLeft, line.roleId, line.text, delay >= 0, delay);
  }

  on_click_buttonStart() {
    if (!mgrTalk.isDone) return;
    if (this.kind === CLIENT) {
      const index = mgrLevel.getLastLevel();
      countLevelStep(index, LEVEL_STEP.started);
      if (index > 0) GameStatistics.statisOnStageStart(LEVEL_STAGE.clientLevel + index);
    } else if (this.context?.bCandyBox) GameStatistics.statisCommonEvent(EVENT.candyBox);
    openLevelRoom(this.level?.parts ?? [], this.kind.room, () => this.close());
    if (!_G.isGuiding) GameStatistics.statisCommonEvent(EVENT.starts);
  }

  override on_click_buttonClose() {
    const { bSpecial, bCandyBox } = this.context ?? {};
    GameStatistics.statisOnStageEnd(LEVEL_STAGE.client);
    if (bSpecial) GameStatistics.statisOnStageEnd(LEVEL_STAGE.special);
    this.leave();
    if (bCandyBox) GameStatistics.statisOnStageEnd(LEVEL_STAGE.candyBoxTalk);
  }
  /** Leads back to where the player came from. */
  private leave() {
    const { bPetTwd, bCandyBox } = this.context ?? {};
    const close = () => this.close();
    if (bPetTwd) leaveButterfly(close);
    else if (registry.mgrCollect.getCollectStaffId() === STAFFID_NAME_MAP.YGZFZ) {
      mgrJumpPanel.jumpTo(JUMP_PANEL.UNLOCK_STAVES_YGZ, close);
    } else if (bCandyBox) leaveCandyBox(close);
    else mgrAlert.openInstead(this, 'PanelPhone');
  }
}
