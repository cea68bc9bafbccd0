/*
 * Compares the pictures that the game can ask for with those that the last build left under
 * artifacts/content, so the packer must have run before. The names come from the fixed list
 * Always, from the rows by way of Named, and from the boxes of the shop sets; all of these are
 * looked up in the manifest of the packed container. OnTheServer yields paths of another kind,
 * which are looked up as plain files. Whatever is not found ends up in one list, which must be
 * empty.
 */
using System.Runtime.CompilerServices;
using K7.Api.Master;
using K7.Engine.Assets;
using K7.Packer.World;

namespace K7.Packer.Tests;

/// <summary>What the world's rows name against what the last build packed.</summary>
public sealed class PicturesTests
{
    /// <summary>
    /// Four steps up from this source file, the first of which only drops its name. The tests run
    /// in their output folder, from which a relative path would not lead here.
    /// </summary>
    private static readonly string Root = Path.GetFullPath(Path.Combine(Here(), "../../../.."));
    private static readonly string Packed = Path.Combine(Root, "artifacts", "content");

    // Files that screens ask for whatever the rows say
    private static readonly string[] Always =
    [
        "Item01/Item01_000", "Item01/Item01_095", "Item01/Item01_096", "Item01/Item01_097", "Item01/Item01_098",
        "Item01/Item01_099", "Item01/Applovin_item", "Title01/Title01_000", "Jacket01/Jacket01_000", "Banner01/Banner01_00_000",
        "Banner03/Banner03_000", "ScoutBnr01/ScoutBnr01_00_000", "ChallengeImg/ChallengeImg_001", "StoryPanel03/StoryPanel03_000",
        "Flyer01/Flyer01_000", "Flyer01/Flyer01_Outing", "Flyer01/Flyer01_Revival", "3D/Mypage/Prep_Bg",
        "StoryBg01/StoryBg01_004_01", "StoryBg01/StoryBg01_028_01", "Chr20/Chr20_041_001", "SdChr/SdChr_041_001",
        .. Enumerable.Range(1, 16).Select(i => $"Item01/set{i:00}"),
        .. Enumerable.Range(1, 9).Select(i => $"Card01/Card01_050_{i:000}"),
        .. Enumerable.Range(5, 5).Select(i => $"StoryPanel02/StoryPanel02_Class_{i:000}"),
        .. Enumerable.Range(0, 5).Select(i => $"SdChr/SdChr_Rireri_Class{i:00}"),
        .. Enumerable.Range(0, 4).Select(i => $"SdChr/SdChr_Rireri_Rarity_{i:00}"),
        .. Enumerable.Range(1, 4).SelectMany(i => new[] { $"MypageBg/MypageBg_{i:00}", $"3D/Event/Ev{i:00}_Curtain01" }),
        .. new[] { "Card01", "Card02", "Card03", "Card04", "Card05" }.Select(genre => $"{genre}/{genre}_000_000"),
        .. new[] { "Card01", "Card02", "Card03", "Card04", "Card05", "Chr10", "Chr11", "Chr20", "Chr21", "SdChr", "LobiIcon" }
            .Select(genre => $"{genre}/{genre}_011_001"),
    ];

    [Fact]
    public void Every_picture_that_a_row_names_is_packed()
    {
        var world = WorldContent.Read(Path.Combine(Root, "content"));
        // The manifest is itself packed in a container, and only the opened content can be parsed.
        Assert.True(
            Container.TryOpen(File.ReadAllBytes(Path.Combine(Packed, "assets", ServerNames.Manifest)), out _, out var list));
        var manifest = AppManifestData.FromBytes(list);
        // An asset holds the number of its folder, not the name, so the path is put together by
        // looking into dirs. The set compares exactly, which is why the wanted names are put in
        // lower case below.
        var packed = manifest.assets!.Select(asset => $"{manifest.dirs![asset.dirId]}/{asset.name}").ToHashSet();

        // Item01/Item01_000, for example, is looked up as img/item01/item01_000.png. The server's
        // paths are added only after this step, since they already carry their ending and must
        // keep their case for the file system.
        var missing = Always.Concat(Named(world.Master)).Concat(world.Rules.shop_sets!.Select(set => $"Item01/{set.box_img}"))
            .Select(name => $"img/{name}.png".ToLowerInvariant()).Where(path => !packed.Contains(path))
            .Concat(OnTheServer(world.Master).Where(path => !File.Exists(Path.Combine(Packed, "server", "images", path))));

        // Comparing with an empty list, and not just counting, makes a failure print the names.
        // Distinct keeps a picture that many rows share from filling the message.
        Assert.Equal([], missing.Distinct());
    }

