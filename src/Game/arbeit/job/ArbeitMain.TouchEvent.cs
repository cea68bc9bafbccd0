using static K7.Game.TouchManager;

namespace K7.Game;

public sealed partial class ArbeitMain
{
    /// <summary>
    /// What touches do just now. All of them are heard, also those on dialogs, so an empty slot is the only "no".
    /// </summary>
    public sealed class TouchEvent
    {
        public VoidDelegate? m_onPressUpFunc;
        public VoidDelegate? m_onPressDownFunc;
        public VoidDelegate? m_onFlickFunc;
        public VoidDelegate? m_onSwipeFunc;
        public VectorDelegate? m_onDragFunc;

        public void Disable()
        {
            m_onPressUpFunc = m_onPressDownFunc = m_onFlickFunc = m_onSwipeFunc = null;
            m_onDragFunc = null;
        }

        /// <summary>For the next release alone.</summary>
        public void NextRelease(Action action) => m_onPressUpFunc = (_, _) =>
        {
            m_onPressUpFunc = null;
            action();
        };

        public void OnPress(TouchData data, SceneObject target, bool pressed) =>
            (pressed ? m_onPressDownFunc : m_onPressUpFunc)?.Invoke(data, target);

        public void OnDrag(TouchData data, SceneObject target, Vector2 delta) => m_onDragFunc?.Invoke(data, target, delta);

        public void OnFlick(TouchData data, SceneObject target) => m_onFlickFunc?.Invoke(data, target);

        public void OnSwipe(TouchData data, SceneObject target) => m_onSwipeFunc?.Invoke(data, target);
    }
}
