import type { Art } from "../../../../art/hand/picture";

const joystick: Art = {
  pictures: {
    joystick_bg: {
      width: 200,
      height: 200,
      left: -100,
      top: -100,
      density: 1.5,
      svg: `<circle r="92" fill="#fffaf0" fill-opacity=".14" stroke="#fffaf0" stroke-opacity=".75" stroke-width="5"/><circle r="80" fill="none" stroke="#fffaf0" stroke-opacity=".4" stroke-width="2"/>`,
    },
    joystick_handle: {
      width: 84,
      height: 84,
      left: -42,
      top: -42,
      density: 1.5,
      svg: `<circle r="36" fill="#efe6d2" stroke="#2a2320" stroke-width="4"/><circle r="25" fill="none" stroke="#b8402f" stroke-width="3"/>`,
    },
    joystick_dir: {
      width: 240,
      height: 60,
      left: -120,
      top: -30,
      density: 1.5,
      svg: `<path d="M98 -13L118 0L98 13Z" fill="#fffaf0" stroke="#2a2320" stroke-opacity=".5" stroke-width="2" stroke-linejoin="round"/>`,
    },
  },
};

export default joystick;
