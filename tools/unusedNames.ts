/** Finds names that are never used, and comments that belong to nothing or are too long. */
import { isTest, lineAt, type Source } from './sources';

const WORD = /#?[\w$]+/g;
const COMMENT = /(?<=^|\s)(?:\/\*.*?\*\/|\/\/[^\n]*)/gs;
/** Imports and lists of exports name something without using it. */
const LISTED = /^(?:import|export (?:type )?[{*])[^;]*;/gm;
/** Whoever imports a name under another one uses it. */
const RENAMED = /[\w$]+(?= as )/g;

/** Here starts a statement or a member, or the comment above it. */
const START = /^(?<!\*\/\n)(?=(?: {2})?(?:\/\*\*|[\w#@[]))/m;
const COMMENT_AND_CODE = /^( *\/\*\*.*?\*\/\n)?(.*)/s;
const STATEMENT =
  /^(?:export )?(?:(?:declare|abstract|async) )*(?:const|let|function\*?|class|interface|type|enum) ([\w$]+)(?=[ :=<({])/;
const WITH_MEMBERS = /^(?:export )?(?:abstract )?(?:class|enum) /;
const MEMBER =
  /^ {2}(?:(?:private|protected|public|static|readonly|abstract|override|async|get|set|declare) )*\*?(#?[\w$]+)(?=[!?]?(?:[(:;]|<.*\(| =))/;
/** Classes call these by themselves, and buttons by the names of their nodes. */
const CALLED_ANYWAY = /^(?:constructor$|on_click_)/;

/** A piece of a file: a statement, or one line of it with everything that is indented below, such as a member. */
interface Piece {
  readonly path: string;
  readonly line: number;
  /** A piece without a name is used together with its statement. */
  readonly name?: string;
  /** The statement that contains it. */
  readonly owner?: Piece;
  readonly isPublic: boolean;
  /** Without comments and its own name. */
  readonly code: string;
}

/**
 * Returns one line for each exported name, and for each member of a class, that nobody uses, or only code that is
 * itself unused. Tests do not count for the game's own code. If others may need a name one day, its comment says for
 * whom: `@public For …`. A class can say so for all its members.
 */
export function checkUnused(project: readonly Source[]): string[] {
  const pieces = project.flatMap(piecesOf);
  const isOfGame = ({ path }: Piece) => path.startsWith('src/');
  const unused = [
    ...findUnused(pieces.filter(({ path }) => !isForTests(path))).filter(isOfGame),
    ...findUnused(pieces).filter((piece) => !isOfGame(piece) && !isForTests(piece.path)),
  ];
  return unused.flatMap(({ path, line, name }) => (name ? [`${path}:${line}: nobody uses ${name}`] : []));
}
const isForTests = (path: string) => isTest(path) || path.startsWith('test/');

function piecesOf({ path, text }: Source): Piece[] {
  let line = 1;
  let statement: Piece | undefined;
  let hasMembers = false;
  return text.split(START).map((piece) => {
    const isIndented = piece.startsWith(' ');
    const [, comment = '', code = ''] = COMMENT_AND_CODE.exec(piece) ?? [];
    if (!isIndented) hasMembers = WITH_MEMBERS.test(code);
    const name = isIndented ? hasMembers && MEMBER.exec(code)?.[1] : STATEMENT.exec(code)?.[1];
    const owner = isIndented ? statement : undefined;
    const isPublic = !!owner?.isPublic || comment.includes('@public');
    const found: Piece = {
      path,
      line: line + linesIn(comment),
      name: name && !CALLED_ANYWAY.test(name) ? name : undefined,
      owner,
      isPublic,
      // The comment above a getter also counts for its setter, so a public piece mentions itself.
      code: usedIn(name && !isPublic ? code.replace(name, '') : code),
    };
    if (!isIndented) statement = found;
    line += linesIn(piece);
    return found;
  });
}
const linesIn = (text: string) => text.split('\n').length - 1;
const usedIn = (code: string) =>
  code.replace(COMMENT, '').replace(LISTED, (list) => (list.match(RENAMED) ?? []).join(' '));

/** Follows the names from the code that runs by itself to everything that it needs. */
function findUnused(pieces: readonly Piece[]): readonly Piece[] {
  const names = new Set<string>();
  const used = new Set<Piece>();
  const isReached = ({ name, owner, isPublic }: Piece) =>
    (!owner || used.has(owner)) && (!name || isPublic || names.has(name));
  let unused = pieces;
  let before: number;
  do {
    before = unused.length;
    for (const piece of unused) {
      if (!isReached(piece)) continue;
      used.add(piece);
      for (const [name] of piece.code.matchAll(WORD)) names.add(name);
    }
    unused = unused.filter((piece) => !used.has(piece));
  } while (unused.length < before);
  return unused;
}

/**
 * Matches a comment above nothing: an empty line follows, or the next comment. The first comment of a file may describe
 * the file.
 */
const STRAY = /(?<=\S\s*)\/\*\*(?:(?!\*\/).)*\*\/\n(?=\n|\s*\/\*\*)/gs;

/** The formatter breaks long lines of code, but leaves comments as they are. */
const LONG = /^(?= *(?:\/\*\*|\*|\/\/) ).{121,}$/gm;

export const checkComments = (sources: readonly Source[]): string[] =>
  sources.flatMap(({ path, text }) => {
    const find = (fault: RegExp, problem: string) =>
      [...text.matchAll(fault)].map(({ index }) => `${path}:${lineAt(text, index)}: this comment ${problem}`);
    return [...find(STRAY, 'belongs to nothing'), ...find(LONG, 'is longer than 120 characters: break it')];
  });
