import { ribbons } from "../../../art/kit/ribbons";

export default { pictures: ribbons };
