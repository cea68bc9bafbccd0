using K7.Packer.Art;

namespace K7.Packer.Tests.Art;

public class MemberArtTests
{
    private static readonly ArtFolder Folder = ArtFolder.Find();
    private static readonly MemberArt Members = new(Folder);

    /// <summary>Each part once: a new hair style, outfit or row of a table that can't be drawn shows here by name.</summary>
    [Fact]
    public void Every_part_fits_a_member()
    {
        var plain = new MemberLook();
        MemberLook[] looks = [
            .. Members.HairStyles.Select(h => plain with { Hair = h }),
            .. Members.Outfits.Select(o => plain with { Outfit = o, Pose = "think" }),
            .. Members.Accessories.Select(a => plain with { Accessories = [a] }),
            .. Members.Moods.Select(m => plain with { Mood = m }),
            .. Members.Poses.Select(p => plain with { Pose = p }),
            .. Members.Builds.Select(b => plain with { Build = b }),
            .. Members.Things.Where(t => t != "umbrella").Select(t => plain with { Pose = "hold", Holds = t }),
        ];

        var pictures = looks.AsParallel().AsOrdered().Select(l => Members.Figure(l)).ToArray();

        var same = looks.Zip(pictures).GroupBy(p => p.Second)
            .Where(g => g.Select(p => p.First with { Cloth = plain.Cloth, Accessories = [] }).Distinct().Count() > 1);
        Assert.Equal([], same.Select(g => string.Join(" looks like ", g.Select(p => p.First))));
    }

    [Fact]
    public void A_member_blinks_and_talks_and_is_drawn_the_same_every_time()
    {
        string Head(FaceState state) =>
            Convert.ToBase64String(Members.PaintHead(new MemberLook { Mood = "neutral" }, state: state).ToPng());

        Assert.Equal(Head(FaceState.Rest), Head(FaceState.Rest));
        Assert.Equal(4, new[]
        {
            FaceState.Rest,
            FaceState.EyesClosed,
            FaceState.MouthOpen,
            FaceState.EyesClosed | FaceState.MouthOpen,
        }.Select(Head).Distinct().Count());
    }

    [Fact]
    public void A_head_shows_all_its_hair_to_both_sides()
    {
        var cut = Members.HairStyles.Where(hair =>
        {
            var head = Members.PaintHead(new MemberLook { Hair = hair }, 0.4f);
            return Enumerable.Range(0, head.Height)
                .Any(y => head.Bytes[y * head.Width * 4 + 3] > 128 || head.Bytes[(y + 1) * head.Width * 4 - 1] > 128);
        });

        Assert.Equal([], cut);
    }

    [Theory]
    [InlineData(-20, -18)]
    [InlineData(20, -18)]
    [InlineData(-20, 18)]
    [InlineData(20, 18)]
    [InlineData(-46, 4)]
    [InlineData(46, 4)]
    public void Hair_and_earrings_stay_on_their_head_wherever_that_looks(float turn, float up)
    {
        var loose = Members.HairStyles.Where(hair =>
            Pieces(Members.PaintHead(
                new MemberLook { Hair = hair, Accessories = ["earrings"] }, 0.4f, turn: turn, up: up)) > 1);

        Assert.Equal([], loose);
    }

    /// <summary>How many things a picture shows with nothing between them.</summary>
    private static int Pieces(Pixels picture)
    {
        var (pieces, left) = (0, Enumerable.Range(0, picture.Width * picture.Height)
            .Where(i => picture.Bytes[i * 4 + 3] > 128).ToHashSet());
        var near = new Stack<int>();
        for (; left.Count > 0; pieces++)
            for (near.Push(left.First()); near.TryPop(out var at);)
                if (left.Remove(at))
                    foreach (var row in new[] { -picture.Width, 0, picture.Width })
                        for (var step = -1; step <= 1; step++)
                            near.Push(at + row + step);
        return pieces;
    }

    /// <summary>What the game lays into a figure makes the same picture as drawing the figure with that face.</summary>
    [Theory]
    [InlineData("sad", FaceState.Rest, "sad")]
    [InlineData("shy", FaceState.EyesClosed, "shy", "shy-closed")]
    [InlineData("bright", FaceState.MouthOpen, "bright", "bright-open")]
    [InlineData("awe", FaceState.LooksRight | FaceState.MouthOpen, "awe", "awe-right", "awe-open")]
    public void A_face_fits_into_the_figure(string mood, FaceState state, params string[] parts)
    {
        var look = new MemberLook { Pose = "think", Accessories = ["glasses"] };
        var life = Members.PaintLife(look, Members.Moods).ToDictionary(part => part.Name);
        var figure = Members.PaintFigure(look);

        foreach (var part in parts.Select(name => life[name]))
            figure.Put(part.Pixels, part.Left * SheetBuilder.PixelsPerUnit, part.Top * SheetBuilder.PixelsPerUnit);

        var whole = VectorPainter.Paint(Members.Figure(look with { Mood = mood }, state));
        // Layers that are painted apart differ a little at soft edges; a misplaced eye differs by 200.
        Assert.InRange(figure.Bytes.Zip(whole.Bytes, (a, b) => Math.Abs(a - b)).Max(), 0, 32);
    }
}
