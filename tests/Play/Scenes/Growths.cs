/*
 * Plays the stagings of practice, training and bloom. The player's card is put into its state
 * after the growth, and the arguments tell the scene what came before or how much was added.
 * Practice and Training work these out for their kinds and, like the bloom scenes, end in Stage.
 * Stage rewrites the player's first card, passes the arguments to the scene, and waits for one
 * coroutine that loads, sets up and starts it.
 */
using System.Collections;
using K7.Api.Shared;
using K7.Api.User;
using K7.Engine.Scene;
using K7.Game;
using Category = K7.Game.AppSceneMemberStaging.StagingCategory;

namespace K7.Play.Scenes;

/// <summary>The stagings of growing cards, each as if the server had just answered. They play up to their results.</summary>
public static class Growths
{
    /// <summary>
    /// The later forms of a card follow its first id: Rafe + 1 blooms from Rafe, and Juniper + 2
    /// from Juniper + 1.
    /// </summary>
    private const int Juniper = 1020, Rafe = 11010, Elspeth = 31020, Nell = 71010, Wick = 361, Hattie = 364;

    /// <summary>
    /// Practice places the card halfway between the totals of levels 5 and 6, and CardGrowth.After
    /// finds the level that exp takes it to. The arguments still name level 5 and a half-full
    /// gauge, where the staging begins.
    /// </summary>
    public static void GrowthPractice1(Driver driver) => Practice(driver, Nell, partners: 1, exp: 50);

    /// <summary>
    /// The 120 skill points join the 40 already there, and 160 / 100 in whole numbers adds one to
    /// the skill's level, which becomes 2.
    /// </summary>
    public static void GrowthPractice6(Driver driver) => Practice(driver, Rafe, partners: 6, exp: 400, skillExp: 120);

    /// <summary>
    /// A great success adds half again, so the card takes 900 * 3 / 2 = 1350, while getExp still
    /// tells the scene 900.
    /// </summary>
    public static void GrowthPractice11Great(Driver driver) => Practice(driver, Elspeth, partners: 11, exp: 900, isGreat: true);

    /// <summary>As much as the card can take, so that what the success adds is lost.</summary>
    public static void GrowthPractice20GreatSkill(Driver driver) =>
        Practice(driver, Juniper, partners: 20, exp: 64_887, isGreat: true, skillExp: 860);

    public static void GrowthTrainingFirst(Driver driver) =>
        Stage(driver, Category.ParamUp, Rafe, card => card.specialtraining = 1, ("paramUpCount", 1));

    public static void GrowthTrainingLast(Driver driver) =>
        Stage(driver, Category.ParamUp, Elspeth + 2, card => (card.specialtraining, card.ultimate) = (3, 1), ("paramUpCount", 2));

    public static void GrowthTrainingOneItem(Driver driver) => Training(driver, 16);

    public static void GrowthTrainingFourItems(Driver driver) => Training(driver, 16, 17, 18, 19);

    /// <summary>
    /// The player holds the card as it is after the bloom, and rearCardId names the one it was.
    /// </summary>
    public static void GrowthBloomFirst(Driver driver) => Stage(driver, Category.Evolution, Rafe + 1, null, ("rearCardId", Rafe));

    public static void GrowthBloomSecond(Driver driver) =>
        Stage(driver, Category.Evolution, Juniper + 2, null, ("rearCardId", Juniper + 1));

    /// <summary>
    /// A full bloom keeps the card's id and sets its ultimate flag, so no earlier card is passed.
    /// </summary>
    public static void GrowthFullBloom(Driver driver) =>
        Stage(driver, Category.EvolutionUltimate, Elspeth + 2, card => card.ultimate = 1);

    public static void GrowthFullBloomWick(Driver driver) =>
        Stage(driver, Category.EvolutionUltimate, Wick + 2, card => card.ultimate = 1);

