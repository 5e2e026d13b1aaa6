import { cards } from "../../../art/kit/slots";

export default { atlas: "kit", pictures: cards };
