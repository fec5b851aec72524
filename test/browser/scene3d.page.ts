/** How 3D scenes look: each case fills the stage again and lists the expected colours of pixels. */
import { toHexColor } from '../../src/core/tools/texts';
import {
  Camera,
  ColorFilter,
  host,
  LineSprite3D,
  LitMaterial,
  type Material,
  MeshSprite3D,
  ParticleSystem,
  PrimitiveMesh,
  Rectangle,
  RenderTexture,
  Scene3D,
  Shader3D,
  ShaderMaterial,
  SkinnedMeshSprite3D,
  Sprite,
  Sprite3D,
  stage,
  type Texture,
  Texture2D,
  TrailNode3D,
  UnlitMaterial,
  Vector2,
  Vector3,
  Vector4,
} from '../../src/platform';
import { EffectMaterial } from '../../src/platform/3d/effects/EffectMaterial';
import { Mesh } from '../../src/platform/3d/Mesh';
import { gl } from '../../src/platform/gl';
import {
  BLUE,
  disc,
  fourColors,
  GREEN,
  type Look,
  PIXELS_A_UNIT,
  placeInScene,
  RED,
  show,
  startStage,
  whatDiffers,
} from './canvas';

/**
 * Three different channels, none of them 0 or 255, so that both adding and mixing show in each.
 * Half-transparent white over it gives `#c0a0b0`.
 */
const PURPLE = '#804060';

/**
 * Adds the node at once, so the order of the calls is the order of drawing: a rectangle made after
 * a scene lies over it.
 */
function rect(x: number, y: number, width: number, height: number, color: string, parent: Sprite = stage): Sprite {
  const node = parent.addChild(new Sprite());
  node.graphics.drawRect(x, y, width, height, color);
  return node;
}

/**
 * Reads the pairs after the `#`: `#ff8003` becomes 1, 0.502 and 0.012, with an alpha of 1.
 */
const colorOf = (color: string) => {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16) / 255);
  return new Vector4(r, g, b, 1);
};
/**
 * The cases use mode 2 to mix by alpha and mode 3 to add light. Alpha is set after the colour,
 * because `colorOf` brings its own 1.
 */
function plain(color: string, mode: 0 | 1 | 2 | 3 = 0, alpha = 1): UnlitMaterial {
  const material = new UnlitMaterial();
  material.renderMode = mode;
  material.albedoColor = colorOf(color);
  material.albedoColor.w = alpha;
  return material;
}

/** A scene whose camera uses stage units. */
function addScene(parent: Sprite = stage) {
  const scene = parent.addChild(new Scene3D());
  return { scene, camera: addCamera(scene) };
}
function addCamera(scene: Scene3D) {
  const camera = scene.root.addChild(new Camera());
  camera.orthographic = true;
  // The camera looks towards smaller z, so of two squares the one with the larger z is nearer and
  // hides the other.
  camera.transform.localPositionZ = 10;
  return camera;
}
/** An upright square of 100 x 100 around a stage point. */
function square(scene: Scene3D, x: number, y: number, material: Material, z = 0): MeshSprite3D {
  // The quad is 1 x 1 and gets its size from the scale: around 100,100 it covers 50 to 150 on the
  // stage. Cases that set another `localScale` replace this size.
  const node = scene.root.addChild(new MeshSprite3D(PrimitiveMesh.createQuad(1, 1)));
  node.transform.localPosition = placeInScene(x, y, z);
  node.transform.localScale = new Vector3(100 / PIXELS_A_UNIT, 100 / PIXELS_A_UNIT, 1);
  node.renderer.sharedMaterial = material;
  return node;
}

/** Adds up the bytes of all empty pictures that the graphics card makes from now on, to draw on them. */
function watchBuffers(): () => number {
  // Lays counting functions over those of the WebGL context, and they stay there. A second call
  // wraps the first, but each has its own sum, so the results do not mix.
  const context = gl.pixi!.gl;
  let bytes = 0;
  const watch = (name: keyof WebGL2RenderingContext, sizeOf: (...values: number[]) => number) => {
    const make = context[name] as (...values: unknown[]) => void;
    Object.assign(context, {
      [name](...values: unknown[]) {
        // `texImage2D` counts if its last argument is null, which means memory without content;
        // uploads of pictures are left out. The other two calls have no content at all. With 4
        // bytes a pixel, 64 x 64 adds 16384, and four samples make that 65536.
        if (values.at(-1) === null || name !== 'texImage2D') bytes += 4 * sizeOf(...(values as number[]));
        // WebGL functions fail when they are called without their context as `this`.
        make.apply(context, values);
      },
    });
  };
  watch('texImage2D', (_target, _level, _format, width = 0, height = 0) => width * height);
  watch('renderbufferStorage', (_target, _format, width = 0, height = 0) => width * height);
  watch('renderbufferStorageMultisample', (_target, samples = 0, _format, width = 0, height = 0) => {
    return samples * width * height;
  });
  return () => bytes;
}

