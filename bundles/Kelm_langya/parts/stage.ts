/** Where the weapon is: what lies above and below belongs to words and buttons. */
export const STAGE = { left: 0, right: 0, top: 176, bottom: 640 } as const;
