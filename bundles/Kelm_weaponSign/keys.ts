export default {
  APK_UIDia_WeaponSign: "dia_weaponSign",
} as const;
