import { prefab, Text } from "#engine";

/** A number in the air; whoever shows it chooses its size and colours. */
export default prefab(<Text />);
