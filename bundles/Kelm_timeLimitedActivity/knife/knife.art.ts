import { knifeGame } from "../../../art/shediao/knife";

export default { pictures: knifeGame };
