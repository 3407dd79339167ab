/** The browser's player would fetch its engine from a public address. */
export const preparePlayer = async (): Promise<void> => {
  const [{ setWasmUrl }, engine] = await Promise.all([
    import('@lottiefiles/dotlottie-react'),
    import('@lottiefiles/dotlottie-web/dotlottie-player.wasm?url'),
  ]);
  setWasmUrl(engine.default);
};
