import { assets, director, Prefab, scene } from "#engine";
import { openPage } from "./page";

const page = await openPage();
page.start();
await assets.loadBundle("Kelm_3_common");
const bundle = await assets.loadBundle("specimens");
const menu = await bundle.load("menu", Prefab);
await director.launch(scene(menu.root));
document.body.dataset.state = "ready";
