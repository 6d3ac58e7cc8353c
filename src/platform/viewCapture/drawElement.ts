// The browser draws a copy of the element, wrapped in an SVG picture. Such a picture may load
// nothing, so the copy carries its styles, pictures and faces inside it.

/** Sharp on any phone that receives the picture. */
const SCALE = 3;

const CSS_ADDRESS = /url\(["']?([^"')]+)["']?\)/;

async function dataAddressOf(address: string): Promise<string> {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`A part of the view answered ${reply.status}.`);
  const content = await reply.blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}

const withAll = (element: Element) => [element, ...Array.from(element.querySelectorAll('*'))];

async function carryOver(original: Element, copy: Element) {
  const computed = getComputedStyle(original);
  const { style } = copy as HTMLElement;
  for (const name of Array.from(computed)) style.setProperty(name, computed.getPropertyValue(name));
  copy.removeAttribute('loading');
  // A picture that failed on the screen is hidden there, and so in the copy.
  if (original instanceof HTMLImageElement && computed.visibility !== 'hidden')
    copy.setAttribute('src', await dataAddressOf(original.src));
}

function faceRules() {
  const ownSheets = Array.from(document.styleSheets).filter(
    ({ href }) => !href || href.startsWith(location.origin),
  );
  return ownSheets
    .flatMap((sheet) => Array.from(sheet.cssRules))
    .filter((rule) => rule instanceof CSSFontFaceRule);
}

async function facesUsedIn(elements: Element[]): Promise<string> {
  const namesIn = (families: string) =>
    families.split(',').map((name) => name.trim().replaceAll('"', ''));
  const used = new Set(elements.flatMap((one) => namesIn(getComputedStyle(one).fontFamily)));
  const rules = faceRules()
    .filter(({ style }) => namesIn(style.fontFamily).some((name) => used.has(name)))
    .map(async ({ cssText }) => {
      const [whole, address] = CSS_ADDRESS.exec(cssText) ?? [];
      return whole && address
        ? cssText.replace(whole, `url("${await dataAddressOf(address)}")`)
        : '';
    });
  return (await Promise.all(rules)).join('');
}

async function selfContainedCopy(element: HTMLElement): Promise<HTMLElement> {
  const copy = element.cloneNode(true) as HTMLElement;
  const originals = withAll(element);
  const faces = document.createElement('style');
  [faces.textContent] = await Promise.all([
    facesUsedIn(originals),
    ...withAll(copy).map((part, index) => carryOver(originals[index]!, part)),
  ]);
  Object.assign(copy.style, { position: 'relative', inset: '0', margin: '0', transform: 'none' });
  copy.append(faces);
  return copy;
}

export async function drawElement(element: HTMLElement): Promise<HTMLCanvasElement> {
  const { offsetWidth: width, offsetHeight: height } = element;
  if (!width || !height) throw new Error('The view is not on the screen.');
  const markup = new XMLSerializer().serializeToString(await selfContainedCopy(element));
  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">` +
      `<foreignObject width="100%" height="100%">${markup}</foreignObject></svg>`,
  )}`;
  await picture.decode();

  const canvas = Object.assign(document.createElement('canvas'), {
    width: width * SCALE,
    height: height * SCALE,
  });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser gives no canvas.');
  // JPEG knows no transparency: what the view leaves free would be black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas;
}
