/*
 * Prepares the player's profile screen and starts it. DownloadResource works out the title plate
 * paths and requests what the screen will load; Init then loads the texts, adds the dialog and API
 * managers and builds the screen, and UpdateStart sets it going. The first page reads the plate
 * paths and the favourites back from here, so DownloadResource has to run before that page fills
 * itself.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The scene of the player's own profile.</summary>
public sealed class AppSceneMenuProfile : MenuScene<AppSceneMenuProfile>
{
    public const string TagName = "Profile";

    private const string PathProfile = "Prefab/UI/Menu/Menu_Profile";
    private const int Slots = 6;

    private MenuProfileMain m_main = null!;

    /// <summary>The numbers of the favourite cards, the lead first. Without a deck all slots are empty.</summary>
    public static long?[] FavoriteUnit =>
        (SysUser.Instance.u_deck_favorite is [{ } deck, ..] ? SysUser.GetUnitArray(Sys.UnitType.Favorite, deck.deck_no) : null)
        ?? new long?[Slots];

    public string PathTitlePlate { get; private set; } = "";

    /// <summary>
    /// Null when the player has no second title. The download list then carries "" in its place,
    /// and the page shows no second plate.
    /// </summary>
    public string? PathTitlePlate02 { get; private set; }

    protected override string Tag => TagName;

    protected override FixedStringAppCategory.ID[] Texts { get; } =
        [FixedStringAppCategory.ID.Profile, FixedStringAppCategory.ID.D_StoryMain];

    public override IEnumerator DownloadResource()
    {
        var user = SysUser.Instance;
        (PathTitlePlate, PathTitlePlate02) =
            (SysPath.GetTitle(user.title_id), user.title_id2 is { } id ? SysPath.GetTitle(id) : null);
        // An empty slot, or a number without a card, goes in as -1.
        SysDownload.DialogCardDetail([.. FavoriteUnit.Select(number => SysUser.GetCardObject(number ?? -1)?.card_id ?? -1)], Tag);
        SysDownload.CreateInput(Tag);
        SysDownload.Download(
            [
                PathProfile, .. ProfileEdit.All.Select(edit => edit.Template), SysPath.Card.Prefab.Icon, PathTitlePlate,
                PathTitlePlate02 ?? "",
            ],
            Tag);
        yield return null;
    }

    public override IEnumerator Init()
    {
        yield return LoadTexts();
        // Added before the screen is made, because its rows and dialogs use the managers' Instance
        // without a null check.
        Object.AddComponent<MenuProfileDialogManager>();
        Object.AddComponent<MenuProfileAPIManager>();
        m_main = CreateScreen<MenuProfileMain>(PathProfile);
        yield return null;
    }

    public override void UpdateStart() => m_main.OnStart();
}
