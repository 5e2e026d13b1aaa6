/** From where the lama throws, and where his great hand comes down. */
export const LamaHands = () => (
  <>
    <node name="firePoint_range" x={120} y={260} />
    <node name="atk_range" x={340} />
  </>
);
