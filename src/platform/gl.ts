/** Both renderers in one WebGL2 context. PixiJS draws the frame; three.js draws only when it is allowed to. */
import { ColorManagement, LinearSRGBColorSpace, WebGLRenderer as ThreeRenderer, WebGLRenderTarget } from 'three';
import { host } from './host/host';
import { loop } from './loop';
import {
  AccessibilitySystem,
  type Container,
  DOMAdapter,
  EventSystem,
  extensions,
  GlProgram,
  getMaxFragmentPrecision,
  loadEnvironmentExtensions,
  WebGLRenderer as PixiRenderer,
  type RenderOptions,
  type TextureSource,
  Ticker,
} from './pixi';

/** A method of three.js that is missing from its types. */
interface Framebuffers {
  setRenderTargetFramebuffer(target: WebGLRenderTarget, framebuffer: WebGLFramebuffer): void;
}

/**
 * How many pictures PixiJS draws in one call. For every pixel its program searches for the right picture: without a
 * graphics card, the usual 16 would take twice the time.
 */
const PICTURES_IN_A_CALL = 4;
/** What browsers call the programs that draw in place of a graphics card. */
const NO_CARD = /SwiftShader|llvmpipe|Basic Render/i;
/** PixiJS needs to clean up only every few seconds. */
const FRAMES_TO_HOUSEKEEPING = 60;
/** If a graphics context has not come back after this many ms of play, it will not come back at all. */
const LOST_MS = 8000;

/**
 * PixiJS opens a second context only to ask whether programs support high precision. Without a graphics card that takes
 * half a second, and WebGL 2 always does. So PixiJS gets this answer and remembers it.
 */
function tellPrecision() {
  const adapter = DOMAdapter.get();
  const context = { getShaderPrecisionFormat: () => ({ precision: 23 }), isContextLost: () => true };
  DOMAdapter.set({ ...adapter, createCanvas: () => ({ getContext: () => context }) as unknown as HTMLCanvasElement });
  getMaxFragmentPrecision();
  DOMAdapter.set(adapter);
}

/**
 * PixiJS reads this limit for every picture, and each time WebGL would wait until the GPU has finished all earlier
 * work.
 */
function rememberFlattest(context: WebGL2RenderingContext) {
  const limit = context.getExtension('EXT_texture_filter_anisotropic')?.MAX_TEXTURE_MAX_ANISOTROPY_EXT;
  const flattest = limit && context.getParameter(limit);
  const ask = context.getParameter.bind(context);
  context.getParameter = (name) => (name === limit ? flattest : ask(name));
}

function findCard(context: WebGL2RenderingContext): boolean {
  const names = context.getExtension('WEBGL_debug_renderer_info');
  return !NO_CARD.test(context.getParameter(names?.UNMASKED_RENDERER_WEBGL ?? context.RENDERER));
}

/**
 * The GL state always belongs to PixiJS, except inside `in3D`. Without a canvas, for example in Node, nothing is drawn.
 */
class Context {
  pixi: PixiRenderer | null = null;
  three: (ThreeRenderer & Framebuffers) | null = null;
  /** Whether a graphics card draws. Without one, each pixel takes time. */
  hasCard = false;

  private context: WebGL2RenderingContext | null = null;
  private readonly restored: (() => void)[] = [];
  /** Ms of play since the context was lost. */
  private lostFor = 0;
  /** How many PixiJS renderings are running, one inside the other. */
  private renderings = 0;
  private inside3D = false;
  private readonly picture = new WebGLRenderTarget(1, 1);

  /** Creates the context and both renderers. Returns false if the browser does not support WebGL 2. */
  async start(canvas: HTMLCanvasElement): Promise<boolean> {
    const context = canvas.getContext('webgl2', { alpha: false, antialias: true, depth: true, stencil: true });
    if (!context) return false;
    rememberFlattest(context);
    this.hasCard = findCard(context);
    // Colours are used as stored.
    ColorManagement.enabled = false;
    const three = new ThreeRenderer({ canvas, context });
    three.autoClear = false;
    three.sortObjects = false;
    three.outputColorSpace = LinearSRGBColorSpace;
    // The platform handles input and the page itself: PixiJS would search its whole tree at every move of the pointer.
    await loadEnvironmentExtensions(false);
    extensions.remove(EventSystem, AccessibilitySystem);
    // PixiJS cleans up as part of our frames.
    Ticker.system.autoStart = false;
    tellPrecision();
    // With less, phones find only whole pixels in large pictures, and texts look smudged.
    GlProgram.defaultOptions.preferredFragmentPrecision = 'highp';
    const pixi = new PixiRenderer();
    const { width, height } = canvas;
    // Where nothing is drawn yet, the canvas looks like the page.
    const background = getComputedStyle(document.body).backgroundColor;
    await pixi.init({
      canvas,
      context,
      width,
      height,
      resolution: 1,
      antialias: true,
      background,
      skipExtensionImports: true,
    });
    this.limitPictures(pixi);
    // Makes three.js draw on a framebuffer that it does not own.
    Object.assign(this.picture, { isXRRenderTarget: true });
    Object.assign(this, { context, pixi, three });
    this.resize(width, height);
    // This listener is added after those of the two libraries, so that both are ready when it runs.
    canvas.addEventListener('webglcontextrestored', () => {
      this.limitPictures(pixi);
      // Both libraries have changed the new context's state, which must belong to PixiJS.
      this.in3D(() => {});
      for (const call of this.restored) call();
    });
    return true;
  }

