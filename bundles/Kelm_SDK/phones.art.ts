import { phones } from "../../art/hosts/phones";

export default {
  pictures: Object.fromEntries(Object.entries(phones).map(([name, picture]) => [`phones/${name}`, picture])),
};
