/** Equipment from key boxes. */
export default {
  APK_UIDia_GetEquipment: "dia_getEquipment",
  APK_UIDia_MultiSummonHint: "dia_multiSummonHint",
  APK_UIDia_MultiSummonReplaceEquipment: "dia_multiSummonReplaceEquipment",
  APK_UIDia_MultiSummonRewards: "dia_multiSummonRewards",
} as const;
