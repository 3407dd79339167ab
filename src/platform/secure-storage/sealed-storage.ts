import type { SecureStorage } from './types';
import type { Vault } from './vault';

/** Seals every item with the vault's key. The item's name is authenticated too: items can't be swapped. */
export const sealedStorage = (vault: Vault): SecureStorage => {
  let loading: Promise<CryptoKey> | undefined;
  const key = () => {
    loading ??= vault.key().catch((error) => {
      loading = undefined;
      throw error;
    });
    return loading;
  };
  const algorithm = (name: string, iv: BufferSource) => ({
    name: 'AES-GCM',
    iv,
    additionalData: new TextEncoder().encode(name),
  });

  return (service) => {
    const nameOf = (item: string) => `${service}_${item}`;
    return {
      getItem: async (item) => {
        const name = nameOf(item);
        const sealed = await vault.get(name);
        if (!sealed) return null;
        try {
          const plain = await crypto.subtle.decrypt(algorithm(name, sealed.iv), await key(), sealed.data);
          return new TextDecoder().decode(plain);
        } catch {
          return null; // sealed with a key that is gone, or damaged: it's as lost as a deleted one
        }
      },
      setItem: async (item, value) => {
        const name = nameOf(item);
        const iv = crypto.getRandomValues(new Uint8Array(12));
        const data = await crypto.subtle.encrypt(algorithm(name, iv), await key(), new TextEncoder().encode(value));
        await vault.put(name, { iv, data });
      },
      removeItem: (item) => vault.delete(nameOf(item)),
    };
  };
};
