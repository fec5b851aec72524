/** Codes of the tutorial, the stories and the timelines. */

/** What a guide's shade covers. */
export const MaskStyle = { All: 'all', ExceptCenter: 'center', None: 'none' } as const;
export type MaskStyle = (typeof MaskStyle)[keyof typeof MaskStyle];

/** Seconds without the awaited action after which a hint comes. */
export const OPT_IDLE_DELAY_TIME = 2;

/** Skipping a story stops before a step with one of these. */
export const NOT_SKIPPED = ['menuJump', 'submitQuest', 'waitQuestSubmitted', 'waitDialogClose', 'sendMsg'] as const;
/** A tap does not lead past these. */
export const NOT_TAPPED = ['menuJump'] as const;

/** What moves on the stage of a story. */
export const ResourceType = { sprite: 1, spine: 2, animNode: 3, particle: 4 } as const;

/** What a control clip of a timeline drives: a node of its scene, or something that it loads. */
export const ControlType = { ChildNode: 0, Resource: 1 } as const;
