/** What a zombie does on his lane, and the frames that it is worth. */
export const zombieClips = {
  idle: { move: "idle", most: 2 },
  walk: { move: "walk", most: 5 },
  attack: { move: "strike", most: 5 },
  hurt: { move: "hurt", most: 2 },
};
