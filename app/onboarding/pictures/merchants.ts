/** How a shop's name is lettered. */
type Look = 'plain' | 'light' | 'block' | 'disc';

const name = (look: Look, ...lines: string[]) => ({ look, lines });
const mark = (drawing: string) => ({ drawing });

/** The shops of the tiles, by the names of their pictures. */
export const merchants = {
  Adidas: name('plain', 'adidas'),
  allsole: name('light', 'all', 'sole'),
  Asos: name('plain', 'asos'),
  BedBathBeyond: name('light', 'Bed Bath', '& Beyond'),
  BIGW: name('disc', 'BIG W'),
  Catch: name('block', 'Catch'),
  Crocs: name('disc', 'crocs'),
  Dillards: name('light', 'Dillard’s'),
  ebay: name('plain', 'ebay'),
  Finishline: name('plain', 'FINISH', 'LINE'),
  FlightClub: name('block', 'FLIGHT', 'CLUB'),
  FootLocker: name('plain', 'Foot', 'Locker'),
  Goat: name('light', 'GOAT'),
  GYMSHARK: name('plain', 'GYM', 'SHARK'),
  HiSmile: name('disc', 'hismile'),
  JBHifi: name('block', 'JB Hi-Fi'),
  Kmart: name('plain', 'Kmart'),
  MandMDirect: name('block', 'M and M', 'Direct'),
  Myer: name('light', 'MYER'),
  OldNavy: name('block', 'Old', 'Navy'),
  Pandora: name('light', 'Pandora'),
  QUIZ: name('plain', 'QUIZ'),
  RayBan: name('plain', 'Ray', 'Ban'),
  rebel: name('block', 'rebel'),
  REISS: name('light', 'REISS'),
  SCOTTS: name('block', 'SCOTTS'),
  Shein: name('light', 'SHEIN'),
  Target: name('disc', 'Target'),
  TOMS: name('block', 'TOMS'),
  Ulta: name('light', 'Ulta'),
  A: mark('M32 6a26 26 0 0 1 0 52zM28 6v52a26 26 0 0 1 0-52z'),
  B: mark('M8 8h22v22H8zM34 34h22v22H34zM45 8a11 11 0 1 1 0 22a11 11 0 1 1 0-22zM19 34l11 22H8z'),
  C: mark('M32 6l8 18h18L44 36l6 22-18-13-18 13 6-22L6 24h18z'),
  D: mark('M8 54V32a24 24 0 0 1 48 0v22H44V32a12 12 0 0 0-24 0v22z'),
};

export type Merchant = keyof typeof merchants;
