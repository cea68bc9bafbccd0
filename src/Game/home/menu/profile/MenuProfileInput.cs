using K7.Engine.Input;
using static K7.Game.MenuProfileDialogManager;

namespace K7.Game;

/// <summary>Content that shows one of the profile's texts. A tap on it lets the player type; who just types writes a new one.</summary>
public sealed class MenuProfileInput : Component
{
    [Authored] private BoxCollider col = null!;
    [Authored] private Label label = null!;
    private EagerKeys? m_keys;
    private bool m_isWritten;

    public void OnStart(InputDialogType inputDialogType)
    {
        var dialogs = MenuProfileDialogManager.Instance!;
        Action<string, Action<string>?> openInput = inputDialogType switch
        {
            InputDialogType.UserName => dialogs.UserNameInputDialogOpen,
            InputDialogType.HeroineName => dialogs.HeroineNameInputDialogOpen,
            _ => dialogs.CommentInputDialogOpen,
        };
        col.Object.OnSilentTap(() => openInput(label.Text, Written));
        m_keys = new(text => openInput(text, Written));
    }

    public void OnSet(string str) => (label.Text, m_isWritten) = (str, false);

    protected override void Tick() => m_keys?.Update(!m_isWritten);

    protected override void Hidden() => m_keys?.End();

    private void Written(string str)
    {
        OnSet(str);
        m_isWritten = true;
    }
}
