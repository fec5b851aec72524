/*
 * Shows a chosen picture on a dot in the middle of the screen, with boxes for its anchor and
 * scale. Choosing a part loads its picture, fills the boxes from the table and applies them; the
 * button applies what has been typed since. The picture is moved so that its anchor lies on the
 * dot, and a red marker shows the same point on the picture. Nothing is written back to the table.
 */
import { _G } from '../../core/_G';
import { Mathf } from '../../core/tools/Mathf';
import { safeParseFloat } from '../../core/tools/texts';
import { db } from '../../data/tables/db';
import { type Label, Sprite, type TextInput } from '../../platform';
import { DebugBase } from '../kit/DebugBase';
import { TextList } from '../kit/TextList';
import { create_btn, create_input, create_label } from '../kit/widgets';
import { addDot } from './addDot';

const LIST = { x: 100, y: 100, width: 200, height: 500, rowHeight: 50 };
const CHOSEN = '#00ff00';
const MARKER = '#ff0000';

/** For finding the anchor of a part of the doll's room. The result is entered into the table by hand. */
export class DebugSprite extends DebugBase {
  private readonly ids = Object.keys(db.get_dress_up_room_part_db_map());
  private id = '';
  private picture: Sprite | null = null;
  private marker: Sprite | null = null;

  private stand!: Sprite;
  private list!: TextList;
  private info!: Label;
  private anchorX!: TextInput;
  private anchorY!: TextInput;
  private scale!: TextInput;

  override buildUi() {
    const middle = _G.centerX;
    const bottom = _G.canvasHeight;
    this.list = new TextList(this.node, LIST, (index) => this.choose(this.ids[index]!));
    this.showList(false);
    this.stand = addDot(this.node, middle, bottom / 2);
    this.info = this.node.addChild(create_label(middle, bottom - 350, undefined, 30));
    Object.assign(this.info, { anchorX: 0.5, anchorY: 0.5, align: 'center' });
    this.anchorX = this.node.addChild(create_input('AnchorX', middle - 100, bottom - 300));
    this.anchorY = this.node.addChild(create_input('AnchorY', middle + 20, bottom - 300));
    this.scale = this.node.addChild(create_input('Scale', middle - 40, bottom - 200));
    for (const input of [this.anchorX, this.anchorY, this.scale]) input.fontSize = 20;
    this.node.addChild(create_btn('确定', this, this.apply)).pos(middle - 50, bottom - 100);
  }
  /**
   * The rows are built again because the colour of the chosen one is part of its row.
   */
  private showList(stays = true) {
    this.list.setRows(
      this.ids.map((name) => ({ name, color: name === this.id ? CHOSEN : undefined })),
      stays,
    );
  }

  private choose(id: string) {
    const row = db.get_dress_up_room_part_db(id);
    if (!row) return;
    this.id = id;
    this.showList();
    // The old marker is a child of the old picture and goes with it.
    this.picture?.destroy();
    // Without a marker `apply` does nothing, so the button has no effect until the new picture has
    // loaded.
    this.marker = null;
    const picture = this.stand.addChild(new Sprite());
    this.picture = picture;
    picture.loadImage(row.texture, () => {
      const { width, height, graphics } = picture;
      // Size is known only after loading, so the frame is drawn here and not when the sprite is
      // made.
      graphics.drawRect(0, 0, width, height, null, CHOSEN, 5);
      this.marker = picture.addChild(new Sprite());
      this.marker.graphics.drawCircle(0, 0, 4, MARKER);
      const [x, y] = row.anchor;
      // The boxes are filled first, because `apply` reads its numbers from them and not from the
      // row. It therefore works with the rounded anchor.
      this.anchorX.text = short(x);
      this.anchorY.text = short(y);
      this.scale.text = '1';
      this.apply();
    });
  }
  /** Places the picture as the three boxes say. */
  private apply() {
    const { picture, marker } = this;
    if (!picture || !marker) return;
    // Text that can't be read as a number counts as 0, which for the scale makes the picture
    // vanish. The defaults in the pattern are there for the type checker, as the three boxes give
    // three numbers.
    const [x = 0, y = 0, scale = 0] = [this.anchorX, this.anchorY, this.scale].map(numberIn);
    const { width, height } = picture;
    // Anchors are shares of the size, pivots are pixels: an anchor of 0.5 on a width of 200 gives
    // 100. The pivot is the point of the picture that lies on the stand, so the picture shifts
    // while the dot stays.
    Object.assign(picture, { pivotX: x * width, pivotY: y * height, scaleX: scale, scaleY: scale });
    // The marker is a child of the picture and uses its unscaled coordinates, so at the pivot it
    // meets the dot whatever the scale is.
    marker.pos(picture.pivotX, picture.pivotY);
    this.info.text = `AnchorX：${short(x)} AnchorY：${short(y)}\n Scale：${scale}`;
  }
}

/**
 * Three decimals, so 0.33333 is shown as 0.333.
 */
const short = (value: number) => `${Mathf.round(value, 3)}`;
const numberIn = ({ text }: TextInput) => safeParseFloat(text, 0);
