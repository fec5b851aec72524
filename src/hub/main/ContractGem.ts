import { dissolveIn, dissolveOut } from '../../avatar/doll/props/dissolve';
import type { RoleContractRow } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { ResLoader } from '../../core/load/ResLoader';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../data/constants/resourceIds';
import type { Gemstone } from '../../features/collect/Gemstone';
import type { Sprite3D } from '../../platform';
import { ParticleNode } from '../../render/models/ParticleNode';
import { CONTRACT_TYPE } from '../../tables/roles';
import { mgrAlert } from '../mgrAlert';
import { BOOK_BONE, MAGIC_BOOK, putOutLights } from './magicBook';

/** The effects that replace the book's own lights. */
const BOOK_WAITS = '282';
const BOOK_OPENS = '283';
/** How many seconds the gem takes to appear, and to vanish. */
const APPEARS = 1;
const VANISHES = 0.5;

/** The place of the gem or the book: its parent node, its position there, and its rotation in degrees. */
export interface GemPlace {
  readonly parent: Sprite3D;
  readonly at?: readonly [x: number, y: number, z: number];
  readonly turn?: number;
}

/** The gem or magic book in which the doll sleeps. */
export class ContractGem {
  private readonly gemstone: Gemstone;
  private idleEffectNode: ParticleNode | null = null;

  constructor(
    private readonly contract: Readonly<RoleContractRow>,
    placeOf: (isBook: boolean) => GemPlace,
  ) {
    const { gemstoneModelId, gemstoneIdleAnim, type } = contract;
    this.gemstone = new registry.Gemstone(gemstoneModelId);
    const { parent, at = [0, 0, 0], turn = 0 } = placeOf(this.isBook);
    this.gemstone.setParent(parent);
    this.gemstone.setPosition(...at);
    this.gemstone.setRotation(0, turn, 0);
    if (this.isBook) this.gemstone.callIfLoaded(() => this.lightBook());
    const usual = type === CONTRACT_TYPE.human ? ANIMATION_DB_ID.mb_ruchuang_idle : MODEL_ANIM.GEMSTONE_YUANDIAN;
    this.gemstone.playAnim(gemstoneIdleAnim || usual, undefined, true);
  }
  private get isBook() {
    return this.contract.gemstoneModelId === MAGIC_BOOK;
  }
  private lightBook() {
    const bone = putOutLights(this.gemstone);
    if (!bone) return;
    this.idleEffectNode = bone.addChild(new ParticleNode(BOOK_WAITS));
    this.idleEffectNode.play();
  }

  /** Whether the gem is still loading. False if loading has failed. */
  get isLoading() {
    return this.gemstone.isLoading;
  }
  dissolveIn() {
    this.gemstone.callIfLoaded(() => dissolveIn(this.gemstone, APPEARS));
  }

  /** Lets the doll out, and makes the gem vanish. */
  open(out: Done) {
    if (this.isBook && this.gemstone.isLoaded) return this.openBook(out);
    if (this.gemstone.isLoaded) {
      const { gemstoneOpenAnim } = this.contract;
      if (gemstoneOpenAnim) this.gemstone.playAnim(gemstoneOpenAnim, undefined, false);
      dissolveOut(this.gemstone, VANISHES);
      Timer.callLater(VANISHES, () => this.dispose(), this.gemstone);
    } else {
      this.dispose();
    }
    out();
  }
  /** If the clip is missing, the doll still comes out. */
  private openBook(out: Done) {
    const loader = new ResLoader('ContractGem');
    loader.addAnimationId(ANIMATION_DB_ID.mb_ruchuang_ruchang);
    loader.addParticleId(BOOK_OPENS);
    mgrAlert.openWait(loader, () => {
      if (!this.gemstone.isDisposed) this.playBook(out);
    });
  }
  private playBook(out: Done) {
    this.idleEffectNode?.dispose();
    this.gemstone.findChild(BOOK_BONE)?.addChild(new ParticleNode(BOOK_OPENS)).playAndAutoDestroy(5, 0.5);
    const end = () => {
      this.dispose();
      out();
    };
    this.gemstone.node.once('Exit', this, () => Timer.callLaterFrame(1, end, this.gemstone));
    this.gemstone.playAnim(ANIMATION_DB_ID.mb_ruchuang_ruchang, undefined, false);
  }

  dispose() {
    if (!this.gemstone.isDisposed) this.gemstone.dispose();
  }
}
