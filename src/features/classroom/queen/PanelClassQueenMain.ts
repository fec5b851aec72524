/*
 * Plays a timed story with three animated characters and a key, then shows the buttons that lead
 * to the clue games or out. `buildUi` prepares the characters and the message handlers, and
 * `beginStory` schedules every row of the `story` table at once. Skipping cancels none of these
 * rows; a shared flag makes the rest do nothing, and the skip handler builds the closing scene
 * itself. Both paths end in `showWays`. Later a message may start the unlocking animation, which
 * leaves the panel by the same method as the close button.
 */
import { PART_SOURCE } from '../../../avatar/sources/PART_SOURCE';
import type { EffectId, SoundId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { bezierFromTo, clearTween, Ease, OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { MUSIC } from '../../../data/constants/MUSIC';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { backToSuitFrom } from '../../../hub/wayBack/backToSuit';
import { WayOn } from '../../../hub/wayBack/WayOn';
import { Label, type Sprite } from '../../../platform';
import { vGridAdNode } from '../../../services/otherGames/vGridAdNode';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn } from '../../../ui/effects/entrances';
import { getSelfGlobalPos } from '../../../ui/helper/places';
import { SpineNode } from '../../../ui/spine/SpineNode';

const STAGE = 13014;
/** Statistics event: the player looks for clues. */
const LOOKS_FOR_CLUES = 20032;
const STORY_MUSIC: SoundId = 'nv-bj';
const GRID_SLOT = 10;
const OTHER_GAMES = { slot: 4 };

/** The character who is collected here. */
const HEROINE = ROLEIDX_NAME_MAP.KC;
/**
 * One of these panels is picked at random on each press of the start button.
 */
const CLUE_GAMES = ['PanelGameFind', 'PanelGameLine'] as const;

const QUESTION = '谁捡走了钥匙？';
/** The magic around the girl in the middle: its size while she appears, and afterwards. */
const AURA = { effect: '269', x: -16, y: -50, near: 1.44, far: 1.2 } as const;
/** Where the key lies, and where it is carried. */
const KEY_Y = 220;
const KEY_GONE_X = -600;
const BESIDE_STAGE = 500;
const POP = 0.2;

/**
 * The narrator has a bubble but no figure, so `holders` and `figures` lack that key.
 */
type Speaker = 'narrator' | 'left' | 'right' | 'center';
interface Spell {
  readonly caster: 'left' | 'right';
  readonly cast: EffectId;
  readonly flight: EffectId;
  readonly strike: EffectId;
}
/**
 * Both spells fly at the same time and flights are removed by effect id, so each needs a flight id
 * of its own.
 */
const SPELLS: readonly Spell[] = [
  { caster: 'left', cast: '263', flight: '264', strike: '265' },
  { caster: 'right', cast: '266', flight: '267', strike: '268' },
];

const NODES = {
  cc_bg: 'Sprite',
  cc_buttonClose: 'UIButton',
  cc_nodeGridAdNode: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_spriteTitle: 'Sprite',
  cc_buttonStart: 'UIButton',
  cc_buttonSkip: 'UIButton',
  cc_spriteBlack: 'Sprite',
  cc_spriteKey: 'Sprite',
  cc_spriteLeftRole: 'Sprite',
  cc_spriteRightRole: 'Sprite',
  cc_spriteCenterRole: 'Sprite',
  cc_spriteEffectLeft: 'Sprite',
  cc_spriteEffectRight: 'Sprite',
  cc_spriteBubble: 'Sprite',
  cc_spriteBubbleLeft: 'Sprite',
  cc_spriteBubbleRight: 'Sprite',
  cc_spriteBubbleCenter: 'Sprite',
  cc_nodeDialog: 'Sprite',
} as const;

/** The queen's class: a short story about a stolen key, and the way to the games where clues are found. */
export class PanelClassQueenMain extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  /**
   * Set once by the skip button and not reset here. Delayed callbacks read it when they fire, not
   * when they are scheduled.
   */
  private skip = false;
  private wayOn!: WayOn;
  private figures!: Record<'left' | 'right' | 'center', SpineNode>;

  /** What happens at which second. Each line stays until a child has read it. */
  private readonly story: readonly (readonly [second: number, act: Done])[] = [
    [2.5, () => show(this.buttonSkip.node)],
    [3.5, () => this.say('center', '只要7日，所有人都会遗忘柯岑', 'yy-jq-01')],
    [8.5, () => this.say('left', '我可没有遗忘，你最好向大家坦白', 'yy-jq-02')],
    [13.5, () => this.say('center', '你怎么会知道！', 'yy-jq-03')],
    [17, () => this.say('right', '别废话！', 'yy-jq-04')],
    [19, () => this.say('narrator', '大家发起攻击', 'yy-jq-05')],
    [22, () => this.hideBubbles()],
    [23, () => this.fight()],
    [25, () => this.say('narrator', '卞葭慌忙逃走寻找女王帮助', 'yy-jq-06')],
    [30, () => this.say('center', '我会回来的！！', 'yy-jq-07')],
    [32, () => this.flee()],
    [33.5, () => this.say('narrator', '卞葭掉下了一把钥匙', 'yy-jq-08')],
    [33.5, () => hide(this.buttonSkip.node)],
    [38, () => this.say('narrator', '咦！谁！', 'yy-jq-09')],
    [38, () => this.takeKey()],
    [39, () => this.surprise()],
    [41, () => this.follow()],
    [42, () => this.askWhoTookIt('yy-jq-10')],
    [43, () => this.showWays()],
  ];

  /**
   * Takes the ids from the same constants that the story plays, so a changed effect is still
   * preloaded.
   */
  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(AURA.effect);
    for (const { cast, flight, strike } of SPELLS) loader.addParticleId(cast, flight, strike);
  }

  /**
   * The holders are what moves across the stage; the figures inside them only play animations. A
   * holder also carries the sign over the head.
   */
  private get holders() {
    return { left: this.spriteLeftRole, right: this.spriteRightRole, center: this.spriteCenterRole };
  }
  private get bubbles(): Record<Speaker, Sprite> {
    return {
      narrator: this.spriteBubble,
      left: this.spriteBubbleLeft,
      right: this.spriteBubbleRight,
      center: this.spriteBubbleCenter,
    };
  }

  override buildUi() {
    this.createScene3DEffect(this.resNode.children.indexOf(this.nodeDialog));
    this.figures = {
      left: this.bring(this.spriteLeftRole, 'q_puwanjun', -40, 140),
      right: this.bring(this.spriteRightRole, 'q_niediankuibs', 50, 140),
      center: this.bring(this.spriteCenterRole, 'q_bianjiabs2', 0, 160),
    };
    // The figure is mirrored, not its holder, so the sign in the holder keeps its direction.
    this.figures.right.scaleX = -1;
    // For the heroine the condition stops before `tryEnterMain`, because `leave` then goes back to
    // the collection instead.
    this.wayOn = new WayOn(this, () => !this.isForHeroine && mgrGame.tryEnterMain());
    this.registerMsg({
      JUMP_PANEL: () => this.close(),
      // The ceremony opens the next screen itself.
      START_CONTRACT: () => {
        // Must come before `close`, so that the way on is already shut when the panel goes.
        this.wayOn.isOpen = false;
        mgrSound.playMusic(MUSIC.makeupRoom);
        this.close();
      },
      QUEEN_OVER_TO_COLLECT: () => this.openLock(),
    });
    // The skip button returns after 2.5 seconds; the other two only with `showWays`.
    for (const { node } of [this.buttonSkip, this.buttonStart, this.buttonClose]) hide(node);
    hide(this.spriteTitle);
    this.beginStory();
    mgrSound.playMusic(STORY_MUSIC);
    this.own(GameStatistics.stay(STAGE));
  }
  private bring(holder: Sprite, id: 'q_puwanjun' | 'q_niediankuibs' | 'q_bianjiabs2', x: number, y: number) {
    const figure = holder.addChild(new SpineNode(id));
    figure.pos(x, y);
    figure.play('idle');
    return figure;
  }

  // The story.

  private beginStory() {
    // The signs start at size zero because `showSign` only tweens them up to full size.
    for (const side of [this.spriteLeftRole, this.spriteRightRole]) Object.assign(this.signOf(side), PROP.SCALE0);
    hide(this.spriteKey);
    this.hideBubbles();
    Object.assign(this.bg, scaleTo(1.2));
    // The background starts to shrink just as the girl lands: her delay of 0.3 plus a fall of 1
    // second gives 1.3.
    tween(this.bg).delay(1.3).to(0.4, PROP.SCALE1).start();
    this.dropIn(this.spriteCenterRole);
    this.slideIn(this.spriteLeftRole, -400);
    this.slideIn(this.spriteRightRole, 400);
    // The seconds count from the start of the story, not from the previous row. A row moved to
    // another time therefore doesn't shift the ones after it.
    for (const [second, act] of this.story) {
      this.scheduleOnce(second, () => {
        if (!this.skip) act();
      });
    }
  }
  private dropIn(role: Sprite) {
    // The y from the layout is the landing place, so it must be read before the role is moved up
    // to -800.
    const { y } = role;
    Object.assign(role, scaleTo(1.2), { y: -800 });
    tween(role).delay(0.3).to(1, { y }, OPTION.BACK_OUT).to(0.4, PROP.SCALE1).start();
    this.playEffectOn(AURA.effect, role, AURA.x, AURA.y).setScale(AURA.near);
    // The aura shrinks together with the girl and by the same factor: 1.44 to 1.2 is 1.2 to 1,
    // like her own scale. The effect is looked up on each step, and a missing one is passed over.
    const shrink = (progress: number) => {
      const size = Mathf.lerp(AURA.near, AURA.far, progress);
      this.getEffect(AURA.effect, false)?.setScale(size);
    };
    tween(role).delay(1.3).during(0.4, shrink).start();
  }
  private slideIn(role: Sprite, from: number) {
    const { x } = role;
    role.x = from;
    // Ends at 2 + 0.5 = 2.5 seconds, the moment the skip button appears, so a skip doesn't meet a
    // character still sliding in.
    tween(role).delay(2).to(0.5, { x }, OPTION.BACK_OUT).start();
  }

  private hideBubbles() {
    for (const bubble of Object.values(this.bubbles)) hide(bubble);
  }
  /**
   * Hides all bubbles first, so only one line is visible at a time. Without a voice the line
   * appears silently.
   */
  private say(speaker: Speaker, text: string, voice?: SoundId) {
    this.hideBubbles();
    const bubble = this.bubbles[speaker];
    bubble.getChildByName('label', Label)!.text = text;
    Object.assign(bubble, PROP.SCALE0, { visible: true });
    // This bubble is mirrored.
    const scale = speaker === 'right' ? { scaleX: -1, scaleY: 1 } : PROP.SCALE1;
    tween(bubble).to(POP, scale, OPTION.BACK_OUT).start();
    if (voice) mgrSound.playTalk(voice);
  }
  /**
   * Shared by the story and the skip button. It moves the narrator's bubble for good, which is
   * fine only because no other line follows.
   */
  private askWhoTookIt(voice?: SoundId) {
    this.spriteBubble.y = 0;
    this.say('narrator', QUESTION, voice);
  }

  private fight() {
    mgrSound.playSound('fashu');
    for (const spell of SPELLS) this.attack(spell);
    // The bubble isn't moved by the girl's tween, so it gets the same rise; otherwise her next
    // line would appear 100 too low. The rise starts at 1 second, just after the spells strike at
    // 0.9.
    for (const node of [this.spriteCenterRole, this.spriteBubbleCenter]) {
      tween(node)
        .delay(1)
        .to(0.2, { y: node.y - 100 }, OPTION.BACK_OUT)
        .start();
    }
    this.scheduleOnce(1.2, () => this.removeEffect(AURA.effect));
  }
  private attack({ caster, cast, flight, strike }: Spell) {
    const holder = this.holders[caster];
    const target = this.spriteCenterRole;
    const spell = caster === 'left' ? this.spriteEffectLeft : this.spriteEffectRight;
    this.addEffect(cast, getSelfGlobalPos(holder)).play();
    // The spell node takes over the caster's coordinates, and the curve below uses those of both
    // holders, so all of them must share one coordinate space.
    spell.pos(holder.x, holder.y);
    this.playEffectOn(flight, spell);
    this.figures[caster].playAnims('atk', 'idle');
    // The wait of 0.4 leaves time for the casting; with 0.5 of flight, the strike comes after 0.9
    // seconds.
    tween(spell)
      .delay(0.4)
      .then(bezierFromTo(0.5, holder, target))
      .call(() => {
        // Removed before the check, so that a skip in mid-flight doesn't leave the flying effect
        // behind. The strike is then dropped, as the girl is hidden.
        this.removeEffect(flight);
        if (this.skip) return;
        this.addEffect(strike, getSelfGlobalPos(target)).play();
        this.figures.center.playAnims('hit', 'idle');
      })
      .start();
  }
  /** The girl in the middle runs off to the right, and loses a key. */
  private flee() {
    const { spriteCenterRole: role, spriteBubbleCenter: words, spriteKey: key } = this;
    tween(role)
      .to(1, { x: role.x + 600, y: role.y - 100 })
      .start();
    tween(words)
      .to(1, { x: words.x + 540, y: words.y - 100 })
      .start();
    show(key);
    // The key bounces down for 1 second and starts to tip over at 0.8, shortly before it comes to
    // rest.
    tween(key).to(1, { y: KEY_Y }, { easing: Ease.bounceOut }).start();
    tween(key).delay(0.8).to(0.4, { rotation: -80 }).start();
  }
  /**
   * The key leaves 0.2 seconds after the black sprite sets off, and both finish at 0.4.
   */
  private takeKey() {
    tween(this.spriteBlack).to(0.4, { x: 0 }).start();
    tween(this.spriteKey).delay(0.2).to(0.2, { x: KEY_GONE_X }).start();
  }

  /** The sign over a character's head. */
  private signOf(holder: Sprite) {
    return holder.getChildByName('surprised')!;
  }
  private surprise() {
    this.showSign(this.spriteLeftRole, 1);
    this.showSign(this.spriteRightRole, -1);
  }
  /**
   * `side` is the final horizontal scale, so -1 shows the sign mirrored.
   */
  private showSign(holder: Sprite, side: 1 | -1) {
    const sign = this.signOf(holder);
    tween(sign).to(0.3, { scaleX: side, scaleY: 1 }, OPTION.BACK_OUT).start();
    growIn(sign.getChildByName('mark')!, { delay: 0.2 });
  }
  /** The other two run after the key. */
  private follow() {
    const { spriteLeftRole: left, spriteRightRole: right } = this;
    // The signs go first, because turning the left holder would turn its sign too. The right
    // character needs no turn: its figure has been mirrored since `buildUi`.
    for (const holder of [left, right]) hide(this.signOf(holder));
    left.scaleX = -1;
    for (const figure of [this.figures.left, this.figures.right]) figure.play('walk');
    // On a wide screen, a wing would still be visible.
    tween(left).to(0.5, { x: -BESIDE_STAGE }).hide().start();
    tween(right).to(1, { x: -BESIDE_STAGE }).hide().start();
  }
  /**
   * Runs once: after a skip the story's own call is suppressed, and the skip button is gone well
   * before that call is due.
   */
  private showWays() {
    show(this.buttonStart.node);
    show(this.buttonClose.node);
    show(this.spriteTitle);
    vGridAdNode.addTo(this.nodeGridAdNode, GRID_SLOT, this.panelName);
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
  }

  on_click_buttonSkip() {
    if (this.skip) return;
    // Set before anything else, so that no later row of the story can disturb the closing scene
    // built below.
    this.skip = true;
    hide(this.buttonSkip.node);
    for (const holder of Object.values(this.holders)) hide(holder);
    this.askWhoTookIt();
    this.removeEffect(AURA.effect);
    // A skip during `flee` finds the key still falling. Its tweens are stopped first, or they
    // would go on changing the position set here.
    clearTween(this.spriteKey);
    Object.assign(this.spriteKey, { visible: true, y: KEY_Y });
    // Not guarded by `skip`, so it does run. The pause lets the player see the key before it is
    // taken.
    this.scheduleOnce(0.5, () => this.takeKey());
    this.showWays();
  }

  // The ways out.

  on_click_buttonStart() {
    GameStatistics.statisCommonEvent(LOOKS_FOR_CLUES);
    // Nothing here closes this panel; its handler for QUEEN_OVER_TO_COLLECT is what continues
    // after a clue.
    mgrAlert.openPanelLoading(randomOne(CLUE_GAMES));
    mgrSound.playMusic(MUSIC.makeupRoom);
  }
  /** A clue to the heroine was found: the key opens the next lock on her chain. */
  private openLock() {
    // The callback uses `scene` itself, so it may run only after the constructor has returned; the
    // animation is started separately, once the scene is on its layer.
    const scene = new registry.RoleUnLockAnim({
      finishCallback: () => {
        scene.destroy();
        this.leave();
      },
    });
    mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(scene).startAnim();
  }

  private get isForHeroine() {
    return registry.mgrCollect.getCollectRoleIdx() === HEROINE;
  }
  /** Leads back to what the player is collecting, or to the hub. */
  private leave() {
    // Both the close button and the end of the unlocking animation lead here, so a second call
    // while closing must do nothing.
    if (this.isClosing) return;
    mgrSound.playMusic(MUSIC.makeupRoom);
    const close = () => this.close();
    const closeForSuit = () => {
      this.wayOn.isOpen = false;
      close();
    };
    // The heroine comes first, then a suit that the player came from. If `backToSuitFrom` reports
    // that there is none, the panel simply closes with its way on still open.
    if (this.isForHeroine) backToCollection(HEROINE, close);
    else if (!backToSuitFrom(PART_SOURCE.queensPlot, closeForSuit)) close();
  }
  override on_click_buttonClose() {
    this.leave();
  }
}

function show(node: Sprite) {
  node.visible = true;
}
/**
 * Changes only the visibility; tweens and effects of the node have to be stopped separately.
 */
function hide(node: Sprite) {
  node.visible = false;
}
