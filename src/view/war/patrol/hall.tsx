import { HEADER, WIDTH } from '../../../kit/window';

const HEIGHT = 1280 - HEADER;

/** A room that fills a window below its title; wide windows see its walls go on as in a mirror. */
export const Hall = ({ picture }: { picture: string }) => (
  <>
    {[-WIDTH, WIDTH, 0].map(x => (
      <node frame={picture} width={WIDTH} height={HEIGHT} x={x} scale={[x ? -1 : 1, 1]} />
    ))}
  </>
);
