/*
 * Loads, builds and unloads the shop scene. DownloadResource requests the prefabs, the guide and
 * the music, Init loads the texts and then creates ShopMain, and UpdateStart starts that screen's
 * entrance. The static methods let outside code reach the running screen through Instance, and do
 * nothing when there is no scene or no screen.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>The shop: Wick behind his counter, and six buttons that each open a dialog.</summary>
public sealed class AppSceneShop : MenuScene<AppSceneShop>
{
    public const string TagName = "Shop";
    public const int VoiceCueId = 4;
    public const string PathMain = "Prefab/UI/Shop/Shop";
    public const string PathExtendCaseSetup = "Prefab/UI/Shop/DialogContM_ExtendCaseSetup";
    public const string PathExtendCase = "Prefab/UI/Shop/DialogContM_ExtendCase";
    public const string PathJewelBopScroll = "Prefab/UI/Shop/DialogContL_JewelBop_Scroll";
    public const string PathJewelBopItem01 = "Prefab/UI/Shop/DialogContL_JewelBop_Item01";
    public const string PathJewelBopItem02 = "Prefab/UI/Shop/DialogContL_JewelBop_Item02";

    /// <summary>
    /// Null until Init has created the screen, which is why its users check before they call.
    /// </summary>
    private ShopMain? m_shopMain;

    protected override string Tag => TagName;

    protected override Category[] Texts { get; } = [Category.Shop, Category.D_Scout];

    /// <summary>Looks again whether there is a campaign to tell of, if the shop is shown.</summary>
    public static void ResetPop() => Instance?.m_shopMain.OrNone()?.ResetPop();

    public static void PlayVoice() => Instance?.m_shopMain.OrNone()?.Greet($"{VoiceCueId}");

    /// <summary>
    /// Requests everything in one step and yields nothing, so this coroutine does not itself wait
    /// for the downloads.
    /// </summary>
    public override IEnumerator DownloadResource()
    {
        SysDownload.Download(
            [PathMain, PathJewelBopItem01, PathJewelBopItem02, PathJewelBopScroll, PathExtendCase, PathExtendCaseSetup], TagName);
        Guide.Download(TagName);
        SysDownload.DialogLPSPEXP(TagName);
        AppBgmManager.MusicDownload();
        yield break;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.AddBack(0, Screen.Menu_Top);
        StaticMenu.Instance?.AddBack(0);
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11);
        // The texts must be there before the screen is created, because ShopMain reads shop
        // strings in its Wake.
        yield return LoadTexts();
        m_shopMain = CreateScreen<ShopMain>(PathMain);
    }

    public override void UpdateStart() => m_shopMain?.OnStart();

    public override void UnloadResource()
    {
        AppCueSheetManager.removeCueSheet(SysSound.GetNaviVoice().cueSheetName);
        base.UnloadResource();
    }
}
