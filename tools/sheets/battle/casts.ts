import type { Role } from "./beats";

/**
 * Who plays in a chapter, by id of `EnemyConfigMap`; `enemyFigures` has their names. Roles that are on the field at the
 * same time need ids of their own, since the spawner counts the living by id.
 */
export type Cast = Readonly<Record<Role, number>>;

/** Bandits of the bamboo forest, and the dogs that they set on travellers. */
const bandits: Cast = {
  plain: 10100,
  rich: 10101,
  second: 10300,
  fast: 10103,
  heavy: 10102,
  craft: 12400,
  pack: 11000,
  flood: 10301,
  elite: 20100,
};

/** Wolves under a full moon, bats above them and poachers behind the trees. */
const wolves: Cast = {
  plain: 10400,
  rich: 10401,
  second: 10600,
  fast: 10403,
  heavy: 10402,
  craft: 12500,
  pack: 11000,
  flood: 10404,
  elite: 20200,
};

/** The old graveyard: the risen, and those who drive them with poison. */
const graves: Cast = {
  plain: 11200,
  rich: 11201,
  second: 10200,
  fast: 10601,
  heavy: 11202,
  craft: 12600,
  pack: 10600,
  flood: 10201,
  elite: 20300,
};

/** An army camp with its dogs, archers and war turtles. */
const camp: Cast = {
  plain: 12000,
  rich: 12001,
  second: 10301,
  fast: 12300,
  heavy: 11100,
  craft: 12500,
  pack: 11000,
  flood: 12001,
  elite: 21100,
};

/** Imps of the black mountain, who carry fire to their enemies. */
const imps: Cast = {
  plain: 11900,
  rich: 10901,
  second: 11800,
  fast: 11801,
  heavy: 11701,
  craft: 12700,
  pack: 10900,
  flood: 11900,
  elite: 21800,
};

/** A cave full of bats, with snakes below them. */
const bats: Cast = {
  plain: 10600,
  rich: 10601,
  second: 10900,
  fast: 11800,
  heavy: 11701,
  craft: 12600,
  pack: 10901,
  flood: 10601,
  elite: 20600,
};

/** Snow, its leopards, and monks like mountains. */
const snow: Cast = {
  plain: 10500,
  rich: 10501,
  second: 11300,
  fast: 11500,
  heavy: 11301,
  craft: 12500,
  pack: 10700,
  flood: 10501,
  elite: 21300,
};

/** The pagoda, whose dead wear the yellow of the court. */
const pagoda: Cast = {
  plain: 12200,
  rich: 12201,
  second: 11200,
  fast: 10601,
  heavy: 11202,
  craft: 12600,
  pack: 10200,
  flood: 12201,
  elite: 21200,
};

/** Blades in the night market. */
const blades: Cast = {
  plain: 10300,
  rich: 10301,
  second: 12300,
  fast: 12301,
  heavy: 11700,
  craft: 12400,
  pack: 11000,
  flood: 10301,
  elite: 22300,
};

/** The fire mountain. */
const fire: Cast = {
  plain: 11900,
  rich: 10801,
  second: 11801,
  fast: 11800,
  heavy: 11100,
  craft: 12700,
  pack: 10800,
  flood: 10801,
  elite: 20800,
};

/** Shadow wolves: everything here runs. */
const shadows: Cast = {
  plain: 10400,
  rich: 11501,
  second: 11500,
  fast: 10403,
  heavy: 10402,
  craft: 12500,
  pack: 10500,
  flood: 11500,
  elite: 21500,
};

/** Desert robbers and the giants in their pay. */
const desert: Cast = {
  plain: 11600,
  rich: 11601,
  second: 11400,
  fast: 12301,
  heavy: 11401,
  craft: 12400,
  pack: 11000,
  flood: 11601,
  elite: 21600,
};

/** A camp whose soldiers have been dead for a hundred years. */
const ghosts: Cast = {
  plain: 12100,
  rich: 12101,
  second: 12000,
  fast: 12300,
  heavy: 11100,
  craft: 12600,
  pack: 10700,
  flood: 12101,
  elite: 22200,
};

/** Everybody who wants the dragon's treasure. */
const dragon: Cast = {
  plain: 11601,
  rich: 12001,
  second: 12300,
  fast: 11801,
  heavy: 11401,
  craft: 12700,
  pack: 10801,
  flood: 12101,
  elite: 23000,
};

/** Masters of all schools. */
const masters: Cast = {
  plain: 12001,
  rich: 12201,
  second: 11500,
  fast: 12301,
  heavy: 11301,
  craft: 12500,
  pack: 10501,
  flood: 12301,
  elite: 23400,
};

/** The army of the event. */
const army: Cast = {
  plain: 4001,
  rich: 4008,
  second: 4003,
  fast: 4006,
  heavy: 4008,
  craft: 4002,
  pack: 4006,
  flood: 4001,
  elite: 5001,
};

export const casts = {
  bandits,
  wolves,
  graves,
  camp,
  imps,
  bats,
  snow,
  pagoda,
  blades,
  fire,
  shadows,
  desert,
  ghosts,
  dragon,
  masters,
  army,
} as const;
