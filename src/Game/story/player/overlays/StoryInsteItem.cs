/*
 * Shows one post of the feed from its InsteItemInfo. Init fills pictures, texts and heart, and
 * Show plays the entry move. The like lives in the InsteMenuIcon while the post is shown; NoteLike
 * copies it back into the record, which otherwise keeps the value given to Init.
 */
namespace K7.Game;

/// <summary>A post: who sent it, the picture, the heart, and what they wrote.</summary>
public sealed class StoryInsteItem : Component
{
    [Authored] private Animator m_animator = null!;
    [Authored] private Picture m_icon = null!, m_picture = null!;
    [Authored] private Label m_name = null!, m_labelMsg = null!;
    [Authored] private InsteMenuIcon m_menuIcon = null!;

    public InsteItemInfo StoryInsteItemInfo { get; private set; } = new();

    public bool IsDisplay { get; private set; }

    public bool IsGood => m_menuIcon.IsGood;

    public void Init(InsteItemInfo info)
    {
        StoryInsteItemInfo = info;
        (m_picture.Texture, m_icon.Texture) = (StoryEngine.GetTexture(info.ImgPath), StoryEngine.GetTexture(info.IconPath));
        m_name.Text = info.CharaName;
        // The line break is added only between two filled texts, so a lone comment or tag has no
        // empty line.
        m_labelMsg.Text = info.Comment != "" && info.HashTag != ""
            ? $"{info.Comment}\n{info.HashTag}"
            : info.Comment + info.HashTag;
        // The voice is played on a new like by tap, not when Init or SetGood sets one.
        m_menuIcon.Init(info.Good, info.IsGood, () => StoryEngine.Instance!.soundManager.SoundPlay(
            new StoryScenarioData { mCommand = StorySetting.IdInste, mVoice = info.VoiceLabel }, StorySetting.kSoundVoice));
    }

    public void SetGood(int good, bool isGood) => m_menuIcon.SetGood(good, isGood);

    /// <summary>Its record, which now says whether the player likes it.</summary>
    public InsteItemInfo NoteLike() => StoryInsteItemInfo = StoryInsteItemInfo with { IsGood = IsGood };

    public void Show(bool slidesIn, Action? onFinish) =>
        AnimatorHelper.Get(m_animator)!.PlayInstead(slidesIn ? "InsteItem_In" : "InsteItem_On", _ =>
        {
            // Set when the move ends, not when it starts, and before onFinish, so the callback
            // already sees it as true.
            IsDisplay = true;
            onFinish?.Invoke();
        });
}
