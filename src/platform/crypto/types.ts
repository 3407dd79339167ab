export type Bytes = Uint8Array<ArrayBuffer>;

export interface Cryptography {
  /** Bytes from the system's secure source. */
  randomBytes(length: number): Bytes;
  /** `data` is the cipher text followed by its 16-byte tag. Rejects when key or data don't fit. */
  aesGcmDecrypt(key: Bytes, iv: Bytes, data: Bytes): Promise<Bytes>;
  /** SHA-256 for hash and mask, empty label. The key is a PEM text, `BEGIN PUBLIC KEY`. */
  rsaOaepEncrypt(publicKeyPem: string, data: Bytes): Promise<Bytes>;
  hmacSha512(key: Bytes, data: Bytes): Promise<Bytes>;
  aesCbcEncrypt(key: Bytes, iv: Bytes, data: Bytes): Promise<Bytes>;
  aesCbcDecrypt(key: Bytes, iv: Bytes, data: Bytes): Promise<Bytes>;
}
