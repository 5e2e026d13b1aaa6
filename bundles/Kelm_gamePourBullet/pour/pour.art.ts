import { pourArt } from "../../../art/small-games/pour";
import { suppliesArt } from "../../../art/small-games/supplies";

export default { atlas: "pour", pictures: { ...pourArt, ...suppliesArt } };
