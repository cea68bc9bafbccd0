using K7.Packer.Art;

namespace K7.Packer.World.Pictures;

/// <summary>
/// All pictures of places with people in them that the world asks for: banners, bills, panels of stories, sleeves.
/// </summary>
internal sealed class Posters(WorldDraft world, Looks looks)
{
    private const int MostOnAPoster = 5, MostOnABanner = 3;

    public IEnumerable<Poster> All() =>
    [
        // Banners and the heads of web pages lie with the server's pictures, everything else with the game's.
        .. world.Source.All("banner").Concat(world.Source.All("small"))
            .Select(banner => Make(banner, $"home/{banner.Number:000}", PosterForm.Banner, banner.Get("title").Text)),
        .. world.Source.All("tryout").Select(tryout =>
            Make(tryout, $"tryout/{tryout.Number:000}", PosterForm.Banner, tryout.Get("name").Text)),
        .. world.Source.All("page").Select(page => Make(page, $"pages/{page.Name}", PosterForm.Strip)),
        .. world.Source.All("picture").SelectMany(picture => new[]
        {
            Make(picture, $"Img/StoryIllust01/StoryIllust01_{picture.Number:000}", PosterForm.Whole),
            Make(picture, $"Img/StoryIllust02/StoryIllust02_{picture.Number:000}", PosterForm.Small),
        }),
        .. world.Source.All("chapter").Select(chapter =>
            Make(chapter, $"Img/StoryPanel01/StoryPanel01_{chapter.Number:000}", PosterForm.Panel,
                $"{chapter.Get("heading").Text}\n{chapter.Get("name").Text}")),
        .. world.Source.All("tale").Select(tale =>
            Make(tale, $"Img/StoryPanel03/StoryPanel03_{tale.Number:000}", PosterForm.Panel, tale.Get("name").Text)),
        .. Season.All(world.Source).SelectMany(OfEvent).DistinctBy(poster => poster.Path),
        .. world.Source.All("music").Select(music => Make(music, $"Img/Jacket01/Jacket01_{music.Number:000}", PosterForm.Sleeve)),
        .. world.Source.All("blog").SelectMany(blog => blog.All("photo").Select((photo, i) =>
            Make(photo, $"Img/BlogImg/BlogImg_{PhotoNumber(blog, i):000}", PosterForm.Whole))),
        .. world.Source.All("special").SelectMany(bonus => new[]
        {
            Make(bonus, $"Img/LoginBns01/LoginBns01_{bonus.Number:000}", PosterForm.Whole, bonus.Get("name").Text),
            Make(bonus, $"Img/LoginBns02/LoginBns02_{bonus.Number:000}", PosterForm.Banner, bonus.Get("name").Text),
        }),
        .. world.Source.All("program").Select(OfProgram),
        .. world.Source.All("member").Select(OfMember),
        .. world.Source.All("candidate").Select(candidate => Make(candidate,
            $"Img/VotePoster/VotePoster_{candidate.Number:000}", PosterForm.Bill, candidate.Get("slogan").Text)),
        .. world.Source.All("candidate").Select(candidate => Make(candidate, $"vote/{candidate.Number:000}", PosterForm.Strip)),
        .. world.Source.All("poster").Select(poster => Make(poster, $"Img/{poster.Name}",
            Enum.Parse<PosterForm>(poster.Get("form").Text, ignoreCase: true), poster.Find("title")?.Text ?? "")),
    ];

    /// <summary>The blog names its photos by number.</summary>
    public static int PhotoNumber(Thing blog, int place) => blog.Number * 10 + place + 1;

    /// <summary>A revival has the look of its first run, and pictures under that one's number.</summary>
    private IEnumerable<Poster> OfEvent(Season season)
    {
        var (look, name) = (season.First, season.Own.Get("name").Text);
        yield return Make(look, Path.ChangeExtension(EventTables.Picture(season.Id), null), PosterForm.Banner, name);
        if (season.IsRevival)
        {
            var program = season.Program!;
            yield return Make(look, $"Img/EventBg02/EventBg02_{look.Number:000}", PosterForm.Whole, name);
            yield return Make(look, $"Img/Banner03/Banner03_{look.Number:000}", PosterForm.Banner, look.Get("name").Text);
            yield return Make(program, Path.ChangeExtension(EventTables.Picture(program.Number), null), PosterForm.Banner,
                program.Get("name").Text);
        }
        else if (season.Traits.CountsExperience)
            yield return Make(look, $"Img/PetitBg/PetitBg_0{look.Number}", PosterForm.Whole) with { Cast = [] };
        else
            yield return Make(look, $"Img/EventBg01/EventBg01_{look.Number:000}", PosterForm.Whole, name);
    }

    /// <summary>A play shows who plays its last act, as the card shows them; workshops show a place and a teacher.</summary>
    private Poster OfProgram(Thing program)
    {
        var (path, title) = ($"Img/Flyer01/Flyer01_{program.Number:000}", program.Get("name").Text);
        if (program.Find("scene") is not null)
            return Make(program, path, PosterForm.Bill, title);
        var act = program.All("act").Last();
        var face = looks.Face(act, act.Get("face").Text).Look;
        return new(path, PosterForm.Bill, face.Place, face.Time, face.Season, [face.Own], title);
    }

    private Poster OfMember(Thing member)
    {
        var (place, season) = member.Get("team").Text.Split('-')[0] switch
        {
            "spring" => ("park", "spring"),
            "summer" => ("seaside", "summer"),
            "autumn" => ("street", "autumn"),
            "winter" => ("steps", "winter"),
            _ => ("stage", "spring"),
        };
        return new($"Img/StoryPanel02/StoryPanel02_{member.Number:000}", PosterForm.Portrait, place, "day", season,
            [looks.Seen(member, Portrayed(member))], member.Get("name").Text.Split(' ')[0]);
    }

    /// <summary>People are seen at what they do on the bill for the vote, or on their own "portrait".</summary>
    private string Portrayed(Thing member) =>
        world.Source.All("candidate").FirstOrDefault(candidate => candidate.Name == member.Name)?.Get("moment").Text
            ?? $"{member.Name} {member.Find("portrait")?.Text}".TrimEnd();

    /// <summary>A picture shows the cast side by side, unless there is a moment, in which everybody has a line.</summary>
    private Poster Make(Thing thing, string path, PosterForm form, string title = "")
    {
        if (thing.Get("scene").Words is not [var place, var time, var season])
            throw thing.Error("A scene is a place, a time of day and a season.");
        string[] names = [.. thing.All("moment").Select(line => line.Text)];
        if (names.Length == 0)
            names = [.. ((thing.Find("shows") ?? thing.Find("cast"))?.List ?? []).Take(MostOnAPoster)];
        // A banner is small, and half of it is its title.
        return new(path, form, place, time, season,
            [.. names.Take(form == PosterForm.Banner ? MostOnABanner : names.Length).Select(name => looks.Seen(thing, name))], title);
    }
}
