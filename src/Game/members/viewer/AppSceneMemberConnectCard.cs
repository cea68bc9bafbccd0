/*
 * Runs the screen on which the six favourites stand side by side. DownloadResource fetches the
 * prefabs and pictures, Init creates the line-up and the controls over it from them, and
 * UpdateStart starts both, so each step needs the one before. Whatever is loaded or created goes
 * under TagName, by which UnloadResource lets it go.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The six favourites side by side, to be looked at closely.</summary>
public sealed class AppSceneMemberConnectCard : AppScene<AppSceneMemberConnectCard>
{
    public const string TagName = "MemberConnectCard";
    public const string PathItem = AppSceneMember.Templates + "Member_Zoom_Item.prefab";

    private const string PathMain = AppSceneMember.Templates + "Member_Zoom.prefab";
    private const string PathUI = AppSceneMember.Templates + "Member_Zoom_UI.prefab";

    private readonly FixedStringAppCategory.ID[] stringIdList = [FixedStringAppCategory.ID.Member];

    public SceneObject MemberZoom { get; private set; } = null!;

    public SceneObject MemberZoomUI { get; private set; } = null!;

    /// <summary>The favourites from left to right; nothing for an empty place.</summary>
    public static IEnumerable<long?> Favorites =>
        Enumerable.Range(0, (int)Sys.DeckLength.Favorite)
            .Select(MemberDecks.CardsOf(Sys.UnitType.Favorite, 1).ElementAtOrDefault);

    public static void Leave() => AppSceneMember.JumpUnitFavoriteScreen();

    public override IEnumerator DownloadResource()
    {
        AppBgmManager.MusicDownload();
        // An empty place adds a path too, that of the blank picture, because the line-up sets a
        // texture for each of the six places.
        SysDownload.Download([PathMain, PathItem, PathUI, .. checkDisplayChara()], TagName);
        foreach (var picture in checkDisplayChara())
            AppResourceManager.AssetManager?.WantEarly(picture);
        yield return null;
    }

    public override IEnumerator Init()
    {
        yield return SysString.LoadCategory(stringIdList);
        MemberZoom = AppUIManager.CreateInstance(PathMain, App.UI.Main, TagName);
        MemberZoomUI = AppUIManager.CreateInstance(PathUI, App.UI.Footer, TagName);
        yield return null;
    }

    public override void UpdateStart()
    {
        MemberZoom.GetComponent<MemberConnectCardMain>()!.OnStart();
        var controls = MemberZoomUI.GetComponent<MemberConnectCardUI>()!;
        // This must come before OnStart, whose move calls AppUICollider.Off when it ends; the
        // other way round, a move that ended at once would leave the block on.
        AppUICollider.On(controls); // until they are there
        controls.OnStart();
        AppAndroidBackManager.SetDelegate(() =>
        {
            // The back key does nothing while the block is on, for example while the controls are
            // still moving in.
            if (AppUICollider.IsOn)
                return;
            AppBasicCueSheet.ClosePlay();
            Leave();
        });
    }

    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(stringIdList);
    }

    private static IEnumerable<string> checkDisplayChara() => Favorites.Select(MemberConnectCardItem.PictureOf);
}