  /** PixiJS reads its limits again for every new context. */
  private limitPictures({ limits }: PixiRenderer) {
    limits.maxBatchableTextures = PICTURES_IN_A_CALL;
    // After 3D it clears all texture units below this limit. It never uses more than those in a call.
    limits.maxTextures = PICTURES_IN_A_CALL;
  }

  /** False before the start, without a canvas, and while the context is lost. */
  get ready(): boolean {
    return !!this.pixi && !!this.context && !this.context.isContextLost();
  }

  /** Whether PixiJS has sent a picture to the GPU. Without a canvas, all pictures count as sent. */
  holds(source: TextureSource): boolean {
    return !this.pixi || !!source._gpuData[this.pixi.uid];
  }

  /** Sets the size of the canvas, in its own pixels. */
  resize(width: number, height: number): void {
    this.pixi?.resize(width, height, 1);
    this.in3D(() => this.three?.setSize(width, height, false));
  }

  /** Adds a call that runs when a lost context is back. All drawn pictures are empty then. */
  onRestored(call: () => void): void {
    this.restored.push(call);
  }

  /** Draws the frame. */
  draw(root: Container): void {
    this.watchLoss();
    if (loop.frame % FRAMES_TO_HOUSEKEEPING === 0) Ticker.system.update();
    this.render({ container: root });
  }

  /**
   * Usually browsers restore a lost context automatically. If one does not, the player would look at a frozen picture.
   */
  private watchLoss() {
    const before = this.lostFor;
    this.lostFor = this.context?.isContextLost() ? before + loop.delta : 0;
    if (before < LOST_MS && this.lostFor >= LOST_MS) host.reload();
  }

  /** All PixiJS renderings go through here, including those into pictures. */
  render(options: RenderOptions): void {
    if (!this.ready) return;
    this.renderings += 1;
    try {
      this.pixi!.render(options);
    } finally {
      this.renderings -= 1;
    }
  }

  /** Lets `call` use three.js, then gives the state back to PixiJS as it was. */
  in3D<Result>(call: () => Result): Result {
    const { pixi, three, context } = this;
    if (!pixi || !three || !context || this.inside3D) return call();
    this.inside3D = true;
    context.bindVertexArray(null);
    three.resetState();
    try {
      return call();
    } finally {
      this.inside3D = false;
      // The order matters: PixiJS relies on the state that `resetState` of three.js leaves behind.
      three.resetState();
      pixi.resetState();
      const targets = pixi.renderTarget;
      if (this.renderings) {
        targets.bind(targets.getBindState());
        const { stencilMode, stencilReference } = targets.getGpuRenderTarget(targets.renderTarget);
        pixi.stencil.setStencilMode(stencilMode, stencilReference);
      }
    }
  }

  /** Whether PixiJS is drawing on a temporary layer, for a filter or a mask. 3D cannot be drawn there. */
  get isOnLayer(): boolean {
    const targets = this.pixi?.renderTarget;
    return this.renderings > 0 && targets?.renderTarget !== targets?.rootRenderTarget;
  }

  /** Whether PixiJS is drawing on the canvas itself, not into a picture. */
  get isOnCanvas(): boolean {
    return this.pixi?.renderTarget.renderTarget.isRoot ?? false;
  }

  /**
   * Lets `call` draw with three.js into a picture, or with null to PixiJS's current target: the canvas, or the picture
   * of a whole tree. `isFlipped` tells that the picture's rows are in the opposite order to three.js's.
   */
  drawOn(picture: TextureSource | null, call: (isFlipped: boolean) => void, needsDepth = true): void {
    if (!this.ready) return;
    const three = this.three!;
    const pixi = this.pixi!;
    const targets = pixi.renderTarget;
    const before = this.renderings ? targets.getBindState() : null;
    if (picture || !before) targets.bind({ target: picture ?? pixi.view.renderTarget, clear: false });
    const target = targets.renderTarget;
    const { isRoot, pixelWidth: width, pixelHeight: height } = target;
    if (!isRoot && needsDepth) targets.ensureDepthStencil();
    const { framebuffer } = targets.getGpuRenderTarget(target);

    this.in3D(() => {
      if (isRoot) three.setRenderTarget(null);
      else {
        three.setRenderTargetFramebuffer(this.picture, framebuffer);
        this.picture.viewport.set(0, 0, width, height);
        three.setRenderTarget(this.picture);
      }
      call(!isRoot);
    });
    if (!isRoot) targets.finishRenderPass();
    if (picture && before) targets.bind(before);
  }
}

export const gl = new Context();
