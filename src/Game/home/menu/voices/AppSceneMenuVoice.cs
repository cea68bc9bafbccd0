/*
 * Brings up the voice gallery, from its downloads to the release of its data. A member's id may
 * arrive with the scene change; Init creates the main view and readies it, and UpdateStart passes
 * it the id to decide which view opens. UpdateStart therefore relies on Init having run.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>The voice gallery: the members to choose from, and the lines of one of them.</summary>
public sealed class AppSceneMenuVoice : MenuScene<AppSceneMenuVoice>
{
    public const string TagName = "MenuVoice";
    public const string KeyCharaId = "chara_id";
    public const string PathMain = "Prefab/UI/Menu/Menu_Voice";

    private static readonly string[] Path =
    [
        PathMain, "Prefab/UI/Footer/CommonFooter", "Prefab/UI/Footer/CommonTitleBar", "Prefab/UI/Footer/CommonHeader",
        "Prefab/UI/Menu/DialogContM_ConfirmTitle",
    ];

    private MenuVoiceMain? m_main;
    /// <summary>
    /// Stays -1 when no member was asked for, which leads to the choice of members.
    /// </summary>
    private int m_charaId = -1;

    protected override string Tag => TagName;

    protected override Category[] Texts { get; } =
        [Category.Exchange, Category.Menu, Category.Voice, Category.Event, Category.D_Event];

    /// <param name="charaId">Whose lines to open, or -1 for the choice of members.</param>
    public static void Next(int charaId) =>
        AppSceneManager.Next(AppScreen.ScreenType.Menu_Voice_Chara, new KeyValuePair<string, object?>(KeyCharaId, charaId));

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        // The pattern drops a missing argument table, a missing key, null and values of another
        // type alike, and the field then keeps its value.
        if (args?.GetValueOrDefault(KeyCharaId) is int charaId)
            m_charaId = charaId;
    }

    public override IEnumerator DownloadResource()
    {
        MenuVoiceDataSet.Download(TagName);
        SysDownload.Download(Path, TagName);
        AppBgmManager.MusicDownload();
        SysDownload.Download([.. MenuVoiceDataSelect.Paths, .. MenuVoiceDataList.Paths], TagName);
        yield return null;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.AddBack(1);
        yield return LoadTexts();
        m_main = CreateScreen<MenuVoiceMain>(PathMain);
        // Leaving plays out whichever of the two views is shown, since the main view's Out finds
        // that out itself.
        MenuScreen.SetLeaving(m_main.Out);
        m_main.onAwake();
        yield return null;
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11);
    }

    public override void UpdateStart() => m_main!.onStart(m_charaId);

    public override void UnloadResource()
    {
        // The main view is null if Init never got that far. Removing the data also empties the
        // table of voices shared by the gallery's data classes.
        m_main?.RemoveData();
        base.UnloadResource();
    }
}
