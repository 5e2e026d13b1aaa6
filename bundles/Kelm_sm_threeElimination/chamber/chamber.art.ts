import { chamberArt } from "../../../art/small-games/chamber";

export default { atlas: "chamber", pictures: chamberArt };
