/*
 * Runs the screen of held items, from the choice of the tab to the release of its resources.
 * FromNext or FromJump notes the tab, DownloadResource fetches what the screen shows, and Init
 * then builds the main view on that tab. UpdateStart hands over to the view, which must exist by
 * then. The rows reach the scene through its static members, such as EndScene when a button leads
 * elsewhere.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>All that the player holds, on four tabs, each thing with the way to where it is of use.</summary>
public sealed class AppSceneItemList : MenuScene<AppSceneItemList>
{
    public const string TagName = "ItemList";
    public const string PathMain = "Prefab/UI/Menu/Menu_ItemList";
    public const string PathItem = "Prefab/UI/Menu/Menu_ItemList_Item";
    public const string PathParam = "Prefab/UI/Menu/Menu_ItemList_Item2";

    public static readonly Sys.ItemParamCategory[] ParamCategorys =
        [Sys.ItemParamCategory.Diamond, Sys.ItemParamCategory.Coin, Sys.ItemParamCategory.friend, Sys.ItemParamCategory.Track];

    private ItemListMain m_itemListMain = null!;
    private ItemListType m_currentScreen;

    /// <summary>The tabs. Those of items have the numbers of their categories.</summary>
    public enum ItemListType
    {
        Param,
        Consume,
        Training,
        Other,
        None = 99,
    }

    /// <summary>
    /// Filtered from the master data at each reading, in the order of its rows; empty when there
    /// are no events.
    /// </summary>
    public static MEventObject[] Anniversaries =>
        Array.FindAll(SysMaster.Instance.m_event ?? [], row => row.Kind == EventKind.Anniversary);

    protected override string Tag => TagName;

    protected override Category[] Texts { get; } = [Category.ItemList, Category.D_Item, Category.D_ItemText];

    /// <summary>
    /// Without a running scene nothing happens, and finish is not called either.
    /// </summary>
    public static void EndScene(Action? finish) => Instance?.m_itemListMain.EndScene(finish);

    /// <summary>
    /// The arguments play no part; the screen alone decides the tab.
    /// </summary>
    public override void FromNext(Screen screen, Dictionary<string, object?>? args) => FromJump(screen);

    /// <summary>
    /// Screens that name no tab of items open on the first tab, Param.
    /// </summary>
    public override void FromJump(Screen screen) => m_currentScreen = screen switch
    {
        Screen.Menu_Item_Consume => ItemListType.Consume,
        Screen.Menu_Item_Training => ItemListType.Training,
        Screen.Menu_Item_Other => ItemListType.Other,
        _ => ItemListType.Param,
    };

    public override IEnumerator DownloadResource()
    {
        SysDownload.Download([PathMain, PathItem, PathParam], TagName);
        Guide.Download(TagName);
        SysDownload.UserItems(TagName);

        // An item of experience may raise the rank.
        SysDownload.CreateRankUp(TagName);
        // There is nothing to wait for here; the statement makes the method an iterator, as its
        // return type asks.
        yield break;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.AddBack(0);
        // The texts come before the view, whose rows write item names and details.
        yield return LoadTexts();
        m_itemListMain = CreateScreen<ItemListMain>(PathMain);
        m_itemListMain.Init(m_currentScreen);
    }

    public override void UpdateStart() => m_itemListMain.OnStart();

    public override void UnloadResource()
    {
        // The guide voice's cue sheet is removed here in its own step, before the base releases
        // the rest.
        AppCueSheetManager.removeCueSheet(SysSound.GetNaviVoice().cueSheetName);
        base.UnloadResource();
    }
}
