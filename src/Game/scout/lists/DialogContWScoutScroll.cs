using TovarLib;
using Cmn = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>Three lists of cards to choose from, for SSR, SR and R in this order, each with its tab.</summary>
public sealed class DialogContWScoutScroll : Component
{
    private const int SSR = 0, SR = 1, R = 2;

    [Authored] private Sprite[] tabs = [];
    [Authored] private Label[] tabLabels = [];
    [Authored] private SceneObject[] views = [];

    /// <summary>With tabs only when there are cards of all three kinds; otherwise the best kind alone.</summary>
    public void LayOutChoice(int[][] lists)
    {
        if (Array.Exists(lists, cards => cards.Length == 0))
            HideTabs();
        Show(Array.FindIndex(lists, cards => cards.Length > 0));
    }

    /// <summary>The third tab is the guests'. Returns what each holds: without SR cards, the SSR ones take their tab.</summary>
    public int[][] LayOutBirthday(int[][] lists)
    {
        tabLabels[R].Write(ScoutTexts.Of(Cmn.Davodidiro));
        if (lists[SR].Length > 0)
        {
            Show(SSR);
            return lists;
        }
        tabs[SSR].Object.SetActive(false);
        // The two that are left move to the middle.
        tabs[SR].Object.Parent!.LocalPosition += (tabs[SSR].Object.LocalPosition - tabs[SR].Object.LocalPosition) / 2;
        tabLabels[SR].Write(ScoutTexts.Of(Cmn.Rarity_SSR));
        Show(SR);
        return [[], lists[SSR], lists[R]];
    }

    /// <summary>Without them, the list stands in the middle.</summary>
    public void HideTabs()
    {
        Array.ForEach(tabs, tab => tab.Object.SetActive(false));
        Array.ForEach(views, view => view.LocalPosition = view.LocalPosition with { Y = 0 });
    }

    public void Show(int shown)
    {
        for (var i = 0; i < tabs.Length; i++)
        {
            views[i].SetActive(i == shown);
            tabs[i].SpriteName = ScoutManager.endStringRemove(tabs[i].SpriteName, i == shown ? 1 : 0);
            var colors = tabLabels[i].GetComponent<UILabelColorContainer>()!;
            colors.ApplyColorIndex = i == shown ? 2 : 0;
            colors.ApplyColor();
        }
    }

    public void Fill(int tab, int count, Action<int, DialogContWScoutItem> fillRow) =>
        views[tab].GetComponentInChildren<UIScrollViewCamera>(includeInactive: true)!.OnStart(
            AppSceneScout.Folder + "DialogContW_Scout_Item", count, AppSceneScout.TagName,
            (i, row) => fillRow(i, row.GetComponent<DialogContWScoutItem>()!), null);

    protected override void Begin()
    {
        foreach (var (i, tab) in tabs.Index())
            tab.Object.OnTap(() => Show(i));
    }
}
