/** Android picks the file that fits the screen by itself. */
export const atScreenScale = <Table extends object>(table: Table): Table => table;
