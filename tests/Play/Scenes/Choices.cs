/*
 * Puts up dialogs of choice in the front layer under the gallery's tag, filled with made-up
 * contents. The scrolling filters go through Open and differ in window size and in the groups of
 * buttons they hand over. The other dialogs are created by their own scenes. In each case In comes
 * last, once the dialog has its contents or together with them.
 */
using K7.Game;
using State = K7.Game.UIDialogFilterScroll.State;

namespace K7.Play.Scenes;

/// <summary>Dialogs in which the player chooses from many.</summary>
public static class Choices
{
    // The texts of the world's link skills begin after these.
    private const int Name = 230_000_000;
    /// <summary>
    /// A text's id is its base plus the skill's number, so skill 2 has its name at 230,000,002 and
    /// its explanation at 470,000,002.
    /// </summary>
    private const int About = 470_000_000;

    /// <summary>
    /// IsMultiPress lets Open preset both Spring and Winter in this one group.
    /// </summary>
    private static readonly State.Item Teams = new(
        typeof(Sys.TeamType), "Team", 1, IsMultiPress: true, IsDoublePress: false,
        [
            new(Sys.TeamType.Others, "All", IsAll: true), new(Sys.TeamType.Spring, "Spring"), new(Sys.TeamType.Summer, "Summer"),
            new(Sys.TeamType.Autumn, "Autumn"), new(Sys.TeamType.Winter, "Winter"),
        ]);

    /// <summary>
    /// The four nulls keep places free after "All", so the rarities begin at the sixth place, one
    /// button for each value of the enum.
    /// </summary>
    private static readonly State.Item Rarities = new(
        typeof(Sys.Rarity), "Rarity", 2, IsMultiPress: false, IsDoublePress: false,
        [
            new(Sys.TeamType.Others, "All", IsAll: true), null, null, null, null,
            .. Enum.GetValues<Sys.Rarity>().Select(rarity => new State.Item.Button(rarity, rarity.ToString())),
        ]);

    public static void FilterMiddle() => Open(UIDialog.Window.Middle, Teams);

    public static void FilterLarge() => Open(UIDialog.Window.Large, Teams, Rarities);

    public static void FilterWide() => Open(UIDialog.Window.Wide, Teams, Rarities, Teams);

    public static void FilterThreeButtons()
    {
        var dialog = UIDialogManager.Create(
            UIDialog.Window.Small, UIDialog.Icon.None, "Stories", "Prefab/UI/Dialog/DialogContS_FilterBtn3", UIDialog.Button.S_Mi,
            UIDialog.ButtonLabel.Close, _ => { }, App.UI.Front, Gallery.Tag);
        var grid = dialog.ui!.GetComponent<UIDialogSortBtn3Item>()!;
        grid.SetFilterBtn1Text("All");
        grid.SetFilterBtn2Text("Read");
        grid.SetFilterBtn3Text("Unread");
        grid.SetFilterBtn1SpriteOn(true);
        dialog.In();
    }

    public static void LinkSkills() => UIDialogManager.CreateLinkSkill(null, App.UI.Front, Gallery.Tag).In(
    [
        new() { skillLinkName_id = Name + 1, skillLinkExplanation_id = About + 1, skillLinkSection = 1 },
        new() { skillLinkName_id = Name + 2, skillLinkExplanation_id = About + 2, ed_date = "2026-12-30 12:00:00" },
    ]);

    public static void LinkSkillsEmpty() => UIDialogManager.CreateLinkSkill(null, App.UI.Front, Gallery.Tag).In([]);

    public static void Inquiry() => UIDialogManager.CreateInquiry(null, App.UI.Front, Gallery.Tag).In();

    /// <summary>
    /// The presets are the same for any groups, so FilterMiddle passes a rarity although it shows
    /// teams alone.
    /// </summary>
    private static void Open(UIDialog.Window size, params State.Item[] groups)
    {
        var dialog = UIDialogManager.CreateFilterScroll(size, "Show", new State(groups), null, App.UI.Front, Gallery.Tag);
        dialog.SetEnumList([Sys.TeamType.Spring, Sys.TeamType.Winter, Sys.Rarity.SR]);
        dialog.In();
    }
}
