import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { NpcAvatar } from '../../../avatar/npc/NpcAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { AnimationId, EffectId, ItemId, NpcId } from '../../../contracts/rows';
import type { Done, ItemInfo } from '../../../contracts/shared';
import { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { ANNIVERSARY_QUEST } from '../../../data/constants/features';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID as CLIP, MODEL_DB_ID as MODEL } from '../../../data/constants/resourceIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { defaultPartsOf } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { noteChipOffer } from '../../../hub/chips/dueOffers';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Vector3 } from '../../../platform';
import { distanceFor } from '../../../render/camera/distanceFor';
import { Model } from '../../../render/models/Model';
import { ParticleNode } from '../../../render/models/ParticleNode';
import type { CpNpcRow } from '../../../tables/partners';
import type { Triple } from '../../../tables/types';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { mgrTwoAnniversary } from '../anniversaries/mgrTwoAnniversary';
import type { GiftReceiverItem } from './GiftReceiverItem';

/** The clips of the sender and her envelope: they come, wait, and hand the gift over. */
const SENDER = {
  comes: CLIP.zhaopian_anim_in,
  waits: CLIP.zhaopian_anim_idle,
  gives: CLIP.zhaopian_anim_song,
};
const ENVELOPE = {
  comes: CLIP.xingfeng_zhaopian_in,
  waits: CLIP.xingfeng_zhaopian_idle,
  gives: CLIP.xingfeng_zhaopian_song,
};
type Clips = Readonly<Record<'comes' | 'waits' | 'thanks', AnimationId>>;
/** The clips of the friend: he comes, waits, and is glad. */
const BOY: Clips = {
  comes: CLIP.jinchang_nan_jinchang,
  waits: CLIP.jinchang_nan_jc_idle,
  thanks: CLIP.guzhang_xingzuo_guzhang,
};
const GIRL: Clips = {
  comes: CLIP.nv_jincang_nv_jincang,
  waits: CLIP.nv_dance_idle_nv_dance_idle,
  thanks: CLIP.nv_guanpei_06_intro,
};
/**
 * These clips were made for other scenes, and are not at the place of the figure: the boy floats like a spirit, and the
 * girl stands beside a friend. Their bodies are moved by this many metres.
 */
const CORRECTIONS: Readonly<Record<AnimationId, Triple>> = {
  [BOY.comes]: [0, -0.055, 0],
  [BOY.waits]: [0, -0.055, 0],
  [GIRL.thanks]: [-0.265, 0, 0.3],
};
/** How many seconds a body takes to go from one clip to the next. */
const BLENDS = 0.3;

const ARRIVES: EffectId = '83_ui_once_bao_14';
const TRAIL: EffectId = 'e_xinfeng_trail';
/** The part of the envelope that flies. */
const FLYING = 'xinfeng 1';

const CAMERA = { fieldOfView: 25, y: 0.64, distance: 8 } as const;
const PLACE = { sender: -0.4, receiver: 0.4 };
const RECEIVER_SIZE = 0.95;
/** The two turn towards each other by this many degrees. */
const TURNED = 30;
const TURNS = 0.2;
const FADE = 0.1;

/** The friend's face: the third of the clips that repeat. */
const faceOf = (npc: Readonly<CpNpcRow>) => npc.npcFaceAnimationIds[1][2];

/** Seconds: for the sender's entrance, and from the choice of a friend to each later moment. */
const TIME = { enters: 3.167, receiverComes: 2, flies: 1.5, over: 6 };
/** Where the controls wait before they slide in. */
const OUT = { topLeft: -300, list: 500 };

/** Statistics event: the player leaves the screen after giving the gift. */
const GIVEN = 57013;

const NODES = {
  cc_topLeftNode: 'Sprite',
  cc_scrollBg: 'Sprite',
  cc_scrollView: listOf<GiftReceiverItem>(),
  cc_nodeNpcTalkBubble: 'Sprite',
  cc_buttonNext: 'UIButton',
  cc_buttonOk: 'UIButton',
  cc_spriteParticleNode: 'Sprite',
} as const;

/**
 * A princess gives what was made to a friend, whom the player chooses. The player gets a chip for it, or a surprise if
 * she has all of them.
 */
