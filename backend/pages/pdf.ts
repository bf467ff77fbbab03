/** A one-page PDF file. Its built-in typeface has Latin letters only. */
export function pdf(lines: string[]) {
  // Parentheses delimit a PDF string and the backslash escapes them, so all three need a backslash
  // in front.
  const escape = (text: string) => text.replace(/[\\()]/g, '\\$&');
  const text = `BT /F1 14 Tf 20 TL 56 760 Td ${lines.map((line) => `(${escape(line)}) Tj T*`).join(' ')} ET`;
  // An object's number is its place here plus one, and references such as 4 0 R rely on that
  // order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];

  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    // Counts characters, which match the file's bytes only while the text is ASCII. The first
    // object starts at 9, right after the header.
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // A cross-reference entry must be exactly 20 bytes, including the space before the line break.
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  file += `trailer << /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF`;
  return new Response(file, { headers: { 'Content-Type': 'application/pdf' } });
}
