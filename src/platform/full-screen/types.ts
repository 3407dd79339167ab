/** Whether the page has the whole screen. Undefined where it has that anyway, or can't get it. */
export type UseFullScreen = () => boolean | undefined;

/** Asks for the whole screen, which a browser gives only for a press, or gives it back. */
export type SetFullScreen = (isOn: boolean) => void;