/** The last colour is half transparent. */
const picture = () => fourColors('#ffffff80');
/** Its transparent corners are black. */
const whiteDisc = () => disc('#ffffff', 64);

/**
 * With `BONE`, the position is already skinned when it meets `u_WorldMat`, while the normal is not
 * and needs `world * skin`; using `world` for both would move the position twice. `v_Height` is
 * the height on the screen after the perspective division, above 0 in the upper half.
 */
const VERTEX = `
attribute vec4 a_Position;
attribute vec3 a_Normal;
attribute vec2 a_Texcoord0;
uniform mat4 u_MvpMatrix;
uniform mat4 u_WorldMat;
varying vec2 v_Texcoord;
varying vec3 v_Normal;
varying vec3 v_World;
varying float v_Height;
void main() {
  vec4 position = a_Position;
  mat4 world = u_WorldMat;
  #ifdef BONE
    mat4 skin = skinMatrix();
    position = skin * position;
    world = world * skin;
  #endif
  v_Texcoord = a_Texcoord0;
  v_Normal = mat3(world) * a_Normal;
  v_World = (u_WorldMat * position).xyz;
  gl_Position = u_MvpMatrix * position;
  v_Height = gl_Position.y / gl_Position.w;
}`;

/**
 * The values that a case can set. `u_Missing` is in the program but not here, so it has to arrive
 * as 0.
 */
interface TestValues {
  u_Tint: Vector4;
  u_Parts: Vector2;
  u_Picture: Texture;
  u_Strength: number;
}
/**
 * The define picks the branch of the fragment program; without one, the normal is shown as a
 * colour.
 */
class TestMaterial extends ShaderMaterial<TestValues> {
  constructor(define?: string) {
    super('Test');
    if (define) this.setDefine(define, true);
  }
}
// Has to run before the first `TestMaterial` is made, as that asks for the program by this name.
// `TINT` adds `u_Missing`, so a value left over there would show in the colour. `PICTURE` drops
// the alpha, and `GIVEN` shows values that no case sets.
Shader3D.add(
  'Test',
  VERTEX,
  `
precision lowp float;
struct SunLight { vec3 direction; vec3 color; };
uniform SunLight u_SunLight;
uniform highp vec3 u_CameraPos;
uniform highp float u_Time;
uniform vec4 u_Tint; // a comment; uniform vec4 u_Nothing;
uniform vec2 u_Parts, u_Missing;
uniform sampler2D u_Picture;
uniform float u_Strength;
varying highp vec2 v_Texcoord;
varying highp vec3 v_Normal, v_World;
varying highp float v_Height;
void main() {
  #if defined(TINT)
    gl_FragColor = u_Tint * vec4(1.0, u_Parts.yx, 1.0) + u_Missing.xxyy;
  #elif defined(PICTURE)
    gl_FragColor = vec4(texture2D(u_Picture, v_Texcoord).rgb, 1.0);
  #elif defined(HEIGHT)
    gl_FragColor = vec4(v_Height > 0.0 ? 1.0 : 0.0, v_World.y > 0.0 ? 1.0 : 0.0, 0.0, 1.0);
  #elif defined(GIVEN)
    gl_FragColor = vec4(-u_SunLight.direction.z, u_CameraPos.z / 10.0, u_SunLight.color.b, u_Time > 0.0 ? 1.0 : 0.0);
  #else
    gl_FragColor = vec4(v_Normal, 1.0);
  #endif
}`,
);

/**
 * Points are stage pixels here, with no cells. Where a case paints no ground, `#000000` stands for
 * a place that nothing was drawn on. Results that are not colours, such as counts, are shown as a
 * green or red square.
 */
