import { prefab } from "#engine";
import { FeedbackButton } from "../../../parts/FeedbackButton";

export default prefab(<FeedbackButton />);
