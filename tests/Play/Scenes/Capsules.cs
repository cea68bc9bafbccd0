/*
 * Opens prize capsules of chosen grades, one alone or several as a set. Open turns the grades into
 * prizes, downloads all that they need, and then builds the filter, the single capsule and the set
 * before it starts one of two animations. The set borrows the single capsule, which also holds the
 * prizes, so both are created in either case.
 */
using K7.Api.Shared;
using K7.Engine.Scene;
using K7.Game;
using static K7.Game.AppSceneEventGacha;

namespace K7.Play.Scenes;

/// <summary>The capsules of the prize boxes in all four grades, alone and ten at once.</summary>
public static class Capsules
{
    public static void CapsuleN(Driver driver) => Open(driver, 1);

    public static void CapsuleR(Driver driver) => Open(driver, 2);

    public static void CapsuleSR(Driver driver) => Open(driver, 3);

    public static void CapsuleSSR(Driver driver) => Open(driver, 4);

    /// <summary>
    /// Five of grade 1, three of grade 2 and one each of 3 and 4, so that each grade shows up in
    /// one set.
    /// </summary>
    public static void CapsulesTen(Driver driver) => Open(driver, 1, 2, 1, 1, 2, 1, 1, 3, 2, 4);

    private static void Open(Driver driver, params int[] grades)
    {
        var prizes = Array.ConvertAll(grades, PrizeOf);
        SysDownload.Download(SysSound.GetDudiduvSe(), TagName);
        SysDownload.Download([GACHA_CAPSULE_PATH, GACHA_CAPSULE_SET_PATH, GACHA_CAPSULE_FILTER_PATH], TagName);
        SysDownload.Download(prizes.Select(prize => SysPath.GetIcon(prize.type, prize.option_id)), TagName);
        // The downloads only queue up above. The cue sheet and the prefabs are used from here on,
        // and must have arrived.
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the capsules", 60);
        AppCueSheetManager.addCueSheetList(SysSound.GetDudiduvSe());

        Create(GACHA_CAPSULE_FILTER_PATH);
        var single = Create(GACHA_CAPSULE_PATH).GetComponent<EventGachaCapsuleSingle>()!;
        var set = Create(GACHA_CAPSULE_SET_PATH).GetComponent<EventGachaCapsuleMulti>()!;
        (single.Prizes, set.Single) = (prizes, single);
        (prizes is [_] ? single.capsuleColider : set.capsuleSetColider).Enabled = true;
        // One prize plays the capsule at index 0, while more go to the set with their count, such
        // as 10. Either way the coroutine runs on the single capsule.
        single.Run(prizes is [_] ? single.StartCapsuleAnimation(0, PlayType.Singular) : set.StartAnimation(prizes.Length));
    }

    private static SceneObject Create(string path) => AppUIManager.CreateInstance(path, App.UI.Footer, Gallery.Tag);

    /// <summary>
    /// The grade travels in option2_id, whatever the prize is. The last case takes 4, and any other
    /// number too.
    /// </summary>
    private static ItemEventInfoObject PrizeOf(int grade) => grade switch
    {
        1 => new() { type = (int)Sys.ItemType.Coin, num = 1500, option2_id = grade },
        2 => new() { type = (int)Sys.ItemType.ConsumeItem, num = 1, option_id = 6, option2_id = grade },
        3 => new() { type = (int)Sys.ItemType.FreeDiamond, num = 20, option2_id = grade },
        _ => new() { type = (int)Sys.ItemType.Card, num = 1, option_id = 11020, option2_id = grade },
    };
}
