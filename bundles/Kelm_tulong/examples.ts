export default { "scene/tulong": () => [1] };
