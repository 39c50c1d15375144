// Expo's files, kept in a folder of this machine.
const fs = require('node:fs');
const path = require('node:path');
const { fileURLToPath, pathToFileURL } = require('node:url');

/**
 * An item's uri is its whole state. Each member turns it into a path at the moment of the call, so
 * a uri rewritten by a move takes effect for every later read, write or delete.
 */
function createFileAnswers({ rn, files }) {
  const textOf = (value) => (typeof value === 'string' ? value : Buffer.from(value));
  const pathOf = (item) => fileURLToPath(item.uri);
  const move = (item, target, options) => {
    let to = pathOf(target);
    // An existing directory takes in an item of another class under the item's own name: file
    // a.txt moved to directory b lands at b/a.txt. Between two directories the target is itself
    // the new path, so an existing one needs overwrite to pass the check below.
    if (
      fs.existsSync(to) &&
      fs.statSync(to).isDirectory() &&
      target !== item &&
      item.constructor !== target.constructor
    )
      to = path.join(to, path.basename(pathOf(item)));
    if (fs.existsSync(to) && !options?.overwrite) throw new Error('DestinationAlreadyExistsException');
    fs.renameSync(pathOf(item), to);
    // The moved object follows its content to the new place, while the target object keeps the uri
    // it had.
    item.uri = String(pathToFileURL(to));
  };
  // Both classes take these members as property descriptors, because a plain spread would call the
  // exists getter once, on this object without a uri, instead of copying it.
  const pathItem = {
    constructor(uri) {
      this.uri = uri.startsWith('file:') ? uri : String(pathToFileURL(uri));
    },
    get exists() {
      return fs.existsSync(pathOf(this));
    },
    delete() {
      if (!this.exists) throw new Error('UnableToDeleteException: path does not exist');
      fs.rmSync(pathOf(this), { recursive: true });
    },
    move(target, options) {
      move(this, target, options);
    },
  };

  return {
    FileSystem: {
      documentDirectory: `${pathToFileURL(files)}/`,
      cacheDirectory: `${pathToFileURL(files)}/cache/`,
      bundleDirectory: 'asset://',
      FileSystemFile: {
        ...Object.getOwnPropertyDescriptors(pathItem),
        text: {
          value() {
            return fs.readFileSync(pathOf(this), 'utf8');
          },
        },
        bytes: {
          value() {
            // The array is built with the constructor that app code sees, so its own instanceof
            // checks hold.
            return new (rn.run('Uint8Array'))(fs.readFileSync(pathOf(this)));
          },
        },
        write: {
          value(content) {
            fs.writeFileSync(pathOf(this), textOf(content));
          },
        },
      },
      FileSystemDirectory: {
        ...Object.getOwnPropertyDescriptors(pathItem),
        create: {
          value(options) {
            if (this.exists && !options?.idempotent) throw new Error('UnableToCreateException: already exists');
            // Without intermediates a missing parent folder makes this throw.
            fs.mkdirSync(pathOf(this), { recursive: !!options?.intermediates });
          },
        },
        listAsRecords: {
          value() {
            return fs.readdirSync(pathOf(this), { withFileTypes: true }).map((entry) => ({
              isDirectory: entry.isDirectory(),
              uri: String(pathToFileURL(path.join(pathOf(this), entry.name))),
            }));
          },
        },
      },
    },
  };
}

module.exports = { createFileAnswers };
