import type { Art } from "../../../../../art/hand/picture";

/** Lies under everybody's feet; nodes stretch it to their width. */
const shadow: Art = {
  atlas: "battle",
  pictures: {
    shadow: {
      width: 120,
      height: 32,
      left: -60,
      top: -16,
      density: 0.7,
      svg: `<radialGradient id="soft"><stop offset=".55" stop-color="#2a2118" stop-opacity=".36"/><stop offset="1" stop-color="#2a2118" stop-opacity="0"/></radialGradient><ellipse rx="60" ry="16" fill="url(#soft)"/>`,
    },
  },
};

export default shadow;
