/** A PDF of one page with these lines, the first one large. Plain English letters only. */
export function pdf([title = '', ...lines]: string[]) {
  // Parentheses enclose a text in PDF, so they and the backslash are escaped: "a(b" is written as
  // "a\(b". The closing Td moves 24 units down for the next text.
  const write = (size: number, text: string) =>
    `/F1 ${size} Tf (${text.replace(/[\\()]/g, '\\$&')}) Tj 0 -24 Td`;
  // Nothing wraps or starts a second page. The title stands at height 760, the 31st line after it
  // at 16, and the 32nd would fall below the edge.
  const drawing = `BT 60 760 Td ${write(20, title)} ${lines.map((line) => write(12, line)).join(' ')} ET`;
  // The position decides the object's number: the first is 1, and references such as "4 0 R" count
  // on this order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];

  let file = '%PDF-1.4\n';
  // The table needs byte offsets, but these are string lengths: they agree only while each
  // character takes one byte. The header is 9 characters long, so the first entry starts with
  // "0000000009".
  const starts = objects.map((object, index) => {
    const start = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(start).padStart(10, '0')} 00000 n \n`;
  });
  // Each entry must be exactly 20 bytes long, hence the space before the line break.
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${starts.join('')}`;
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>`;
  // At this point file holds the header and the objects only, so its length is where the table
  // starts.
  return `${file}${table}${trailer}\nstartxref\n${file.length}\n%%EOF\n`;
}
