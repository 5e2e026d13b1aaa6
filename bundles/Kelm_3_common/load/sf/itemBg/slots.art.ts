import { slots } from "../../../../../art/kit/slots";

export default { atlas: "kit", pictures: slots };
