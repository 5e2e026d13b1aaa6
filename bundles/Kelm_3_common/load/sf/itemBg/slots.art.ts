import { slots } from "../../../../../art/kit/slots";

export default { pictures: slots };
