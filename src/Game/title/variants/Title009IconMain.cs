using System.Globalization;

namespace K7.Game;

/// <summary>A member's face to pick on the title. Whose it is, the name of its sprite tells.</summary>
public sealed class Title009IconMain : MonoAutoHierarchy
{
    /// <summary>The stage manager, who is always framed and never plays.</summary>
    public const int StageManager = 42;

    [Part] private CommonButton m_iconButton = null!;
    [Part] private CommonSpriteObject m_frame = null!;
    [Authored] private int m_charaId;

    public int CharaId => m_charaId;

    public override void Reset()
    {
        base.Reset();
        var sprite = m_iconButton.Object.FindDeep("Base")!.GetComponent<Sprite>()!.SpriteName;
        m_charaId = int.Parse(string.Concat(sprite.Where(char.IsAsciiDigit)), CultureInfo.InvariantCulture);
        ShowFrame(m_charaId == StageManager);
    }

    public void SetDelegate(Action<Title009IconMain> onSelect) => m_iconButton.SetDelegate(_ =>
    {
        if (!m_frame.Object.ActiveSelf)
            onSelect(this);
    });

    public void ShowFrame(bool isShown) => m_frame.SetActive(isShown);
}
