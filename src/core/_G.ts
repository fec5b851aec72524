import type { MessageName, Messages } from '../contracts/messages';
import type { Done } from '../contracts/shared';
import type { Camera, Scene3D, ShaderVariant } from '../platform';
import type { requireModule } from '../ui/base/requireModule';
import { DESIGN } from './DESIGN';
import { MsgHandler, type Sending } from './MsgHandler';
import { PATCH_INFO } from './PATCH_INFO';
import type { Pool } from './pool/Pool';
import type { PoolManager } from './pool/PoolManager';
import { registry } from './registry';
import { SDK_VERSIONS_VALUE } from './SDK_VERSIONS_VALUE';

/**
 * The globals that all code can use: messages, screen sizes, facts about the build, and what the start script puts
 * here.
 */
export class _G {
  private static readonly m_MsgHandler = new MsgHandler();

  /** Sends a message on the bus. This is the usual way to do so. */
  static sendMsg<Name extends MessageName>(name: Name, ...value: Sending<Messages[Name]>) {
    _G.m_MsgHandler.sendMsg(name, ...value);
  }

  /** Asks the player to check the network. `mgrAlert` sets these two once it has loaded. */
  static showReconnectDialog: Done | undefined;
  static hideReconnectDialog: Done | undefined;
  /** The scene and the camera for effects in front of all panels. */
  static effectScene: Scene3D | undefined;
  static effectCamera: Camera | undefined;

  // `UIRoot` sets these four when it fits the screen. The fitted area is in the middle of the canvas.
  static canvasWidth = DESIGN.width;
  static canvasHeight = DESIGN.height;
  static canvasFitWidth = DESIGN.width;
  static canvasFitHeight = DESIGN.height;

  static get left() {
    return (this.canvasWidth - this.canvasFitWidth) / 2;
  }
  static get top() {
    return (this.canvasHeight - this.canvasFitHeight) / 2;
  }
  static get right() {
    return this.canvasWidth - this.left;
  }
  static get bottom() {
    return this.canvasHeight - this.top;
  }
  static get centerX() {
    return this.canvasWidth / 2;
  }
  static get centerY() {
    return this.canvasHeight / 2;
  }
  static get center() {
    return { x: this.centerX, y: this.centerY };
  }

  /**
   * A developers' build contains the tools of `src/debug`, sends no crash reports, logs everything and simulates some
   * of the channel's replies.
   */
  static readonly H5_TEST: boolean = !!import.meta.env.VITE_H5_TEST;
  /** @public For code that must not be in a release. */
  static readonly DEBUG: boolean = false;
  static readonly GAME_ID = '83';
  /** The version of the save record's layout. Records of other versions are not read. */
  static readonly RECORD_VERSION = 16;
  static readonly GAME_VERSION = 'v0422.1733';
  /** @public For the console of a released page. */
  static readonly PATCH_VERSION = '0';
  /** @public For the same. */
  static readonly PATCH_INFO = PATCH_INFO;
  static readonly SDK_VERSION: string = SDK_VERSIONS_VALUE.V6;
  /** Movements in fixed steps make this many steps per second. */
  static readonly gameFrameRate = 50;

  /** Whether a guide is running. Nobody sets this: it ends with the guide. */
  static get isGuiding(): boolean {
    // Small tests may have no guides.
    return registry.mgrGuide?.isGuiding ?? false;
  }
  /** Frames per second, as the start script measures them. */
  static FPS = 0;
  /** The shaders to compile before a model or an effect is shown, by its id. */
  static shaderVariantData: Record<string, readonly ShaderVariant[]> = {};
  /** The class of a panel by its name; set by the start script. */
  static requireModule: typeof requireModule;

  // The pools set these when their files load.
  static pool: Pool;
  static poolManager: PoolManager;

  /** @public For callbacks that do nothing. */
  static readonly EMPTY_FUN = () => {};
}

registry._G = _G;
declare module './registry' {
  interface Registry {
    _G: typeof _G;
  }
}
