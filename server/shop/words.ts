/** What shops are named after. Their count is prime, so that any stride through them meets all. */
export const shopWords = `
  Alderly Bramble Corvo Dunmere Elmsworth Fennick Galloway Hazelby Ivory Jessamy Kestrel Larkin
  Mossgiel Nettle Orchard Pippin Quillon Rookery Sorrel Tansy Umber Vesper Wrenna Yarrow Zinnia
  Ashcombe Bellwood Cobble Dapple Eastwick Foxglen Gannet Heron Inkwell Juniper Kittiwake Linnet
  Marlowe Norrow Oakhurst Plover Quince Rushmere Saffron Thistle Upland Verity Wicklow Yewdale
  Amberly Birchall Caraway Dovetail Emberly Fallow Greylag Hollin Isla Jasper Kelda Lorimer Mallow
  Nimble Oriel Pennant Quayside Redfern Samphire Tern Ulverly Vantry Wattle Arden Bexley Cinder
  Darrow Elowen Farrier Gilder Hartwell Idris Jolly Kenning Lantry Merrow Nutmeg Osier Pebble
  Ridley Sedge Tolland Valen Whitby Avocet Brindle Calloway Dunlin Ember Fernhill Goldcrest Halden
  Indigo Kinloch Lowrie Minnow Northcote Ottery Pimento Rowan Starling Teasel Vetiver Winslow
  Aster Bracken Clover Delphine Evermere Firth Gorse Hawthorn Ingle Kelso Lupin Myrtle Newlyn
  Opaline Petrel Russet Siskin Tamarind Vireo Woodruff Ansel Burdock Comfrey Dewberry Eider Fulmar`
  .trim()
  .split(/\s+/);

/** What a shop calls a product line. */
export const productWords = `
  Aria Bay Cove Dune Elm Fjord Grove Haven Isle Juno Koa Luna Mesa Nova Olive Piper Reef Sienna
  Tide Vale Willow Alba Brook Cleo Dawn Echo Flint Harper Ida`
  .trim()
  .split(/\s+/);

/**
 * Split at white space, so an entry must be one word: "King Cross" would become two. The trim
 * comes first, or the line break after the opening quote would yield an empty entry. There are 23
 * words, also a prime, so a stride of 5 that wraps round goes Market, Park, River, Harbour,
 * Castle, Bridge and meets all before it repeats. Adding or removing one changes that, and
 * reordering changes which word a given index yields.
 */
export const streetWords = `
  Market Station Bridge Mill Church Park Victoria Albert Chapel Garden River King Queen College
  Orchard Harbour Cedar Elm Union Canal Castle Spring Walnut`
  .trim()
  .split(/\s+/);