    /// <summary>
    /// Numbers are padded to three digits: member 11 with variation 1 gives Card01/Card01_011_001.
    /// Optional numbers are filtered for null first, since a null would be written as nothing and
    /// ask for a name that breaks off. Items 34 to 37 borrow the pictures of 4 to 7, so 35 gives
    /// Item01_005. Events of type 5 have one background, types above 100 a background and a banner,
    /// the rest one background from another folder. The last arm of that switch needs its new[],
    /// because the bare brackets above it have no type that SelectMany could infer.
    /// </summary>
    private static IEnumerable<string> Named(MasterObject master) =>
    [
        .. master.m_card!.SelectMany(
            card => new[] { "Card01", "Card02", "Card03", "Card04", "Card05", "Chr10", "Chr20", "LobiIcon" }
            .Select(genre => $"{genre}/{genre}_{card.chara_id:000}_{card.variation_no:000}")),
        .. master.m_card!.Where(card => card.sd_variation_no is not null)
            .Select(card => $"SdChr/SdChr_{card.chara_id:000}_{card.sd_variation_no:000}"),
        .. master.m_chara!.SelectMany(
            chara => new[] { "SdIcon", "VoteIcon", "StoryPanel02" }.Select(genre => $"{genre}/{genre}_{chara.chara_id:000}")),
        .. master.m_blog!.Select(blog => $"BlogIcon/BlogIcon_{blog.chara_id:000}"),
        .. master.m_item!.Select(
            item => $"Item01/Item01_{(item.item_id is >= 34 and <= 37 ? item.item_id - 30 : item.item_id):000}"),
        .. master.m_product!.Select(product => $"Item01/{product.icon_file_name}"),
        .. master.m_title!.Select(title => $"Title01/Title01_{title.title_id:000}"),
        .. master.m_music!.Select(music => $"Jacket01/Jacket01_{music.music_id:000}"),
        .. master.m_option_background!.Select(screen => $"TitleScreen/TitleScreen_{screen.prefab_id:000}"),
        .. master.m_illust_album!.SelectMany(picture => new[] { "StoryIllust01", "StoryIllust02" }
            .Select(genre => $"{genre}/{genre}_{picture.illust_album_id:000}")),
        .. master.m_story_act!.Select(act => $"StoryPanel01/StoryPanel01_{act.act_id:000}"),
        .. master.m_story_event!.Select(story => $"StoryPanel03/StoryPanel03_{story.event_story_id:000}"),
        .. master.m_program!.Select(program => $"Flyer01/Flyer01_{program.program_id:000}"),
        .. master.m_event!.SelectMany(season => (season.event_type, season.event_resource_no) switch
        {
            (5, var no) => [$"PetitBg/PetitBg_0{no}"],
            ( > 100, var no) => [$"EventBg02/EventBg02_{no:000}", $"Banner03/Banner03_{no:000}"],
            var (_, no) => new[] { $"EventBg01/EventBg01_{no:000}" },
        }),
        .. master.m_event!.Where(season => season.item_icon_id is not null)
        .Select(season => $"EventItem01/EventItem01_{season.item_icon_id:000}"),
        .. master.m_program_etude!.SelectMany(
            etude => new[] { $"Chr10/Chr10_{etude.boss_resource_string}", $"Chr20/Chr20_{etude.boss_resource_string}" }),
    ];

    /// <summary>
    /// These are file paths below server/images as the rows give them. A row without one makes
    /// Path.Combine throw, so the test fails there as well.
    /// </summary>
    private static IEnumerable<string> OnTheServer(MasterObject master) =>
    [
        .. master.m_mypage_banner!.Select(banner => banner.banner_url!),
        .. master.m_event_banner!.Select(banner => banner.banner_url!),
        .. master.m_scout!.SelectMany(scout => new[] { scout.banner_url!, scout.banner_url_detail! }),
    ];

    private static string Here([CallerFilePath] string path = "") => path;
}
