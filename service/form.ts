/** A file in a multipart form. The list of requests shows its size in place of its content. */
export class SentFile {
  constructor(
    readonly name: string,
    readonly type: string,
    readonly content: Buffer,
  ) {}

  toJSON() {
    return { name: this.name, type: this.type, bytes: this.content.length };
  }
}

function* partsOf(body: Buffer, boundary: string) {
  const divider = `\r\n--${boundary}`;
  let start = body.indexOf(boundary) + boundary.length;
  for (let end; (end = body.indexOf(divider, start)) >= 0; start = end + divider.length) {
    const part = body.subarray(start, end);
    const gap = part.indexOf('\r\n\r\n');
    yield { head: part.subarray(0, gap).toString(), content: part.subarray(gap + 4) };
  }
}

/** The fields of a multipart form, by name. */
export function readForm(body: Buffer, contentType: string): Record<string, SentFile | string> {
  const boundary = /boundary="?([^";]+)/.exec(contentType)?.[1];
  if (!boundary) return {};
  const fields = [...partsOf(body, boundary)].map(({ head, content }) => {
    const field = /\bname="([^"]*)"/.exec(head)?.[1] ?? '';
    const name = /\bfilename="([^"]*)"/.exec(head)?.[1];
    const type = /^content-type: *(.*)$/im.exec(head)?.[1] ?? '';
    return [field, name === undefined ? content.toString() : new SentFile(name, type, content)];
  });
  return Object.fromEntries(fields);
}
