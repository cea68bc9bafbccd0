using System.Collections;

namespace K7.Game;

/// <summary>
/// Announces a unit's link skills before an act: under a title, up to three panels come one after another and leave together.
/// A pair that is the only one looks over its panel.
/// </summary>
/// <param name="title">Made of the piece "link-title".</param>
public sealed class LinkSkillCutIn(SceneObject title)
{
    public const int MostPanels = 3;

    private const float Gap = 0.16f, Hold = 1.5f, FromPanel = 118;

    private static readonly float[][] Heights = [[0], [100, -100], [150, 0, -150]];

    private readonly List<LinkSkillPanel> _panels = [];

    public IReadOnlyList<LinkSkillPanel> Panels => _panels;

    /// <summary>From the coming of the first panel until all begin to leave.</summary>
    public float SecondsShown => _panels.Count * Gap + Hold;

    /// <summary>Puts a filled panel below the others. One too many is hidden.</summary>
    public void Add(LinkSkillPanel panel)
    {
        if (_panels.Count == MostPanels)
        {
            panel.SetActive(false);
            return;
        }
        _panels.Add(panel);
        foreach (var (one, height) in _panels.Zip(Heights[_panels.Count - 1]))
            one.SetLocalPosition(height);
    }

    /// <summary>A routine, which ends at once when there is no panel.</summary>
    public IEnumerator Play()
    {
        if (_panels.Count == 0)
            yield break;
        // The title stays with the topmost panel, and gives way to a pair.
        var fromPanel = ShowPair() ? -FromPanel : FromPanel;
        if (title.Find("Title") is { } words)
            words.LocalPosition = words.LocalPosition with { Y = _panels[0].Object.LocalPosition.Y + fromPanel };
        var heading = AnimatorHelper.Get(title)!;
        heading.PlayInstead("LinkSkillTitle_In", _ => heading.Play("LinkSkillTitle_On"));
        foreach (var panel in _panels)
        {
            panel.Reposition();
            panel.PlayAnime("LinkSkillCutIn_In");
            yield return Wait.Seconds(Gap);
        }
        yield return Wait.Seconds(Hold);
        _panels.ForEach(panel => panel.PlayAnime("LinkSkillCutIn_Out"));
        yield return title.Moving("LinkSkillTitle_Out");
        heading.Play("LinkSkillTitle_Off");
    }

    private bool ShowPair()
    {
        if (_panels is not [{ Linked: [var left, var right] }] || title.Find("Pair") is not { } pair)
            return false;
        pair.SetActive(true);
        foreach (var (picture, card) in pair.GetComponentsInChildren<Picture>().Zip([left, right]))
            FetchedPicture.Show(picture, SysPath.GetCard20(card), AppTag.GetParentTagName(title));
        return true;
    }

    /// <summary>For a skip. Whoever runs <see cref="Play"/> stops that, too.</summary>
    public void Hide()
    {
        title.SetActive(false);
        _panels.ForEach(panel => panel.SetActive(false));
    }
}
