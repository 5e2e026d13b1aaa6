import { buttons } from "../../../art/kit/buttons";

export default { pictures: buttons };
