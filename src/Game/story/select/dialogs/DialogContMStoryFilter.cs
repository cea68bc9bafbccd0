/*
 * Keeps two independent rows of buttons and marks one button in each. Setup numbers the buttons
 * and has to run before Init, which finds its button by that number. A tap moves the mark and then
 * reports the value, while Init moves the mark without reporting.
 */
namespace K7.Game;

/// <summary>Two rows of three choices, with one chosen in each. The third of a row can't be had yet.</summary>
public sealed class DialogContMStoryFilter : Component
{
    [Authored] private Ctrl m_ctrl01 = null!;
    [Authored] private Ctrl m_ctrl02 = null!;

    public void Setup(Action<int>? onPress1, Action<int>? onPress2)
    {
        m_ctrl01.Setup(onPress1);
        m_ctrl02.Setup(onPress2);
    }

    public void Init(int value1, int value2)
    {
        m_ctrl01.Init(value1);
        m_ctrl02.Init(value2);
    }

    /// <summary>A row. Its buttons have the values 1 to 3.</summary>
    [Authored]
    private sealed class Ctrl
    {
        private CommonSortButton[] m_buttons = [];
        private CommonSortButton? m_commonSortButton;

        public void Setup(Action<int>? onPress)
        {
            foreach (var (i, button) in m_buttons.Index())
            {
                button.Value = i + 1;
                button.SetGreyedOut(i == 2);
                button.SetDelegate(state =>
                {
                    // A greyed-out button still calls this, so the tap is dropped before it moves
                    // the mark or reaches the caller.
                    if (state == CommonSortButton.State.GreyedOut)
                        return;
                    Select(button);
                    onPress?.Invoke(button.Value);
                });
            }
        }

        /// <summary>
        /// A value that no button has, such as 0 after Setup, finds null, and Select then leaves
        /// the row without a mark.
        /// </summary>
        public void Init(int value) => Select(Array.Find(m_buttons, button => button.Value == value));

        private void Select(CommonSortButton? button)
        {
            // The old button loses its mark first, so choosing the same one again leaves it
            // marked.
            m_commonSortButton?.EnableButtonColor(false);
            m_commonSortButton = button;
            button?.EnableButtonColor(true);
        }
    }
}
