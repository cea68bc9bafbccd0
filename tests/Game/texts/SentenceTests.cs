using K7.Game.Tests.data;
using static K7.Game.SysString.CardNameType;
using static K7.Game.SysString.TitleNameType;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game.Tests;

public sealed class SentenceTests : SavedGame
{
    [Theory]
    [InlineData(1, "1 more act")]
    [InlineData(0, "0 more acts")]
    [InlineData(1000, "1,000 more acts")]
    [InlineData("11", "11 more acts")]
    [InlineData("[FF0099FF]1[323232FF]", "[FF0099FF]1[323232FF] more act")]
    public void A_text_chooses_its_word_by_the_count(object count, string expected) =>
        Assert.Equal(expected, SysString.Format("{0:#,0} more {0:act|acts}", count));

    [Theory]
    [InlineData("Apples", "Collect apples!")]
    [InlineData("Event Points", "Collect Event Points!")]
    public void What_an_event_collects_is_a_word_like_any_other(string points, string expected) =>
        Assert.Equal(expected, SysString.Format("Collect {0:word}!", points));

    [Fact]
    public async Task Names_and_rewards_read_as_a_player_expects()
    {
        Restart();
        Managers.AddComponent<ApiCommManager>();
        Managers.AddComponent<AppUser>();
        await GameTexts.Load(
            Managers,
            [Category.Cmn, Category.Dialog, Category.Present, Category.Event],
            (Category.D_FirstName, 900_001, "Ann"),
            (Category.D_LastName, 900_002, "Lee"),
            (Category.D_FirstName, 900_003, "Bob"),
            (Category.D_CardName, 900_004, "First Night"),
            (Category.D_Item, 900_005, "Bun"),
            (Category.D_Title, 900_006, "Newcomer"));
        SmallTroupe.Begin();
        var master = SysMaster.Instance;
        (master.m_chara![0].chara_first_name_id, master.m_chara[0].chara_last_name_id) = (900_001, 900_002);
        master.m_chara[1].chara_first_name_id = 900_003;
        master.m_card![2].card_name_id = 900_004;
        master.m_item = [new() { item_id = 4, item_name_id = 900_005, unit_id = (int)FixedStringAppStringCmn.ID.UnitPiece }];
        master.m_title = [new() { title_id = 3, title_name_id = 900_006 }];
        master.m_voice_package =
        [
            new() { voice_package_id = 1, team_type = 2, voice_type = 2, season_type = 10 },
            new() { voice_package_id = 2, voice_type = 6 },
        ];
        master.m_voice = [new() { voice_id = 1, voice_package_id = 2, chara_id = 2 }];
        SysUser.Instance.u_event_training_card = [new() { event_id = 7, card_id = 21 }];

        (string? Expected, string? Actual)[] sentences =
        [
            ("Ann Lee", SysString.GetCharaFullName(1)),
            ("Bob", SysString.GetCharaFullName(2)),
            ("[First Night] \nAnn Lee", SysString.GetCardNameFull_twoLine(21)),
            ("Ann's Birthday", SysString.GetBirthdayTitle(1)),
            ("「Summer: Halloween」", SysString.GetVoicePackageName(1)),
            ("「Bob: Cast Message」", SysString.GetVoicePackageName(2)),
            ("N", SysString.GetRarityName(9)),
            ("", SysString.GetDigestBossName(10, (int)Sys.kEventType.Etude)),
            ("Matinee", SysString.GetDigestBossName(10, (int)Sys.kEventType.Normal)),
            ("Gems", SysString.GetRewardItem(1, null, Default, OneLine)),
            ("First Night", SysString.GetRewardItem(27, 7, Default, OneLine)),
            ("", SysString.GetRewardItem(27, 8, Default, OneLine)),
            ("Title\n [Newcomer]", SysString.GetRewardItem(23, 3, Default, TwoLine)),
            ("Bun", SysString.GetRewardItem(100, 4, Default, OneLine)),
            ("1500", SysString.GetRewardNum(2, 1500, null)),
            ("", SysString.GetRewardNum(23, 1, 3)),
            ("", SysString.GetSellItemDetail(20, 363)),
            ("Use this card during 1 on 1 practice to get extra EXP.", SysString.GetSellItemDetail(20, 372)),
            ("", SysString.GetRewardMany([])),
            (null, SysString.GetRewardMany([new(26, 1, null)])),
            (
                "[323232FF]Cards x[FF0099FF]2[323232FF]\n[323232FF]Items x[FF0099FF]5[323232FF]",
                SysString.GetRewardMany([new(21, 3, 1), new(20, 5, 10), new(20, 5, 21), new(100, 2, 4)])),
        ];
        foreach (var (expected, actual) in sentences)
            Assert.Equal(expected, actual);
    }

    [Theory]
    [InlineData(1.01, 1, "1.1")]
    [InlineData(1.0, 1, "1.0")]
    [InlineData(0.0001, 1, "0.1")]
    [InlineData(1234.5, 0, "1235")]
    public void Sizes_are_rounded_up(double size, int decimals, string text) =>
        Assert.Equal(text, SysString.CreateRoundupString(size, decimals));

    [Fact]
    public void Numbers_have_their_thousands_set_apart()
    {
        Assert.Equal("1,234,567", SysString.CreateSeparatedString(1234567));
        Assert.Equal("1,234.5", SysString.CreateSeparatedStringOrhyphen(1234.5f));
        Assert.Equal("- ", SysString.CreateSeparatedStringOrhyphen(0));
        Assert.Equal("- ", SysString.CreateSeparatedStringOrhyphen(0f));
    }
}
