/** The first skincare play, and the hints for players who hesitate in later ones. */
import type { GuideEvent } from '../../../contracts/guide';
import type { SoundId } from '../../../contracts/rows';
import type { XY } from '../../../platform';
import { PanelSkincare } from '../../../room/skincare/PanelSkincare';
import type { Point } from '../../../tables/types';
import * as GUD from '../GUD';
import { AddGuide, type GuideStep, TAG } from '../GuideScript';
import { mgrGuide } from '../mgrGuide';
import { type MilestoneName, milestone } from './funnel';
import { aboveHerFace, fromCenter, idleHint, slideFinger, traceFinger } from './phrases';

/** The guide that shows one tool. The skincare guide starts it, and continues after it. */
const TOOL_GUIDE = 'wait_then_select_item_and_move_to';

/** Width and height of the hole around the dish with the chosen tool. */
const DISH = [184, 184];

interface Lesson {
  readonly voice: SoundId;
  readonly text: string;
  readonly chosen: MilestoneName;
  readonly taken: MilestoneName;
  /** The label at which the skincare guide continues. */
  readonly label: string;
}

/** The tools after the soap, by the context that the two guides pass to each other. */
const LESSONS = {
  shui_xi: {
    voice: 'zlv_55',
    text: '好多泡泡！\n用清水把它们冲干净吧。',
    chosen: 'showerChosen',
    taken: 'showerTaken',
    label: 'sx_finish',
  },
  ca_gan: {
    voice: 'zlv_56',
    text: '脸上的水珠要擦干哦。',
    chosen: 'towelChosen',
    taken: 'towelTaken',
    label: 'cg_finish',
  },
  mianmo: {
    voice: 'zlv_57',
    text: '再涂上香香的面膜吧！',
    chosen: 'maskChosen',
    taken: 'maskTaken',
    label: 'mm_finish',
  },
} as const satisfies Record<string, Lesson>;
type LessonName = keyof typeof LESSONS;

const isLesson = (context: unknown): context is LessonName => typeof context === 'string' && context in LESSONS;

/** Creates a step that depends on the lesson with which the guide was started. Without a lesson it does nothing. */
function byLesson(stepOf: (lesson: Lesson) => GuideStep): GuideStep {
  return (guide) => {
    if (isLesson(guide.params)) stepOf(LESSONS[guide.params])(guide);
  };
}
function handOver(lesson: LessonName): GuideStep {
  return (guide) => {
    guide.stop();
    guide.closeGuide(false);
    PanelSkincare.lockTouch1 = false;
    mgrGuide.dispatchGuide(TOOL_GUIDE, lesson);
  };
}

/** A path from the tool over the doll's face. Its points are relative to the middle of the screen. */
type Strokes = readonly Point[];
const fromTool = (strokes: Strokes) => (): XY[] => [
  PanelSkincare.getBrushPos(),
  ...strokes.map(([x, y]) => fromCenter(x, y)),
];
/** Moves from left to right once for each height, this far to each side. */
const zigzag = (reach: number, heights: readonly number[]): Strokes =>
  heights.flatMap((y) => [[-reach, y] as const, [reach, y] as const]);

/**
 * A child who copies these strokes of the finger finishes the step. Foam and acne marks can be anywhere on the face,
 * also at its edge. The tip of a tool is further up and to the left than the finger.
 */
const FACE_STROKES = zigzag(240, [-200, -80, 60, 180]);
const NOSE_STROKES = zigzag(130, [50, 80]);
const BROW_STROKES = zigzag(210, [-140, -110, -80]);
const HINT_SPEED = 600;

const bringTool = slideFinger(() => [PanelSkincare.getBrushPos(), fromCenter(0, 0)]);
const rubFace = traceFinger(fromTool(FACE_STROKES));
const peel = slideFinger(() => [fromCenter(200, -200), fromCenter(-200, 200)]);

