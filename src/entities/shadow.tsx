const INK = 0x192041;
const SIZE = 70;

/** What a figure throws on the ground. */
export const Shadow = ({ size = SIZE }: { size?: number }) => (
  <fill name="icon_ty" x={-2} width={size} height={size} radius={size / 2} scale={[1, 0.2]} color={INK} opacity={72} />
);
