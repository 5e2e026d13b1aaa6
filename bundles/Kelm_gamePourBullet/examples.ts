export default { PourBullet: () => [1] };