export function addSkincareGuides() {
  addFirstSkincare();
  addToolGuide();
  addHint('OPT_IDLE_SI_MIAN_MO', peel);
  addHint('OPT_IDLE_TU_LIAN', traceFinger(fromTool(FACE_STROKES), HINT_SPEED));
  addHint('OPT_IDLE_TU_BI_ZI', traceFinger(fromTool(NOSE_STROKES), HINT_SPEED));
  addHint('OPT_IDLE_XIU_MEI_MAO', traceFinger(fromTool(BROW_STROKES), HINT_SPEED));
}

function addHint(event: GuideEvent, finger: GuideStep) {
  AddGuide(event, idleHint({ key: 'OPT_FINISH', help: [finger] }));
}

/** The guide is saved only when the skincare is done: a player who leaves halfway sees all of it again. */
function addFirstSkincare() {
  AddGuide('ENTER_SKINCARE', [
    byLesson(({ label }) => GUD.gotoTag(TAG(label))),
    GUD.waitTime(2),
    GUD.playTalk('zlv_52'),
    GUD.showClickMsg('来做个舒服的护肤吧，\n娃娃会很开心的！', 0, aboveHerFace()),
    milestone('skincareBegun'),

    GUD.hideAll(),
    GUD.playTalk('zlv_53'),
    GUD.showMsg('首先，我们来选择一种香皂。', 0, aboveHerFace()),
    GUD.waitAndClick('PanelSkincare.item0'),
    milestone('soapChosen'),

    GUD.playTalk('zlv_54'),
    GUD.showMsg('按住香皂，\n在脸上涂满泡泡吧！', 0, aboveHerFace()),
    GUD.moveMaskTo('PanelSkincare.brush', undefined, ...DISH),
    GUD.setBlockEnabled(false),
    GUD.setMaskVisible(false),
    bringTool,
    GUD.waitForMsg('TOUCH_DOWN_BRUSH'),
    milestone('soapTaken'),
    GUD.hideAll(),
    rubFace,
    GUD.waitForMsg('OPT_FINISH'),
    milestone('soaped'),
    handOver('shui_xi'),

    TAG(LESSONS.shui_xi.label),
    milestone('rinsed'),
    handOver('ca_gan'),

    TAG(LESSONS.ca_gan.label),
    milestone('dried'),
    handOver('mianmo'),

    TAG(LESSONS.mianmo.label),
    milestone('maskOn'),
    GUD.playTalk('zlv_58'),
    GUD.showMsg('面膜干啦！按住右上角，\n往左下方轻轻撕下来。', 0, aboveHerFace()),
    GUD.setBlockEnabled(false),
    peel,
    milestone('peelShown'),
    GUD.waitForMsg('OPT_FINISH'),
    milestone('maskOff'),
    GUD.setBlockEnabled(true),
    GUD.callFunc(() => {
      PanelSkincare.lockTouch1 = true;
    }),
    GUD.hideMoveFinger(),
    GUD.hideAll(),

    GUD.callFunc(() => GUD.saveGuide('ENTER_SKINCARE', 0)),
    GUD.waitForMsg('SKINCARE_OVER'),
    milestone('skincareOver'),
    milestone('skincareLeft'),
    GUD.callFunc(() => {
      PanelSkincare.lockTouch = false;
    }),
    GUD.closeAndSave(),
  ]);
}

function addToolGuide() {
  AddGuide(TOOL_GUIDE, [
    GUD.setBlockEnabled(false),
    byLesson(({ voice }) => GUD.playTalk(voice)),
    byLesson(({ text }) => GUD.showMsg(text, 0, aboveHerFace())),
    GUD.click('PanelSkincare.item0'),
    GUD.moveMaskTo('PanelSkincare.brush', undefined, ...DISH),
    GUD.showMaskExceptCenter(),
    byLesson(({ chosen }) => milestone(chosen)),
    bringTool,
    GUD.waitForMsg('TOUCH_DOWN_BRUSH'),
    GUD.hideAll(),
    rubFace,
    byLesson(({ taken }) => milestone(taken)),
    GUD.waitForMsg('OPT_FINISH'),
    GUD.close(),
    GUD.callFunc(({ params }) => mgrGuide.dispatchGuide('ENTER_SKINCARE', params)),
  ]);
}
