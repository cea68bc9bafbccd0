using K7.Packer.Art;
using SkiaSharp;

namespace K7.Packer.Titles;

/// <summary>
/// Draws what title screens are made of: the troupe on its stage, the same in layers for the entrance, and single members.
/// </summary>
internal sealed class TitlePainter(ArtFolder folder)
{
    /// <summary>For what is seen only while it moves.</summary>
    private const float Coarse = 1.25f;

    private static readonly SKSize Screen = new(SceneArt.Width, SceneArt.Height);

    /// <summary>A row leaps a little higher than it stands, so it goes on below the screen.</summary>
    private static readonly SKSize Leaping = Screen + new SKSize(0, 40);

    private readonly PosterArt _posters = new(folder);
    private readonly MemberArt _members = new(folder);

    public Pixels Whole(GroupPicture troupe) => _posters.Group(troupe, Screen, SheetBuilder.PixelsPerUnit);

    /// <summary>With the game's name, for the options' list.</summary>
    public Pixels Small(GroupPicture troupe) => _posters.Title(troupe, 0.5f);

    public Pixels Place(GroupPicture troupe) => _posters.Group(troupe with { Members = [] }, Screen, Coarse);

    /// <summary>Some of the troupe where they stand, in the light of the place, on nothing.</summary>
    public Pixels Row(GroupPicture troupe, int first, int count) =>
        VectorPainter.Paint((int)(Leaping.Width * Coarse), (int)(Leaping.Height * Coarse), canvas =>
        {
            canvas.Scale(Coarse);
            var light = new SceneArt(folder).LightOf(troupe.Place, troupe.Time);
            foreach (var (member, wanted, _, _) in troupe.Members.Skip(first).Take(count))
            {
                using var actor = new Actor(_members, member);
                var place = _members.Below(wanted, member, Screen.Height);
                actor.DrawBehind(canvas, Leaping, place, light);
                actor.Draw(canvas, Leaping, place, light);
            }
        });

    /// <summary>One member from the hip up, 720 by 640 units.</summary>
    public Pixels Member(MemberLook member) => _posters.Figure(member, new SKSize(720, 640), new SKPoint(360, 236), 0.8f, 1.5f);

    /// <summary>A face as a sprite of 84 units. Long hair ends at the rim of the disc that lies below.</summary>
    public Pixels Icon(MemberLook member)
    {
        var head = _members.PaintHead(member, 84f * SheetBuilder.PixelsPerUnit / 350);
        return VectorPainter.Paint(head.Width, head.Height, canvas =>
        {
            using var picture = head.ToImage();
            // The disc's ground reaches as far as 40 units from its middle.
            var disc = SKRect.Inflate(new SKRect(0, 0, head.Width, head.Height), -head.Width / 42f, -head.Height / 42f);
            using var round = new SKRoundRect(disc, disc.Width / 2);
            canvas.ClipRoundRect(round, antialias: true);
            canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default);
        });
    }

    /// <summary>The tutorial's guide from the hip up, as a sprite of 620 by 460 units.</summary>
    public Pixels Guide(MemberLook guide) =>
        _posters.Figure(guide, new SKSize(620, 460), new SKPoint(310, 210), 0.64f, SheetBuilder.PixelsPerUnit);
}
