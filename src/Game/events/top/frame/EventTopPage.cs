using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>
/// Base of the pages of all kinds: parts that come in together and go out together. Touches wait until they are in.
/// </summary>
public abstract class EventTopPage : MonoAutoHierarchy
{
    private List<AnimatorHelper> m_animatorHelpers = [];
    private EventTopSubTutorial? m_subTutorial;

    public void UpdateStart() => ComeIn(() => m_subTutorial?.FirstTimeIn());

    public void OnEndScene(Action? finishDel)
    {
        m_animatorHelpers.ForEach(part => part.Stop());
        AnimatorHelper.PlayAll("Out", finishDel, m_animatorHelpers);
    }

    protected static void SetTitleBar(string title, string first, string? second = null, string? third = null) =>
        StaticMenu.Instance?.SetTitleBarText(title, first, second, third);

    /// <summary>The title bar of kinds that say no more after their end than that it has come.</summary>
    protected static void SetTitleBar(
        MEventObject mEvent, FixedStringAppStringEvent.ID title, FixedStringAppStringEvent.ID first,
        FixedStringAppStringEvent.ID third)
    {
        if (mEvent.IsOpen)
            SetTitleBar(Text(title), Text(first), Text(Ev_Title04_FlowText03), Text(third));
        else
            SetTitleBar(Text(title), Text(Ev_Title03_FlowText02), Text(Ev_Title03_FlowText03));
    }

    protected static string Text(FixedStringAppStringEvent.ID id, params ReadOnlySpan<object?> values) =>
        EventWords.Text(id, values);

    /// <summary>The last step of setting a page up.</summary>
    protected void Keep(EventTopSubTutorial subTutorial, params CommonAnimatorObject[] parts)
    {
        m_subTutorial = subTutorial;
        m_animatorHelpers = [.. parts.Select(part => part.Anime!)];
        AppUICollider.On(this);
    }

    protected void ComeIn(Action then) => AnimatorHelper.PlayAll(
        "In",
        () =>
        {
            AppUICollider.Off(this);
            then();
        },
        m_animatorHelpers);
}
