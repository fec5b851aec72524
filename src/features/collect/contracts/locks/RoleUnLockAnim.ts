import type { AnimationId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { mgrRes } from '../../../../core/load/mgrRes';
import { RES_TYPE } from '../../../../core/load/RES_TYPE';
import { ResLoader } from '../../../../core/load/ResLoader';
import { registry } from '../../../../core/registry';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { SkinnedMeshRenderer } from '../../../../platform';
import type { Model } from '../../../../render/models/Model';
import { FINGER_EFFECT } from '../../../../ui/effects/GuideFinger';
import { addFiles } from '../ceremony/files';
import { SceneBox } from '../ceremony/SceneBox';
import { atEnd, atSecond, Stage, type TapPlace } from '../ceremony/Stage';
import { DOOR_VIEW } from './lockedDoor';

const OPEN_LOCK = 'res/_unity/Conventional/Assets/Artist/model/prop/suolian/suolian05.lmat';
const SKY = '258';
const CHAIN: TapPlace = { finger: [100, 100], below: 60 };
/** Seconds until the key has opened its lock. */
const SPRINGS_OPEN = 1.6;
/** Seconds for which the open lock is shown. */
const REST = 1;

interface Lock {
  /** The node of the chain. */
  readonly node: string;
  readonly chain: AnimationId;
  readonly key: AnimationId;
  readonly camera: AnimationId;
}
/** The locks in the order in which they open. */
const LOCKS: readonly Lock[] = [
  {
    node: 'suo01',
    chain: ANIMATION_DB_ID.kaisuo_kaisuo01,
    key: ANIMATION_DB_ID.yaoshi_kaisuo01,
    camera: ANIMATION_DB_ID.shexiangji_kaisuo_kaisuo01,
  },
  {
    node: 'suo03',
    chain: ANIMATION_DB_ID.kaisuo_kaisuo02,
    key: ANIMATION_DB_ID.yaoshi_kaisuo02,
    camera: ANIMATION_DB_ID.shexiangji_kaisuo_kaisuo02,
  },
  {
    node: 'suo02',
    chain: ANIMATION_DB_ID.kaisuo_kaisuo03,
    key: ANIMATION_DB_ID.yaoshi_kaisuo03,
    camera: ANIMATION_DB_ID.shexiangji_kaisuo_kaisuo03,
  },
  {
    node: 'suo04',
    chain: ANIMATION_DB_ID.kaisuo_kaisuo04,
    key: ANIMATION_DB_ID.yaoshi_kaisuo04,
    camera: ANIMATION_DB_ID.shexiangji_kaisuo_kaisuo04,
  },
];

/** Character 14 waits behind a chain with four locks. Each of her tests gives a key that opens one. */
export class RoleUnLockAnim extends SceneBox {
  /** How many of the character's tests are done. The last one has given the key. */
  private readonly keyCount = registry.mgrRoleTest.getRoleTestedCount(ROLEIDX_NAME_MAP.KC);
  private chain: Model | null = null;

  constructor(private readonly context: { readonly finishCallback: Done }) {
    super();
    this.name = 'RoleUnLockAnim';
  }
  /** The lock that opens now; undefined if all four are open already. */
  private get lock(): Lock | undefined {
    return LOCKS[this.keyCount - 1];
  }

  private getResLoader() {
    const loader = new ResLoader('RoleUnLockAnim');
    loader.addMaterail(OPEN_LOCK);
    addFiles(loader, {
      clips: [
        ANIMATION_DB_ID.kaisuo_idle,
        ANIMATION_DB_ID.yaoshi_idle,
        ANIMATION_DB_ID.shexiangji_kaisuo_idle,
        MODEL_ANIM.TMZM_LAHUILAI02,
        this.lock?.chain,
        this.lock?.key,
        this.lock?.camera,
      ],
      models: [MODEL_DB_ID.tmzm, MODEL_DB_ID.suolian, MODEL_DB_ID.yaoshi, MODEL_DB_ID.shexiangji_kaisuo],
      effects: [SKY, FINGER_EFFECT],
    });
    return loader;
  }
  startAnim(onLoaded?: Done) {
    if (this.bStart) return;
    this.bStart = true;
    mgrAlert.openWait(this.keep(this.getResLoader()), () => {
      if (this.destroyed) return;
      onLoaded?.();
      Stage.load(this, (stage) => {
        this.stage = stage;
        if (stage) this.showChain(stage);
        else this.finish();
      });
    });
  }

  private showChain(stage: Stage) {
    const door = stage.put(MODEL_DB_ID.tmzm);
    this.chain = stage.put(MODEL_DB_ID.suolian);
    for (const { node } of LOCKS.slice(0, this.lock ? this.keyCount - 1 : this.keyCount)) this.showOpen(node);
    const key = this.lock ? stage.put(MODEL_DB_ID.yaoshi) : null;
    stage.film(MODEL_DB_ID.shexiangji_kaisuo, DOOR_VIEW);
    stage.addEffect(SKY);
    const stopWaiting = stage.repeat([
      [door, MODEL_ANIM.TMZM_LAHUILAI02],
      [this.chain, ANIMATION_DB_ID.kaisuo_idle],
      [key, ANIMATION_DB_ID.yaoshi_idle],
      [stage.camera, ANIMATION_DB_ID.shexiangji_kaisuo_idle],
    ]);
    const { lock } = this;
    if (!lock) return stage.later(2 * REST, () => this.finish());
    stage.awaitTap(CHAIN, () => {
      stopWaiting();
      this.open(stage, lock, key);
    });
  }
  private open(stage: Stage, lock: Lock, key: Model | null) {
    stage.play(
      [
        [this.chain, lock.chain],
        [key, lock.key],
        [stage.camera, lock.camera],
      ],
      atSecond(SPRINGS_OPEN, () => mgrSound.playSound('zlvsd_26')),
      atEnd(() => {
        this.showOpen(lock.node);
        stage.later(REST, () => this.finish());
      }),
    );
  }
  private showOpen(lock: string) {
    const renderer = this.chain?.callable && this.chain.findChild(lock)?.getComponent(SkinnedMeshRenderer);
    const material = mgrRes.tryLoadRes(OPEN_LOCK, RES_TYPE.MATERIAL);
    if (renderer && material) renderer.sharedMaterial = material;
  }

  private finish() {
    this.clearStage();
    this.context.finishCallback();
  }
}

registry.RoleUnLockAnim = RoleUnLockAnim;
declare module '../../../../core/registry' {
  interface Registry {
    RoleUnLockAnim: typeof RoleUnLockAnim;
  }
}
