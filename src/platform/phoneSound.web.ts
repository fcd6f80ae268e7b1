/** A page hears nothing of headphones: the browser pauses by itself what it wants to pause. */
export const onHeadphonesGone = () => () => {};
