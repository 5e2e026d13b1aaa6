import { lookout } from "../../art/growth/lookout";

export default { atlas: "features", pictures: { lookout: lookout() } };
