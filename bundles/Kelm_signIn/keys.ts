export default {
  APK_UIDia_Signin: "dia_signIn",
} as const;
