using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A bubble or a stamp in the chat. Its template has only the parts that its kind shows.</summary>
public sealed class StoryLimeItem : Component
{
    [Authored] private Animator m_animator = null!;
    [Authored] private Label? m_nameLabel, m_label, m_readLabel, m_time;
    [Authored] private Sprite? m_base;
    [Authored] private Picture? m_stamp, m_icon;

    /// <summary>Holds time and read mark, which stand at the free lower corner of the bubble.</summary>
    [Authored] private SceneObject? m_marks;

    /// <summary>What the bubble keeps free around its text.</summary>
    [Authored] private Vector2 m_padding;

    private float? m_widest;

    public LimeItemInfo Info { get; private set; } = new();

    /// <summary>Whether it has come in.</summary>
    public bool IsDisplay { get; set; }

    public void Init(LimeItemInfo info)
    {
        Info = info;
        m_nameLabel?.Text = info.NameLabel;
        if (info.StampPath is not null)
            m_stamp?.Texture = StoryEngine.GetTexture(info.StampPath);
        if (info.IconPath is not null)
            m_icon?.Texture = StoryEngine.GetTexture(info.IconPath);
        m_time?.Object.SetActive(info.Time != "");
        m_time?.Text = info.Time;
        SetRead(info.Read, info.ReadNum);
        if (m_label is null || m_base is null)
            return;
        m_label.Text = info.Label;
        FitBubble(m_label, m_base);
        if (info.BaseColor.AsColor() is { } color)
            (m_base.Color, m_label.Color) = (color, Color.White);
    }

    public void SetRead(bool enable, string count)
    {
        if (m_readLabel is null)
            return;
        Info = Info with { Read = enable, ReadNum = count };
        m_readLabel.Object.SetActive(enable);
        m_readLabel.Text = count == ""
            ? SysString.GetStoryMain(FixedStringAppStringStoryMain.ID.Stm_AlreadyRead)
            : SysString.Format(SysString.GetStoryMain(FixedStringAppStringStoryMain.ID.Stm_AlreadyRead2), count);
    }

    public void In(Action onStep, Action onFinish) => AnimatorHelper.Get(m_animator)!.PlayInstead("LimeMsg_In", _ =>
    {
        IsDisplay = true;
        onFinish();
    }, _ => onStep());

    public void On() => AnimatorHelper.Get(m_animator)!.PlayInstead("LimeMsg_On", _ => IsDisplay = true);

    /// <summary>The bubble hangs from its upper corner on the sender's side, and the item is as high as it reaches.</summary>
    private void FitBubble(Label text, Sprite bubble)
    {
        text.Width = m_widest ??= text.Width;
        bubble.Size = text.PrintedSize + 2 * m_padding;
        // What a short text leaves empty must not stick out of the item. Wider than before, it would break its lines anew.
        text.Width = Math.Min(text.PrintedSize.X + m_padding.X, text.Width);
        var (left, isOwn) = (bubble.Corner.X, bubble.Pivot.X > 0);
        text.Object.LocalPosition = new Vector3(left + m_padding.X, -m_padding.Y, 0);
        m_marks?.LocalPosition = new Vector3(isOwn ? left : left + bubble.Width, -bubble.Height, 0);
        GetComponent<Widget>()!.Height =
            bubble.Height - bubble.Object.Parent!.LocalPosition.Y - 2 * m_animator.Object.LocalPosition.Y;
    }
}