    /// <summary>The list of cards whose full bloom opens later, in a world that has none.</summary>
    public static void GrowthNobodyWaits()
    {
        var dialog = UIDialogManager.Create(
            UIDialog.Window.Large, UIDialog.Icon.Caution, "Opening Later",
            AppSceneMember.Templates + "DialogContL_UltimateLimitChr_Scroll.prefab", UIDialog.Button.L_Mi, "Close", _ => { },
            App.UI.Front, Gallery.Tag);
        var list = dialog.ui!.GetComponent<MemberUltimateLimitScrollView>()!;
        // The list is empty, not null. It is set up before the dialog comes in.
        list.Init([]);
        list.BeforeIn();
        dialog.In();
    }

    /// <summary>The world's trainings all take two or three kinds of items.</summary>
    private static void Training(Driver driver, params int[] items) => Stage(driver, Category.ParamUp, Nell, card =>
    {
        card.specialtraining = 2;
        // Replaces the needs in the shared master's card, one piece of each item. The list belongs
        // to the second training, so specialtraining is set to 2 to match.
        SysMaster.GetCardObject(Nell)!.specialtraining2!.item_event_info =
            Array.ConvertAll(items, item => new ItemEventInfoObject { option_id = item, num = 1 });
    }, ("paramUpCount", 1));

    /// <summary>Hattie helps a card that is halfway through level 5, and has 40 points of its lead skill.</summary>
    private static void Practice(
        Driver driver, int cardId, int partners, uint exp, bool isGreat = false, int skillExp = 0) => Stage(
        driver, Category.LevelUp, cardId, card =>
        {
            (card.card_level, card.card_exp) =
                (5, (SysMaster.GetLevelTotalExp(5, cardId) + SysMaster.GetLevelTotalExp(6, cardId)) / 2);
            (card.card_level, card.card_exp) =
                CardGrowth.After(SysMaster.Growth, SysMaster.GetCardObject(cardId)!, card, isGreat ? exp * 3 / 2 : exp);
            (card.star_level, card.star_exp) = (1 + (40 + skillExp) / 100, 40 + skillExp);
        },
        ("selectCardNumCount", partners), ("successDecision", isGreat ? 1 : 0), ("baseCardBeforLevel", 5), ("getExp", exp),
        ("skillStarLevel", 1), ("expGauge", 0.5f), ("skillStarExp", 40), ("partnerCards", new[] { Hattie }));

    /// <summary>
    /// The keys in more must differ from each other and from the two that Stage adds itself, since
    /// ToDictionary throws on a key that comes twice.
    /// </summary>
    private static void Stage(
        Driver driver, Category category, int cardId, Action<UCardObject>? grow, params (string Key, object Value)[] more)
    {
        Collection.Give(12);
        // The first card is reset before grow runs, so grow sets just what differs. Where it is
        // null, as in the blooms, the card stays at level 24, untrained.
        var card = SysUser.Instance.u_card![0];
        (card.card_id, card.card_level, card.specialtraining, card.ultimate) = (cardId, 24, 0, 0);
        grow?.Invoke(card);

        var root = AppUIManager.CreateInstance(App.UI.Back, Gallery.Tag);
        var scene = root.AddComponent<AppSceneMemberStaging>();
        root.AddComponent<Stagehand>().Strike = () => AppTagManager.ReleaseTags(AppSceneMemberStaging.TagName);
        (string Key, object Value)[] arguments = [("stagingCategory", (int)category), ("baseCardNum", card.card_no), .. more];
        scene.FromNext(AppScreen.ScreenType.Member_Game, arguments.ToDictionary(pair => pair.Key, pair => (object?)pair.Value));
        var opening = scene.Run(Open());
        driver.WaitUntil(() => opening.IsDone, "the staging", 60);

        // Runs the steps in order within one coroutine, so that when opening is done, the staging
        // has also been started.
        IEnumerator Open()
        {
            yield return scene.DownloadResource();
            // DownloadResource can end while files are still coming, so Init waits for the
            // downloads as well.
            yield return Wait.Until(() => !AppResourceManager.IsDownload);
            yield return scene.Init();
            scene.UpdateStart();
        }
    }
}
