type Row = [
  what: string,
  figures: readonly [app: number, plain: number],
  write: (figure: number) => string,
  comparedWith: string,
];

export function printTable(rows: Row[]) {
  const cells = rows.map(([what, [app, plain], write, comparedWith]) => [
    what,
    write(app),
    `${write(plain)} ${comparedWith}`,
    (app / plain).toFixed(1),
  ]);
  const lines = [['', 'the app', 'beside', 'ratio'], ...cells];
  const widths = [0, 1, 2, 3].map((column) =>
    Math.max(...lines.map((line) => line[column]?.length ?? 0)),
  );
  for (const line of lines) {
    console.log(
      line
        .map((cell, column) => cell.padEnd(widths[column] ?? 0))
        .join('  ')
        .trimEnd(),
    );
  }
}
