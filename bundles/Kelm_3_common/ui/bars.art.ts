import { bars } from "../../../art/kit/bars";

export default { pictures: bars };
