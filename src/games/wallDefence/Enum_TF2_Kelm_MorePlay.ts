/** What the blackboards of the wall defence hold. */
export enum TF2_BBType {
  /** Of the wall on the hero's blackboard; the enemy's own on his. */
  HPMax = 0,
  HP = 1,
  /** Power of one bullet, or what an enemy does to the wall. */
  Damage = 2,
  /** Volleys a second, and the bonus on them in percent. */
  FireSpeed = 3,
  FireSpeedBonus = 4,
  /** Bullets in a volley. */
  MultiFire = 5,
  GamingTime = 6,
  PlayerDPS = 7,
  Shield = 8,
  /** Pixels a second. */
  MoveSpeed = 9,
  /** What a door changes, by how much, and by how much at the most. */
  DoorType = 10,
  BuffValueReward = 11,
  BuffValueMax = 12,
}

export enum TF2_DoorType {
  SpeedAdd = 0,
  SpeedMulti = 1,
  DamageAdd = 2,
  DamageMulti = 3,
  BulletAdd = 4,
}
