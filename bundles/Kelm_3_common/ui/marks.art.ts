import { marks } from "../../../art/kit/marks";

export default { pictures: marks };
