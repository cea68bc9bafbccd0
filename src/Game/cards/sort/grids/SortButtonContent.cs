using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>
/// Base of the contents that are titled grids of buttons and no more. They name the parts; what a button means and which are
/// lit is up to the dialog that uses them.
/// </summary>
public abstract class SortButtonContent : MonoAutoHierarchy
{
    public const string onStr = CommonSortButton.SelectOnSpriteName;
    public const string offStr = CommonSortButton.SelectOffSpriteName;

    /// <summary>A grid and the buttons in it.</summary>
    [Authored]
    public sealed class ButtonGrid
    {
        [Part] public Grid grid = null!;
        [Part("Btn_#")] public Button[] button = [];

        public Button btn_01 => button[0];
        public Button btn_02 => button[1];
        public Button btn_03 => button[2];
        public Button btn_04 => button[3];
        public Button btn_05 => button[4];
        public Button btn_06 => button[5];
        public Button btn_07 => button[6];
        public Button btn_08 => button[7];

        public void AllBtnSpriteOff()
        {
            foreach (var each in button)
                each.SpriteOn(false);
        }
    }

    /// <summary>A button that is lit or not.</summary>
    [Authored]
    public sealed class Button
    {
        [Part] public BoxCollider btnCollider = null!;
        [Part] public Label label_Btn = null!;
        [Part] public UILabelColorContainer labelColor = null!;
        [Part] public Sprite sprite_Btn = null!;
        [Part] private CommonSortButton m_cell = null!;
        private bool m_isTaken;

        public bool IsSpriteOn => sprite_Btn.SpriteName == onStr;

        public void Set(string? text) => label_Btn.Write(text);

        public void SetString(string? text) => Set(text);

        public void SpriteOn(bool on) => m_cell.EnableButtonColor(on);

        /// <summary>Shows or hides the button.</summary>
        public void Enable(bool enable) => m_cell.SetActive(enable);

        /// <summary>What hears the button's clicks, the sound first.</summary>
        public TouchListener GetEL()
        {
            var listener = btnCollider.Object.GetOrAddComponent<TouchListener>();
            if (m_isTaken)
                return listener;
            // The template also serves as a group that lights its buttons by itself; that rule must go.
            m_isTaken = true;
            listener.Clicked = null;
            return AppClickSoundEventClick.Get(btnCollider.Object);
        }

        /// <summary>Takes the place of everything that a click did.</summary>
        public void SetDelegate(Action callback) => m_cell.SetDelegate(_ => callback());
    }
}
