/*
 * Runs the card album's scene: it asks for the files, builds the screen and hands over to
 * MenuAlbumMain.OnStart. Init adds the dialog and icon managers first, because the screen's
 * components reach them through their Instance.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The album of all cards: those that the player has had, those only seen, and empty places for the rest.</summary>
public sealed class AppSceneMenuAlbum : MenuScene<AppSceneMenuAlbum>
{
    public const string TagName = "Album";
    public const string PathMain = "Prefab/UI/Menu/Menu_Album";

    private MenuAlbumMain m_main = null!;

    protected override string Tag => TagName;

    protected override FixedStringAppCategory.ID[] Texts { get; } = [FixedStringAppCategory.ID.Album];

    public override IEnumerator DownloadResource()
    {
        // Covers the cards in the player's album, seen or owned; a missing album counts as empty.
        SysDownload.DialogCardDetail([.. (SysUser.Instance.u_card_album ?? []).Select(entry => entry.card_id)], TagName);
        SysDownload.Download(PathMain, TagName);
        yield break;
    }

    public override IEnumerator Init()
    {
        yield return LoadTexts();
        Object.AddComponent<MenuAlbumDialogManager>();
        Object.AddComponent<CardIconAlbamManager>();
        m_main = CreateScreen<MenuAlbumMain>(PathMain);
        yield return null;
    }

    public override void UpdateStart() => m_main.OnStart();

    public override void UnloadResource()
    {
        // The grid ends before the base releases the tag under which it was started. The null
        // check covers an unload before Init has added it.
        GetComponent<CardIconAlbamManager>()?.OnEnd();
        base.UnloadResource();
    }
}