export abstract class GiftPanel extends withNodes(PanelBase3D<null>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** The chosen friend; null if there is none yet. */
  private selectId: NpcId | null = null;
  private sender!: RoleAvatar;
  private envelope!: Model;
  private trail!: ParticleNode;
  private isGiving = false;
  /** What the player gets in return, until it was shown. */
  private surprise: ItemInfo | null = null;
  /** True while the player leaves, when nothing more may open. */
  private isLeaving = false;

  protected abstract readonly Item: new (
    context: GiftReceiverItem['context'],
  ) => GiftReceiverItem;
  /** The chip that the player collects with such gifts. */
  protected abstract readonly chip: { readonly itemId: ItemId; readonly dropId: string };
  /** Statistics stages that end when the player leaves, before and after the gift. */
  protected abstract readonly stages: { readonly back: number; readonly done: number };

  /** Counts the gift. With that, the wish of the client for whom it was made is fulfilled. */
  protected abstract countGift(npcId: NpcId): void;
  /** Offers the next chip. */
  protected abstract offerChip(): void;
  /** Leads back to where the player came from. */
  protected abstract goBack(left: Done): void;

  protected get lacksChips() {
    return registry.mgrCollect.lacksChipsOf(this.chip.itemId);
  }
  private get outfit() {
    return defaultPartsOf(ROLEIDX_NAME_MAP.YGZ);
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addModelId(MODEL.twd_xinfeng);
    mgrPart.addPartResList(this.outfit, loader, true);
    for (const clips of [ENVELOPE, SENDER, BOY, GIRL]) {
      loader.addAnimationId(...Object.values(clips));
    }
    loader.addParticleId(ARRIVES, TRAIL);
  }

  override buildUi() {
    this.buttonOk.node.visible = false;
    this.fillList();
    this.createScene3DBack(1, CAMERA.fieldOfView, new Vector3(0, CAMERA.y, distanceFor(CAMERA.distance)));
    this.createScene3DEffect();
    this.enter();
  }
  private fillList() {
    const friends = Object.values(db.get_cp_npc_map());
    const { scrollView, Item } = this;
    scrollView.onItemCreate = () => fadeInEntry(new Item({ onTap: (npcId) => this.choose(npcId) }));
    scrollView.onItemChange = (item, index) => {
      const friend = friends[index]!;
      item.refreshItem(friend, friend.id === this.selectId);
    };
    scrollView.updateList(friends.length);
  }

  /** The princess comes with her envelope, then the controls slide in. */
  private enter() {
    const { root } = this.scene3DBack;
    this.sender = root.addChild(new RoleAvatar(this.outfit));
    this.sender.transform.localPosition = new Vector3(PLACE.sender, 0, 0);
    this.sender.playAnimation(SENDER.comes, false);

    this.envelope = this.own(new Model(MODEL.twd_xinfeng).addTo(root));
    this.envelope.setPosition({ x: PLACE.sender, y: 0, z: 0 });
    this.envelope.initAnimator();
    this.trail = new ParticleNode(TRAIL);
    this.envelope.getChild(FLYING)?.addChild(this.trail);
    this.trail.play();
    this.envelope.playAnim(ENVELOPE.comes, 0, false);

    const { nodeNpcTalkBubble: bubble, topLeftNode, scrollBg } = this;
    const { x } = topLeftNode;
    const { y } = scrollBg;
    topLeftNode.x += OUT.topLeft;
    scrollBg.y += OUT.list;
    for (const node of [bubble, this.buttonNext.node]) Object.assign(node, PROP.SCALE0);
    this.scheduleOnce(TIME.enters, () => {
      tween(bubble, true).to(0.3, PROP.SCALE1).start();
      tween(this.buttonNext.node, true).delay(0.3).to(0.3, PROP.SCALE1).start();
      tween(scrollBg, true).delay(0.3).to(0.5, { y }, OPTION.SINE_OUT).start();
      tween(topLeftNode, true).delay(0.3).to(0.3, { x }, OPTION.BACK_OUT).start();
      this.envelope.playAnim(ENVELOPE.waits, FADE, true);
      this.trail.stop();
      this.sender.playAnimation(SENDER.waits, true, null, FADE);
    });
  }

  private choose(npcId: NpcId) {
    if (this.isGiving) return;
    this.selectId = npcId;
    this.scrollView.updateItems();
  }

  on_click_buttonNext() {
    const npc = db.get_cp_npc(this.selectId);
    if (!npc) return mgrAlert.alertText('请选择一位仙子');
    this.isGiving = true;
    this.countGift(npc.id);
    models.mGoal.commit('LEVEL_FINISH_COUNT');
    mgrTwoAnniversary.tryEndQuest(...ANNIVERSARY_QUEST.client);
    noteChipOffer(this.chip.itemId);
    // Like the offer, the surprise is hers from now on, whatever happens before she sees it.
    if (!this.lacksChips) this.surprise = this.giveSurprise();
    this.buttonNext.node.visible = false;
    const { scrollBg, nodeNpcTalkBubble } = this;
    tween(scrollBg, true)
      .to(0.5, { y: scrollBg.y + OUT.list }, OPTION.SINE_OUT)
      .start();
    tween(nodeNpcTalkBubble, true).to(0.3, PROP.SCALE0).start();
    const loader = new ResLoader('GiftPanel');
    NpcAvatar.addPreloadRes(loader, npc);
    loader.addAnimationId(faceOf(npc));
    mgrAlert.openWait(loader, () => {
      if (!this.isDisposed) this.handOver(npc);
    });
  }

  private handOver(npc: Readonly<CpNpcRow>) {
    const clips = npc.bMan ? BOY : GIRL;
    const receiver = this.addReceiver(npc);
    const face = faceOf(npc);
    const act = (...ids: AnimationId[]) => receiver.playAnimations(ids, face ? [face] : []);
    act(clips.comes, clips.waits);

    this.scheduleOnce(TIME.receiverComes, () => {
      tween(receiver.transform).to(TURNS, { localRotationEulerY: -TURNED }).start();
      for (const { transform } of [this.sender, this.envelope]) {
        tween(transform).to(TURNS, { localRotationEulerY: TURNED }).start();
      }
    });
    const gives = TIME.receiverComes + TURNS;
    this.scheduleOnce(gives, () => {
      this.sender.playAnimation(SENDER.gives, true, MODEL_ANIM.MAIN_IDLE);
      this.envelope.playAnim(ENVELOPE.gives, FADE, false);
      this.trail.play();
    });
    this.scheduleOnce(gives + TIME.flies, () => {
      this.playEffectOn(ARRIVES, this.spriteParticleNode);
      this.envelope.hide();
      act(clips.thanks, clips.waits);
    });
    this.scheduleOnce(TIME.over, () => {
      this.buttonOk.node.visible = true;
      if (this.isLeaving) return;
      if (this.surprise) this.showSurprise();
      else if (this.lacksChips) whenInFront(this, () => this.offerChip());
    });
  }
  private addReceiver(npc: Readonly<CpNpcRow>) {
    const receiver = NpcAvatar.of(npc);
    this.own(this.scene3DBack.root.addChild(receiver));
    receiver.transform.localPosition = new Vector3(PLACE.receiver, 0, 0);
    receiver.transform.localScale = new Vector3(RECEIVER_SIZE, RECEIVER_SIZE, RECEIVER_SIZE);
    receiver.body.on('Enter', receiver, (clip) => {
      const [x, y, z] = CORRECTIONS[clip] ?? [0, 0, 0];
      const place = { localPositionX: x, localPositionY: y, localPositionZ: z };
      tween(receiver.body.transform, true).to(BLENDS, place).start();
    });
    return receiver;
  }
  private giveSurprise() {
    const [gift] = models.mDrop.makeDrop(this.chip.dropId);
    return gift ? models.mItem.give(gift) : null;
  }
  private showSurprise() {
    const { surprise } = this;
    this.surprise = null;
    if (surprise) mgrAlert.alertSingleItem(surprise);
  }

  protected leave(stage: number) {
    if (this.isClosing) return false;
    this.isLeaving = true;
    GameStatistics.statisOnStageEnd(stage);
    this.goBack(() => this.close());
    return true;
  }
  override on_click_buttonClose() {
    this.leave(this.stages.back);
  }
  override dispose() {
    super.dispose();
    this.showSurprise();
  }
  on_click_buttonOk() {
    if (this.leave(this.stages.done)) GameStatistics.statisCommonEvent(GIVEN);
  }
}
