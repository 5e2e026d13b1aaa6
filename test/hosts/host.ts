import { hostSettings } from "../../src/hosts/settings";
import { douyin } from "./standIns/douyin";
import { kuaishou } from "./standIns/kuaishou";
import type { Manner } from "./standIns/manners";
import { weChat } from "./standIns/weChat";

// The game in a stand-in of a host: `?host=douyin`, `weChat` or `kuaishou`. Further words say how the host treats a call:
// `&shareAppMessage=never`, or late, twice, refused, broken, missing. `&clickid=7` comes from a campaign.

const { host, ...wishes } = Object.fromEntries(new URLSearchParams(location.search));
const stage = { manners: wishes as Record<string, Manner>, say };
const query = wishes;

function say(text: string): void {
  const line = document.createElement("span");
  line.textContent = text;
  document.querySelector("output")?.replaceChildren(line);
  setTimeout(() => line.remove(), 1500);
}

hostSettings.attributionServer = "https://attribution.example";
hostSettings.douyin.isTTBuyUser = true;
for (const settings of [hostSettings.douyin, hostSettings.weChat, hostSettings.kuaishou]) settings.videoUnit = "unit";
if (host === "douyin") globalThis.tt = douyin(stage, { scene: "011004", query });
if (host === "weChat") globalThis.wx = weChat(stage);
if (host === "kuaishou") {
  globalThis.ks = kuaishou(stage, { query });
  hostSettings.kuaishou.isHost = true;
}
await import("../../src/main");
