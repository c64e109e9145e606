/** How a shop's name is lettered. */
type Look = 'plain' | 'light' | 'block' | 'disc';

/**
 * Takes one string for each line: `name('plain', 'VELO', 'NORTH')` gives two lines, drawn one
 * below the other. The lines of one name must differ, since `Lettering` uses them as keys.
 */
const name = (look: Look, ...lines: string[]) => ({ look, lines });
/**
 * The path is drawn in a square of 64. `MerchantLogo` tells the two kinds apart by the presence of
 * `drawing`, so an entry of `name` must not get a field of that name.
 */
const mark = (drawing: string) => ({ drawing });

/** The shops of the tiles, by the names of their pictures. The drawings are samples with invented names. */
export const merchants = {
  Adidas: name('plain', 'otter'),
  allsole: name('light', 'heel', '& hill'),
  Asos: name('plain', 'linden'),
  BedBathBeyond: name('light', 'Harbour', '& Home'),
  BIGW: name('disc', 'BARN 9'),
  Catch: name('block', 'Lark'),
  Crocs: name('disc', 'puddle'),
  Dillards: name('light', 'Marigold'),
  ebay: name('plain', 'tidal'),
  Finishline: name('plain', 'VELO', 'NORTH'),
  FlightClub: name('block', 'HERON', 'CLUB'),
  FootLocker: name('plain', 'Brisk', '& Boot'),
  Goat: name('light', 'IBIS'),
  GYMSHARK: name('plain', 'GYM', 'OTTER'),
  HiSmile: name('disc', 'hi-fern'),
  JBHifi: name('block', 'Hi-Finch'),
  Kmart: name('plain', 'Pinery'),
  MandMDirect: name('block', 'Moss', '& Mint'),
  Myer: name('light', 'WATTLE'),
  OldNavy: name('block', 'Red', 'Ferry'),
  Pandora: name('light', 'Lumenne'),
  QUIZ: name('plain', 'FROND'),
  RayBan: name('plain', 'Sun', 'Tern'),
  rebel: name('block', 'rascal'),
  REISS: name('light', 'SORREL'),
  SCOTTS: name('block', 'THISTLE'),
  Shein: name('light', 'AURELE'),
  Target: name('disc', 'fable'),
  TOMS: name('block', 'TERNS'),
  Ulta: name('light', 'Petal'),
  A: mark('M32 6a26 26 0 0 1 0 52zM28 6v52a26 26 0 0 1 0-52z'),
  B: mark('M8 8h22v22H8zM34 34h22v22H34zM45 8a11 11 0 1 1 0 22a11 11 0 1 1 0-22zM19 34l11 22H8z'),
  C: mark('M32 6l8 18h18L44 36l6 22-18-13-18 13 6-22L6 24h18z'),
  D: mark('M8 54V32a24 24 0 0 1 48 0v22H44V32a12 12 0 0 0-24 0v22z'),
};

/**
 * The lists of each region are typed with these keys, so one that is removed or renamed here fails
 * to compile there.
 */
export type Merchant = keyof typeof merchants;
