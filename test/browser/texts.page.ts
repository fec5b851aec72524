/** Texts on a canvas with two pixels for each stage unit: how sharp they are, and what it costs to change them. */
import { Label, stage } from '../../src/platform';
import { sheet } from '../../src/platform/text/sheet';
import { countCalls, startStage, takePicture } from './canvas';

export default async function run() {
  await startStage();
  stage.graphics.drawRect(0, 0, 576, 1024, '#ffffff');
  const square = { text: '■', fontSize: 40, color: '#000000' };
  stage.addChild(Object.assign(new Label(), square));
  stage.addChild(Object.assign(new Label(), square, { y: 100, scaleX: 3, scaleY: 3 }));
  // A node knows its scale on the canvas after it has been drawn.
  stage.draw();
  const colorAt = takePicture();
  /** Counts the grey pixels in a row: a sharp square has one on each side. */
  const countBlurred = (y: number) => {
    let count = 0;
    for (let x = 0; x < 400; x++) if (!['#ffffff', '#000000'].includes(colorAt(x, y))) count += 1;
    return count;
  };

  const labels = Array.from({ length: 50 }, (_, i) =>
    stage.addChild(Object.assign(new Label(), { x: (i % 5) * 100, y: 300 + Math.floor(i / 5) * 30, stroke: 3 })),
  );
  const change = (frame: number) => {
    for (const [i, label] of labels.entries()) label.text = `${(frame + i) * 1237}`;
    stage.draw();
  };
  for (let frame = 0; frame < 20; frame++) change(frame);
  const countUploads = countCalls('texImage2D', 'texSubImage2D');
  for (let frame = 20; frame < 40; frame++) change(frame);
  const uploads = countUploads();
  return [
    ...(countBlurred(48) > 2 ? ['a text is blurred'] : []),
    ...(countBlurred(344) > 2 ? ['a text is blurred on a node that is enlarged'] : []),
    ...(uploads > 0 ? [`${uploads} pictures were sent to the GPU while texts changed`] : []),
    ...(hasOldSigns() ? ['characters from the previous sheet are still visible'] : []),
  ];
}

/** Fills the sheet with red characters until it starts again at its full size, and looks for red in a black text. */
function hasOldSigns(): boolean {
  stage.destroyChildren();
  const red = stage.addChild(Object.assign(new Label(), { text: '■■', color: '#ff0000' }));
  const hasBegun = () => {
    const { height, version } = sheet;
    for (let size = 300; sheet.version === version; size++) {
      red.fontSize = size;
      stage.draw();
    }
    return sheet.height === height;
  };
  while (!hasBegun());
  red.destroy();
  stage.addChild(Object.assign(new Label(), { text: '一二三口十', fontSize: 40, scaleX: 1.3, scaleY: 1.3 }));
  stage.draw();
  const colorAt = takePicture();
  for (let y = 0; y < 200; y++) {
    for (let x = 0; x < 800; x++) if (!/^#(..)\1\1$/.test(colorAt(x, y))) return true;
  }
  return false;
}
