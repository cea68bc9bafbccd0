/*
 * Checks the picture paths that SysPath makes out of card, character and item numbers. The test
 * fills small tables of cards, characters and event cards, and only then calls the getter of its
 * row, which finds its data there.
 */
using K7.Api.User;

namespace K7.Game.Tests.assets;

public sealed class SysPathTests : SavedGame
{
    /// <summary>
    /// Each row holds a function instead of a finished path, because the tables are still empty
    /// when the rows are made.
    /// </summary>
    public static TheoryData<Func<string>, string> Pictures => new()
    {
        { () => SysPath.GetCardIcon(7), "Img/Card01/Card01_005_012.png" },
        { () => SysPath.GetCard05(7), "Img/Card05/Card05_005_012.png" },
        // Nobody chosen, and a card that the tables lack.
        { () => SysPath.GetCardIcon(0), "Img/Card01/Card01_000_000.png" },
        { () => SysPath.GetCard20(0), "Img/Chr20/Chr20_011_001.png" },
        { () => SysPath.GetCard02(99), "Img/Card02/Card02_000_000.png" },
        { () => SysPath.GetCard02(0, 3), "Img/Card02/Card02_011_001.png" },
        { () => SysPath.GetCard21(1001, 2), "Img/Chr21/Chr21_1001_002.png" },
        // The small figure: their own, that of the troupe for extras, anybody's for strangers.
        { () => SysPath.GetSdChr(7), "Img/SdChr/SdChr_005_003.png" },
        { () => SysPath.GetSdChr(8), "Img/SdChr/SdChr_Rireri_Class02.png" },
        { () => SysPath.GetSdChr(9), "Img/SdChr/SdChr_011_001.png" },
        { () => SysPath.GetSdChr(99), "Img/SdChr/SdChr_011_001.png" },
        { () => SysPath.GetIcon(2, null), "Img/Item01/Item01_002.png" },
        { () => SysPath.GetIcon(20, 7), "Img/Card01/Card01_005_012.png" },
        { () => SysPath.GetIcon(26, 1), "" },
        { () => SysPath.GetIcon(27, 4), "Img/Card01/Card01_005_012.png" },
        { () => SysPath.GetIcon(27, 5), "" },
        { () => SysPath.GetIcon(101, 36), "Img/Item01/Item01_006.png" },
        { () => SysPath.GetItem(38), "Img/Item01/Item01_038.png" },
    };

    /// <summary>
    /// A delegate can't be written out as test data, so the rows are not listed one by one at
    /// discovery but made when the test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Pictures), DisableDiscoveryEnumeration = true)]
    public void Pictures_are_named_after_what_they_show(Func<string> get, string path)
    {
        Restart();
        var store = Managers.AddComponent<ApiCommManager>().DataStoreReader;
        // Card 7 leads to character 5 and variation 12, hence Card01_005_012, while its small
        // figure takes sd_variation_no and becomes SdChr_005_003. Card 99 is left out on purpose.
        store.masterData.m_card =
        [
            new() { card_id = 7, chara_id = 5, variation_no = 12, sd_variation_no = 3 },
            new() { card_id = 8, chara_id = 6 },
            new() { card_id = 9, chara_id = 7 },
        ];
        // Character 6, with type 3 and team 7, gets the figure of a troupe. Character 7 has
        // neither and falls back to SdChr_011_001.
        store.masterData.m_chara =
        [
            new() { chara_id = 5, chara_type = 1 }, new() { chara_id = 6, chara_type = 3, team_type = 7 }, new() { chara_id = 7 },
        ];
        // Type 27 is looked up by event: event 4 leads to card 7 and its picture, while event 5
        // has no entry and gives an empty path.
        store.userData.u_event_training_card = [new UEventTrainingCardObject { event_id = 4, card_id = 7 }];

        Assert.Equal(path, get());
    }
}
