export interface Asset {
  type: string;
  body: Buffer | string;
}
