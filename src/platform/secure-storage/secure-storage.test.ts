/*
 * Runs the sealing over the vault in memory, with the real cryptography of the host. Some cases
 * reach past the storage into the vault, to see or change what was stored.
 */
import { describe, expect, it } from 'vitest';
import { sealedStorage } from './sealed-storage';
import { memoryVault } from './vault';

describe('sealed storage', () => {
  it('returns what each service stored, and nothing after removal', async () => {
    const storage = sealedStorage(memoryVault());
    await storage('app').setItem('token', 'one');
    // The same item name in another service is another entry, user_token beside app_token. The
    // text isn't ASCII, so the way through bytes and back is tested too.
    await storage('user').setItem('token', 'ट्वो');
    expect(await storage('app').getItem('token')).toBe('one');
    expect(await storage('user').getItem('token')).toBe('ट्वो');
    await storage('app').removeItem('token');
    expect(await storage('app').getItem('token')).toBeNull();
    expect(await storage('user').getItem('token')).toBe('ट्वो');
  });

  it('hands the vault no readable text, and a key whose bytes nobody can read', async () => {
    const vault = memoryVault();
    await sealedStorage(vault)('app').setItem('token', 'plain-secret');
    const item = await vault.get('app_token');
    // Latin1 gives every byte a character, so readable text would show up here.
    expect(new TextDecoder('latin1').decode(item?.data)).not.toContain('secret');
    await expect(crypto.subtle.exportKey('raw', await vault.key())).rejects.toThrow();
  });

  it('treats damaged items and items moved to another name as absent', async () => {
    const vault = memoryVault();
    const app = sealedStorage(vault)('app');
    await app.setItem('token', 'one');
    const item = await vault.get('app_token');
    if (!item) throw new Error('not stored');
    // Key, iv and data are unchanged. Only the authenticated name differs, and that alone makes
    // decryption fail.
    await vault.put('app_other', item);
    expect(await app.getItem('other')).toBeNull();
    // The memory vault hands out the very object it keeps, so this flips a bit of the stored item.
    new Uint8Array(item.data)[0] ^= 1;
    expect(await app.getItem('token')).toBeNull();
  });

  it('starts with a fresh key again after a failure to load it', async () => {
    const vault = memoryVault();
    let failures = 1;
    const app = sealedStorage({
      ...vault,
      // The first call finds 1 and rejects, the next finds 0 and gets the key. A storage that held
      // on to the rejected promise would fail with 'busy' for good.
      key: () => (failures-- > 0 ? Promise.reject(new Error('busy')) : vault.key()),
    })('app');
    await expect(app.setItem('token', 'one')).rejects.toThrow('busy');
    await app.setItem('token', 'two');
    expect(await app.getItem('token')).toBe('two');
  });
});
