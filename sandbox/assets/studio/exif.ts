// What a phone's camera writes into its photos besides the picture.

const ASCII = 2;
const SHORT = 3;
const LONG = 4;
const RATIONAL = 5;

type Field = readonly [tag: number, type: number, count: number, value: Buffer];

const text = (tag: number, value: string): Field => {
  const data = Buffer.from(`${value}\0`, 'latin1');
  return [tag, ASCII, data.length, data];
};

function number(tag: number, type: typeof SHORT | typeof LONG, value: number): Field {
  const data = Buffer.alloc(4);
  if (type === SHORT) data.writeUInt16LE(value);
  else data.writeUInt32LE(value);
  return [tag, type, 1, data];
}

/** Degrees, minutes and seconds. */
function angle(tag: number, degrees: number): Field {
  const data = Buffer.alloc(24);
  const minutes = (degrees % 1) * 60;
  [Math.floor(degrees), Math.floor(minutes), Math.round((minutes % 1) * 60)].forEach(
    (part, index) => {
      data.writeUInt32LE(part, index * 8);
      data.writeUInt32LE(1, index * 8 + 4);
    },
  );
  return [tag, RATIONAL, 3, data];
}

/** A directory that begins at `start`: its fields, then the values that are too long for them. */
function directory(start: number, fields: readonly Field[]): Buffer {
  const head = Buffer.alloc(2 + fields.length * 12 + 4);
  head.writeUInt16LE(fields.length);
  const values: Buffer[] = [];
  let free = start + head.length;
  fields.forEach(([tag, type, count, value], index) => {
    const at = 2 + index * 12;
    head.writeUInt16LE(tag, at);
    head.writeUInt16LE(type, at + 2);
    head.writeUInt32LE(count, at + 4);
    if (value.length <= 4) return void value.copy(head, at + 8);
    head.writeUInt32LE(free, at + 8);
    values.push(value);
    free += value.length;
  });
  return Buffer.concat([head, ...values]);
}

export interface Taken {
  /** 1 is upright; 6 has to be turned a quarter clockwise. */
  orientation: 1 | 6;
  maker: string;
  model: string;
  /** "2026:12:23 18:30:00". */
  at: string;
  north: number;
  east: number;
}

/** The same JPEG with a note of how, when and where it was taken. */
export function withExif(jpeg: Buffer, taken: Taken): Buffer {
  const fields = (place: number) => [
    text(0x010f, taken.maker),
    text(0x0110, taken.model),
    number(0x0112, SHORT, taken.orientation),
    text(0x0132, taken.at),
    number(0x8825, LONG, place),
  ];
  const start = 8;
  const place = start + directory(start, fields(0)).length;
  const body = Buffer.concat([
    Buffer.from('Exif\0\0II*\0\x08\0\0\0', 'latin1'),
    directory(start, fields(place)),
    directory(place, [text(1, 'N'), angle(2, taken.north), text(3, 'E'), angle(4, taken.east)]),
  ]);
  const marker = Buffer.from([0xff, 0xe1, 0, 0]);
  marker.writeUInt16BE(body.length + 2, 2);
  return Buffer.concat([jpeg.subarray(0, 2), marker, body, jpeg.subarray(2)]);
}
