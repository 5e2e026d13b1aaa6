export default {
  APK_UIDia_FunctionPreview: "dia_preview",

  APK_SF_Function_beginnerGift: "load/Icon/icon-1kflb",
  APK_SF_Function_standOver: "load/Icon/icon-2yzdd",
  APK_SF_Function_explore: "load/Icon/icon-3lx",
  APK_SF_Function_gongfa_levelup: "load/Icon/icon-4gf",
  APK_SF_Function_shifang: "load/Icon/icon-5sf",
  APK_SF_Function_thePass: "load/Icon/icon-6txz",
  APK_SF_Function_knifeDurability: "load/Icon/icon-7pdd",
  APK_SF_Function_foxDate: "load/Icon/icon-8jwhkz",
  APK_SF_Function_xiuxian: "load/Icon/icon-9dd",
  APK_SF_Function_trial_bp: "load/Icon/icon-10sl",
  APK_SF_Function_westSwim: "load/Icon/icon-11cyxy",
  APK_SF_Function_langya: "load/Icon/icon-12ly",
  APK_SF_Function_goldPig: "load/Icon/icon-13jzdmm",
  APK_SF_Function_shabao: "load/Icon/icon-14sb",
  APK_SF_Function_timeLimitedActivity_shediao: "load/Icon/icon-15xzdy",
} as const;
