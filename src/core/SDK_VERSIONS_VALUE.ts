/** The generations of the channel's commands. The game uses the last one. */
export const SDK_VERSIONS_VALUE = { NONE: 'None', V5: 'V5', V6: 'V6' } as const;
