import { soon } from '../../host';
import { SharedObject } from './createExpo';
import { addFile, CACHE } from './files';

type Size = { width: number; height: number };

/** Of each photo, as a phone's camera takes it. */
const camera: Size = { width: 4000, height: 3000 };

class Image extends SharedObject {
  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    super();
  }
  /** A JPEG that says how wide it is. */
  saveAsync() {
    const uri = `${CACHE}/ImageManipulator/${this.width}.jpg`;
    addFile(uri, `\xff\xd8\xff\xe0${this.width}`);
    return soon({ uri, width: this.width, height: this.height });
  }
}

class Context extends SharedObject {
  constructor(private size: Size) {
    super();
  }
  resize({ width, height }: Partial<Size>) {
    const scale = width ? width / this.size.width : (height ?? 0) / this.size.height;
    this.size = { width: this.size.width * scale, height: this.size.height * scale };
    return this;
  }
  renderAsync() {
    return soon(new Image(this.size.width, this.size.height));
  }
}

export const imageManipulator = {
  Context,
  Image,
  manipulate(source: string | Image) {
    if (typeof source !== 'string') return new Context(source);
    // What has been made smaller before bears its width.
    const width = Number(/(\d+)\.jpg$/.exec(source)?.[1] ?? camera.width);
    return new Context({ width, height: (width * camera.height) / camera.width });
  },
};