const cases: Record<string, () => Look> = {
  'a scene is drawn between its neighbours and fills the canvas, whatever its parents do'() {
    rect(0, 0, 576, 1024, PURPLE);
    const holder = stage.addChild(new Sprite());
    // Each of these would move, hide or cut a 2D child, but the squares must appear at their stage
    // points, around 100,100 and 450,900. The values 128 and 3 in the first colour would change if
    // it were converted between linear and sRGB.
    Object.assign(holder, { x: 100, y: 50, scaleX: 0.5, rotation: 30, alpha: 0 });
    holder.scrollRect = new Rectangle(0, 0, 10, 10);
    const { scene } = addScene(holder);
    square(scene, 100, 100, plain('#ff8003'));
    square(scene, 450, 900, plain(GREEN));
    rect(100, 0, 20, 1024, BLUE);
    return { '60,60': '#ff8003', '145,145': '#ff8003', '155,100': PURPLE, '110,100': BLUE, '450,900': GREEN };
  },
  'what follows a scene is masked and clipped as before'() {
    rect(0, 0, 576, 1024, PURPLE);
    const clip = stage.addChild(new Sprite());
    clip.scrollRect = new Rectangle(100, 100, 100, 100);
    rect(0, 0, 300, 300, RED, clip);
    square(addScene(clip).scene, 50, 50, plain(GREEN));
    rect(150, 0, 300, 300, BLUE, clip);
    // The window from 100 to 200 must hold before and after the scene: red up to 150, then blue,
    // and purple outside. The scene itself is not cut, hence green at 50,50.
    return { '50,50': GREEN, '120,150': RED, '180,150': BLUE, '250,150': PURPLE, '180,50': PURPLE, '20,250': PURPLE };
  },
  'hidden scenes and inactive nodes draw nothing'() {
    rect(0, 0, 576, 1024, PURPLE);
    const { scene } = addScene();
    // The five squares are switched off at different levels: node, renderer, 2D parent and scene.
    // The one at 100,500 stays on and shows that the rest would have been visible.
    square(scene, 100, 100, plain(GREEN)).active = false;
    square(scene, 100, 300, plain(GREEN)).renderer.enabled = false;
    square(scene, 100, 500, plain(GREEN));
    const holder = stage.addChild(new Sprite());
    square(addScene(holder).scene, 100, 700, plain(GREEN));
    holder.visible = false;
    const resting = addScene().scene;
    square(resting, 100, 900, plain(GREEN));
    resting.active = false;
    return { '100,100': PURPLE, '100,300': PURPLE, '100,500': GREEN, '100,700': PURPLE, '100,900': PURPLE };
  },
  'behind an opaque picture that fills the screen, a scene is drawn once and then rests'() {
    const { scene, camera } = addScene();
    square(scene, 100, 100, plain(GREEN));
    let drawings = 0;
    // Laid over the method of this one camera to count the calls; the real drawing is still done
    // by the prototype.
    camera.render = () => {
      drawings += 1;
      Camera.prototype.render.call(camera);
    };
    const backdrop = show(stage, Object.assign(new Texture2D(576, 1024), { hasNoAlpha: true }));
    for (let frame = 0; frame < 3; frame++) stage.draw();
    rect(0, 0, 50, 50, drawings === 1 ? GREEN : RED);
    // Hidden after the count, so the scene must wake up again: green at 100,100 comes from a later
    // drawing.
    backdrop.visible = false;
    return { '10,10': GREEN, '100,100': GREEN };
  },
  'depth counts within a scene and never between two scenes'() {
    const far = addScene().scene;
    square(far, 100, 100, plain(RED), 3);
    square(far, 150, 100, plain(GREEN), -3);
    square(addScene().scene, 100, 150, plain(BLUE), -5);
    // At 130,130 blue wins although its z is -5 and red's is 3: the second scene starts with a
    // depth of its own. At 130,70, within one scene, the nearer red wins over green.
    return { '70,70': RED, '130,70': RED, '170,70': GREEN, '70,130': BLUE, '130,130': BLUE };
  },
  'cameras draw in order and by layers, the later ones over the depth left by earlier ones'() {
    rect(0, 0, 576, 1024, PURPLE);
    const { scene, camera } = addScene();
    camera.renderingOrder = 2;
    // Keeps colour and depth of the camera before it. So green, drawn later but at a smaller z
    // than red, stays hidden at 130,100 and shows at 180,100.
    camera.clearFlag = 'nothing';
    camera.cullingMask = 1 << 4;
    // Added second but drawn first, since the other camera has the higher `renderingOrder`. Blue
    // is on layer 5, which neither mask contains.
    const first = addCamera(scene);
    first.cullingMask = 1 << 0;
    square(scene, 100, 100, plain(RED), 2);
    square(scene, 150, 100, plain(GREEN)).layer = 4;
    square(scene, 300, 100, plain(BLUE)).layer = 5;
    return { '130,100': RED, '180,100': GREEN, '300,100': PURPLE };
  },
  'a camera may clear the picture with a colour'() {
    rect(0, 0, 576, 1024, PURPLE);
    const { scene, camera } = addScene();
    camera.clearFlag = 'color';
    camera.clearColor = colorOf('#123456');
    square(scene, 100, 100, plain(RED));
    return { '100,100': RED, '300,300': '#123456' };
  },
  'a perspective camera makes far things small and shows them upright'() {
    const { scene, camera } = addScene();
    Object.assign(camera, { orthographic: false, fieldOfView: 90 });
    // At a distance of 10 the picture is 20 units high, so a square of 4 takes a fifth of 1024 pixels.
    const node = square(scene, 288, 512, new TestMaterial('PICTURE'));
    (node.renderer.sharedMaterial as TestMaterial).setValue('u_Picture', picture());
    node.transform.localScale = new Vector3(4, 4, 1);
    // A fifth of 1024 is about 205, so the square spans roughly 186 to 390 across and 410 to 614
    // down. 290,405 and 175,512 lie just outside.
    return { '190,420': RED, '380,420': GREEN, '190,600': BLUE, '290,405': '#000000', '175,512': '#000000' };
  },
  'pictures keep their colours and have their first row at the top'() {
    rect(0, 0, 576, 1024, PURPLE);
    const { scene } = addScene();
    const material = new UnlitMaterial();
    material.renderMode = UnlitMaterial.RENDERMODE_TRANSPARENT;
    material.albedoTexture = picture();
    square(scene, 100, 100, material);
    const tiled = new UnlitMaterial();
    tiled.albedoTexture = picture();
    // Half of the picture in each direction fills the square, counted from its lower left corner,
    // so the whole square is blue.
    tiled.tilingOffset = new Vector4(0.5, 0.5, 0, 0);
    square(scene, 300, 100, tiled);
    return { '75,75': RED, '125,75': GREEN, '75,125': BLUE, '125,125': '#c0a0b0', '260,60': BLUE, '340,140': BLUE };
  },
  'lower queues come first; from 3000 on, things farther away come first'() {
    const { scene } = addScene();
    const half = (color: string, queue: number) => {
      const material = plain(color, 2, 0.5);
      material.renderQueue = queue;
      // Without a depth test the order alone decides the result.
      material.depthTest = 'off';
      return material;
    };
    square(scene, 100, 100, half(RED, 3000), 2);
    square(scene, 100, 100, half(BLUE, 3000), 1);
    square(scene, 300, 100, half(RED, 2400), 1);
    square(scene, 300, 100, half(BLUE, 2300), 2);
    // Both places end with red over blue: half of blue, then half of that with half of red, is
    // `#800040`. At 100 blue comes first as the farther one, at 300 through its lower queue
    // although it is nearer.
    return { '100,100': '#800040', '300,100': '#800040' };
  },
  "the distance is that of a mesh's middle, not of its node"() {
    const { scene } = addScene();
    const add = (color: string, z: number, nodeZ: number) => {
      const { data } = PrimitiveMesh.createQuad(1, 1);
      // Every third number is a z. Subtracting the z of the node keeps the mesh at `z` in the
      // scene while its node is elsewhere.
      const positions = data.positions.map((value, at) => (at % 3 === 2 ? z - nodeZ : value));
      const node = square(scene, 100, 100, plain(color, 2, 0.5), nodeZ);
      node.renderer.mesh = new Mesh({ ...data, positions });
    };
    add(BLUE, 2, -5);
    add(RED, -2, 5);
    // By mesh, red at -2 is farther and comes first, giving `#400080`. Sorted by node, blue at -5
    // would come first and give `#800040`.
    return { '100,100': '#400080' };
  },
  'blending, cut-outs and sides'() {
    rect(0, 0, 576, 1024, PURPLE);
    const { scene } = addScene();
    square(scene, 100, 100, plain('#404040', 3));
    const cutOut = new UnlitMaterial();
    cutOut.renderMode = UnlitMaterial.RENDERMODE_CUTOUT;
    cutOut.albedoTexture = whiteDisc();
    square(scene, 300, 100, cutOut);
    // The columns are the three kinds of `cull`, at x 100, 250 and 400. The rows show a square
    // from the front, from behind and mirrored, so `front` is green in the second row alone.
    for (const [index, cull] of ['back', 'front', 'none'].entries()) {
      const material = Object.assign(plain(GREEN), { cull });
      square(scene, 100 + index * 150, 300, material);
      square(scene, 100 + index * 150, 450, material).transform.localRotationEulerY = 180;
      // A mirrored node keeps its front.
      const mirrored = square(scene, 100 + index * 150, 600, material);
      // Mirroring reverses the order of the corners, by which front and back are told, so the
      // renderer has to allow for it. This scale also replaces the size, which is why middles are
      // checked.
      mirrored.transform.localScale = new Vector3(-1, 1, 1);
    }
    return {
      '100,100': '#c080a0',
      '300,100': '#ffffff',
      '260,60': PURPLE,
      '100,300': GREEN,
      '250,300': PURPLE,
      '400,300': GREEN,
      '100,450': PURPLE,
      '250,450': GREEN,
      '400,450': GREEN,
      '100,600': GREEN,
      '250,600': PURPLE,
      '400,600': GREEN,
    };
  },
  'light shines along the view until the scene has one, and the newest light counts'() {
    const { scene, camera } = addScene();
    const white = new LitMaterial();
    white.albedoColor = colorOf('#ffffff');
    square(scene, 100, 100, white);
    square(scene, 300, 100, new TestMaterial('GIVEN'));
    // The camera position reaches the program as 5 / 10, which gives the `80` in `#ff80ff`. The
    // two `ff` are the default light, which points along -z and has full blue.
    camera.transform.localPositionZ = 5;
    return { '100,100': '#ffffff', '300,100': '#ff80ff' };
  },
  'programs get their values by reference, missing ones as 0, and each define makes a program of its own'() {
    const { scene } = addScene();
    const tinted = new TestMaterial('TINT');
    const tint = new Vector4(0, 0, 1, 1);
    tinted.setValue('u_Tint', tint);
    tinted.setValue('u_Parts', new Vector2(1, 0.5));
    const other = new TestMaterial('TINT');
    square(scene, 100, 100, tinted);
    // Sets no values and is drawn between two squares that do. Black shows that nothing is carried
    // over from the neighbour.
    square(scene, 200, 100, other);
    square(scene, 300, 100, tinted);
    const switched = new TestMaterial('TINT');
    square(scene, 400, 100, switched);
    // Builds the programs first, so the changes below must reach materials that are already in
    // use.
    stage.draw();
    // Changes the vector itself, without `setValue`; red appears in both squares because the
    // material keeps a reference. Green stays 0, as the tint has none.
    tint.x = 1;
    switched.setDefine('TINT', false);
    return { '100,100': '#ff00ff', '200,100': '#000000', '300,100': '#ff00ff', '400,100': BLUE };
  },
  'a skin is moved by its bones, wherever the node is, and its normals turn with it'() {
    const { scene } = addScene();
    // The two quads are built around the origin, so each is placed by its bone alone. The node is
    // moved by 50 in each direction below, which must make no difference.
    const bones = [100, 300].map((x) => {
      const bone = scene.root.addChild(new Sprite3D());
      bone.transform.localPosition = placeInScene(x, 100);
      return bone;
    });
    const { positions, normals, uvs, indices } = PrimitiveMesh.createQuad(0.9, 0.9).data;
    const twice = (list: Float32Array) => Float32Array.of(...list, ...list);
    const node = scene.root.addChild(new SkinnedMeshSprite3D());
    node.renderer.mesh = new Mesh({
      positions: twice(positions),
      normals: twice(normals),
      uvs: twice(uvs),
      boneIndices: Float32Array.from({ length: 32 }, (_, at) => (at >= 16 && at % 4 === 0 ? 1 : 0)),
      boneWeights: Float32Array.from({ length: 32 }, (_, at) => (at % 4 === 0 ? 1 : 0)),
      indices: [indices[0]!, indices[0]!.map((corner) => corner + 4)],
    });
    node.renderer.bones = bones;
    const material = new TestMaterial();
    material.cull = 'none';
    node.renderer.sharedMaterials = [material, material];
    node.transform.localPosition = new Vector3(50, 50, 50);
    stage.draw();
    bones[1]!.transform.localPosition = placeInScene(300, 300);
    bones[1]!.transform.localRotationEulerY = 45;
    // Turned by 45 degrees, the normal has 0.707 in x and in z, which is 180 or `b4`. At 300,100,
    // where the bone was before, nothing may be left.
    return { '100,100': BLUE, '300,100': '#000000', '300,300': '#b400b4' };
  },
  'a target has its first row at the top, for cameras, 2D nodes, materials and when it is read'() {
    rect(0, 0, 576, 1024, PURPLE);
    const { scene, camera } = addScene();
    const draw = (target: RenderTexture, material: Material) => {
      const node = square(scene, 288, 512, material);
      // Ten units make the square larger than the view, so the material fills the whole target.
      // Layer 7 keeps it apart for the camera that draws it.
      node.transform.localScale = new Vector3(10, 10, 1);
      const own = addCamera(scene);
      Object.assign(own, { renderTarget: target, cullingMask: 1 << 7 });
      node.layer = 7;
      own.render();
      node.destroy();
      own.destroy();
    };
    const painted = new TestMaterial('PICTURE');
    painted.setValue('u_Picture', picture());
    const first = new RenderTexture(40, 40);
    draw(first, painted);
    const again = new TestMaterial('PICTURE');
    // The second target is painted from the first, so a picture stored upside down would show when
    // it is read by a material.
    again.setValue('u_Picture', first);
    const second = new RenderTexture(40, 40);
    draw(second, again);
    camera.cullingMask = 1;
    const onMesh = new UnlitMaterial();
    onMesh.albedoTexture = second;
    square(scene, 100, 300, onMesh);
    show(stage, second).pos(200, 100);
    // 30,5 in a picture of 40 x 40 is the upper right quarter, which is green. The colour that was
    // read is painted as a square to be compared.
    const [r = 0, g = 0, b = 0] = second.getPixels(30, 5, 1, 1);
    rect(300, 100, 20, 20, toHexColor({ r, g, b }));
    // Programs get the height of the screen as it is seen.
    const high = new RenderTexture(40, 40);
    // Red stands for the upper half of the screen and green for the upper half of the scene.
    // Yellow at the top and black below mean that both agree.
    draw(high, new TestMaterial('HEIGHT'));
    show(stage, high).pos(400, 100);
    return {
      '205,105': RED,
      '235,105': GREEN,
      '205,135': BLUE,
      '310,110': GREEN,
      '75,275': RED,
      '125,275': GREEN,
      '75,325': BLUE,
      '420,105': '#ffff00',
      '420,135': '#000000',
    };
  },
  'drawing into a target replaces or blends colour and alpha, and is never hidden by older drawings'() {
    const { scene, camera } = addScene();
    // Leaves the screen to the 2D square below; the target has its own camera, which renders when
    // told to.
    camera.active = false;
    const target = new RenderTexture(100, 100);
    const own = addCamera(scene);
    Object.assign(own, { renderTarget: target, clearFlag: 'nothing' });
    const node = square(scene, 288, 512, plain(RED, 2, 0.5), 5);
    node.transform.localScale = new Vector3(10, 10, 1);
    own.render();
    const [r1, , , a1] = target.getPixels(50, 50, 1, 1);
    const below = plain(BLUE);
    // Blue is weighted by what the target still lacks in alpha. After the first drawing alpha is
    // 0.25, so 0.75 of blue is added and alpha reaches 1, while red stays as it was.
    Object.assign(below, { blend: true, blendSrc: 'oneMinusDestinationAlpha', blendDst: 'one' });
    node.renderer.sharedMaterial = below;
    node.transform.localPositionZ = -5;
    own.render();
    const [r2, , b2, a2] = target.getPixels(50, 50, 1, 1);
    node.destroy();
    // Sixteenths absorb small rounding differences: 128 becomes 8, 64 becomes 4, 191 becomes 12
    // and 255 becomes 16.
    const found = [r1, a1, r2, b2, a2].map((value) => Math.round(value! / 16)).join();
    rect(0, 0, 50, 50, found === '8,4,8,12,16' ? GREEN : RED);
    return { '10,10': GREEN };
  },
  'a smooth target has full colours inside, and half colours at slanted edges'() {
    const { scene, camera } = addScene();
    camera.active = false;
    const target = Object.assign(new RenderTexture(64, 64), { antialias: true });
    const node = square(scene, 288, 512, plain(RED));
    node.transform.localScale = new Vector3(3, 3, 1);
    node.transform.localRotationEulerZ = 20;
    const own = addCamera(scene);
    own.renderTarget = target;
    own.render();
    const reds = target.getPixels().filter((_, index) => index % 4 === 0);
    // Index 32 * 64 + 32 is the middle of the target and must be full red. A value between 50 and
    // 200 exists only where an edge covers part of a pixel, which the slant of 20 degrees
    // provides.
    const isSmooth = reds[32 * 64 + 32] === 255 && reds.some((red) => red > 50 && red < 200);
    rect(0, 0, 50, 50, isSmooth ? GREEN : RED);
    return { '10,10': GREEN };
  },
  'a target counts all the memory that the graphics card needs for it'() {
    const { scene, camera } = addScene();
    camera.active = false;
    square(scene, 288, 512, plain(RED));
    const own = addCamera(scene);
    for (const [index, kind] of ['deep', 'isFlat', 'antialias'].entries()) {
      const target = Object.assign(new RenderTexture(64, 64), { [kind]: true });
      // Starts after the target is made and before it is first used, so `clear` is what has to
      // allocate. The sum is compared again after rendering, which may need more memory, such as
      // for depth.
      const allocated = watchBuffers();
      target.clear();
      const isRight = target.bytes === allocated();
      own.renderTarget = target;
      own.render();
      rect(50 * index, 0, 50, 50, isRight && target.bytes === allocated() ? GREEN : RED);
    }
    return { '10,10': GREEN, '60,10': GREEN, '110,10': GREEN };
  },
  'a tree that is drawn into a target includes its scenes, over the whole target'() {
    rect(0, 0, 576, 1024, PURPLE);
    const tree = new Sprite();
    rect(0, 0, 576, 1024, BLUE, tree);
    square(addScene(tree).scene, 144, 256, plain(GREEN));
    rect(0, 0, 288, 100, RED, tree);
    const target = new RenderTexture(288, 512);
    // The tree is not on the stage. 2D nodes keep their size and are cut at 288 x 512, but the
    // scene is fitted to the target: its square moves from 144,256 to 72,128.
    target.drawNode(tree, 0, 0);
    show(stage, target);
    return { '72,128': GREEN, '72,50': RED, '250,128': BLUE, '300,128': PURPLE };
  },
  'a camera may have its own `render`, which may draw others first'() {
    rect(0, 0, 576, 1024, PURPLE);
    const clip = stage.addChild(new Sprite());
    clip.scrollRect = new Rectangle(0, 0, 300, 300);
    const { scene, camera } = addScene(clip);
    const target = new RenderTexture(40, 40);
    const own = addCamera(scene);
    Object.assign(own, { renderTarget: target, cullingMask: 1 << 3 });
    const seen = square(scene, 288, 512, plain(GREEN));
    seen.layer = 3;
    seen.transform.localScale = new Vector3(10, 10, 1);
    camera.cullingMask = 1;
    const material = new UnlitMaterial();
    material.albedoTexture = target;
    square(scene, 100, 100, material);
    // The inner camera has to draw first, because the square of the outer one shows its target.
    // The outer mask of 1 leaves out the square on layer 3.
    camera.render = () => {
      own.render();
      Camera.prototype.render.call(camera);
    };
    rect(200, 200, 200, 200, BLUE, clip);
    // After the small target, the full view and the clip must be back: blue stops at 300, and
    // 350,350 and 500,900 are still purple.
    return { '100,100': GREEN, '250,250': BLUE, '350,350': PURPLE, '500,900': PURPLE };
  },
  'below a colour filter a scene is left out, with one warning, and everything after it is right'() {
    const warnings: unknown[] = [];
    const { warn } = host.console;
    host.console.warn = (line) => warnings.push(line);
    const holder = stage.addChild(new Sprite());
    holder.filters = [new ColorFilter().color(0, 0, 128)];
    rect(0, 0, 300, 300, RED, holder);
    square(addScene(holder).scene, 100, 100, plain(GREEN));
    rect(150, 0, 150, 300, GREEN, holder);
    // Two drawings, but one warning is expected. The real `warn` is put back right after them, so
    // later cases are not silenced.
    stage.draw();
    stage.draw();
    host.console.warn = warn;
    rect(0, 400, 50, 50, warnings.length === 1 ? GREEN : RED);
    // The filter adds 128 to blue on both sides of the scene. 100,100 lies where the green square
    // would be, and shows the red below it instead.
    return { '100,100': '#ff0080', '200,100': '#00ff80', '10,410': GREEN };
  },
  'particles have no dark rim and add their light exactly'() {
    rect(0, 0, 288, 1024, '#ffffff');
    rect(288, 0, 288, 1024, PURPLE);
    const { scene } = addScene();
    // One particle, 200 stage pixels in size, is born at time 0. It lives for 9 seconds, so it is
    // still there after the 0.1 that is simulated.
    const burst = (x: number, y: number, isAdditive: boolean, color: Vector4) => {
      const material = new EffectMaterial('particles');
      Object.assign(material, { isAdditive, albedoTexture: whiteDisc(), albedoColor: color });
      const system = scene.root.addChild(new Sprite3D()).addComponent(ParticleSystem);
      system.owner.transform.localPosition = placeInScene(x, y);
      const bursts = [{ time: 0, min: 1, max: 1 }];
      const size = 200 / PIXELS_A_UNIT;
      system.setUp(
        { duration: 1, startLifetime: [9, 9], startSize: [size, size], shape: { type: 'point' }, bursts },
        material,
      );
      system.simulate(0.1, true);
    };
    const white = new Vector4(1, 1, 1, 1);
    burst(144, 150, false, white);
    burst(432, 150, false, white);
    burst(432, 400, true, new Vector4(0.5, 0.25, 0, 0.5));
    // Twelve neighbouring pixels, from x 200 to 211. White on white must be invisible, so a darker
    // pixel here would be part of a rim.
    const rim = Object.fromEntries(Array.from({ length: 12 }, (_, step) => [`${144 + 56 + step},150`, '#ffffff']));
    // The light is the colour times its alpha: 0.25, 0.125 and 0 add 64, 32 and 0 to purple, which
    // makes `#c06060`.
    return { ...rim, '432,150': '#ffffff', '432,400': '#c06060', '520,400': PURPLE };
  },
  'scenes that were destroyed leave nothing on the GPU'() {
    const count = () => {
      const { geometries, textures } = gl.three!.info.memory;
      return geometries + textures;
    };
    const play = () => {
      const { scene } = addScene();
      square(scene, 100, 100, plain(RED));
      const skinned = scene.root.addChild(new SkinnedMeshSprite3D());
      skinned.renderer.mesh = PrimitiveMesh.createPlane(1, 1);
      skinned.renderer.bones = [scene.root];
      skinned.renderer.sharedMaterial = plain(BLUE);
      // Geometries and materials reach the GPU by being drawn; without this there would be nothing
      // to free.
      stage.draw();
      scene.destroy();
    };
    // The first round also creates what is made once and kept, so the count starts after it. Any
    // leak in the twenty rounds would add to it.
    play();
    const before = count();
    for (let round = 0; round < 20; round++) play();
    rect(0, 0, 50, 50, count() === before ? GREEN : RED);
    return { '10,10': GREEN };
  },
  'a trail and lines are drawn'() {
    const { scene } = addScene();
    const trail = scene.root.addChild(new TrailNode3D());
    trail.setUp({ time: 9, width: [0, 0.5], color: [0, 0, 1, 0, 1] }, new EffectMaterial('trail'));
    for (const x of [100, 200, 300]) {
      trail.transform.localPosition = placeInScene(x, 100);
      // Each call adds the present place to the trail, so it must follow the move. Three steps of
      // 0.1 are far below the 9 seconds of `time`, so the start at 100 is still there at the end.
      trail.follow(0.1);
    }
    const lines = scene.root.addChild(new LineSprite3D());
    // Through the middle of a row of pixels.
    lines.addLine(placeInScene(100, 300.5), placeInScene(300, 300.5), new Vector4(1, 0, 0, 1));
    return {
      '200,300': RED,
      '350,300': '#000000',
      '150,100': GREEN,
      '250,110': GREEN,
      '250,140': '#000000',
      '350,100': '#000000',
    };
  },
};

export default async () => {
  // The stage is started once, and the cases then run one after another on it.
  await startStage();
  return whatDiffers(cases);
};
