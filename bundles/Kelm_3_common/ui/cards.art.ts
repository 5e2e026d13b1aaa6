import { cards } from "../../../art/kit/slots";

export default { pictures: cards };
