using K7.Engine.Graphics;
using K7.Packer.Art;
using K7.Packer.Packing;
using SkiaSharp;

namespace K7.Packer.World.Pictures;

/// <summary>
/// Draws all files that show a member: cards in five sizes, the standing figure, the small one in parts, and portraits. A card's
/// files cost half a second; any number of threads may draw.
/// </summary>
public sealed class MemberPictures(ArtFolder folder)
{
    private const float FaceScale = 0.45f, WriterScale = 0.8f, MedalScale = 0.7f, AvatarScale = 0.8f, WholeScale = 1.25f;
    private const float WriterCorner = 24;
    private const int MostPrecious = 4;

    private static readonly string[] CalmMoods = ["neutral", "smile", "shy", "determined", "tender", "proud"];

    /// <summary>Whose pictures serve where no card is chosen and a genre has no empty one.</summary>
    private static readonly (int Member, int Variation) Anybody = (11, 1);

    // The usher's livery, from N to SSR
    private static readonly string[] Liveries = ["#b09a80", "#4f86bd", "#d99a2a", "#d9587f"];

    private readonly CardArt _cards = new(folder);
    private readonly MemberArt _members = new(folder);
    private readonly SmallArt _small = new(folder);

    /// <summary>What belongs to one variation of a member.</summary>
    public IEnumerable<PackedFile> Card(CardFace face)
    {
        foreach (var (kind, picture) in _cards.PaintAll(face.Look))
            yield return Picture(GenreOf(kind), face, picture.ToPhoto());
        if (face.Look.Rarity == MostPrecious)
            yield return Picture("Card06", face, _cards.PaintWhole(face.Look, WholeScale).ToPhoto());
        var look = AtRest(face.Look.Member);
        var figure = _members.PaintFigure(look).ToPhoto();
        var alive = Alive(figure, face.Member, look);
        yield return Picture("Chr20", face, alive);
        yield return Picture("Chr10", face, alive);
        yield return Picture("SdChr", face, _small.Paint(face.Look.Member).ToPhoto());
        yield return Picture("LobiIcon", face, _cards.Paint(face.Look, CardPicture.Icon, AvatarScale).ToPhoto());
        if ((face.Member, face.Variation) == Anybody)
            foreach (var genre in new[] { "Chr11", "Chr21" })
                yield return Picture(genre, face, figure);
    }

    /// <summary>
    /// Whoever a card is of, in its clothes: glad of what the player has won, marvelling at it, or sorry that an act has fallen short.
    /// </summary>
    public PackedFile Moved(string genre, CardFace face) =>
        Picture(genre, face, Alive(_members.PaintFigure(face.Look.Member).ToPhoto(), face.Member, face.Look.Member));

    /// <summary>The figures of a rival, who has no card to bring them along.</summary>
    public IEnumerable<PackedFile> Rival(string name, int member, MemberLook look)
    {
        var figure = Alive(_members.PaintFigure(look).ToPhoto(), member, look);
        return
        [
            new($"Img/Chr10/Chr10_{name}.png", figure),
            new($"Img/Chr20/Chr20_{name}.png", figure),
            new($"Img/SdChr/SdChr_{name}.png", _small.Paint(look).ToPhoto()),
        ];
    }

    /// <summary>What is shown where there is no card.</summary>
    public IEnumerable<PackedFile> Blanks() => Enum.GetValues<CardPicture>().Select(kind =>
        new PackedFile($"Img/{GenreOf(kind)}/{GenreOf(kind)}_000_000.png", _cards.PaintBlank(kind).ToPhoto()));

    /// <summary>A face for stories, a larger one for the blog, and a portrait for votes and for who keeps the player company.</summary>
    public IEnumerable<PackedFile> Portraits(int member, MemberLook look)
    {
        return new[]
        {
            ("SdIcon", Softened(_members.PaintHead(look, FaceScale))),
            ("BlogIcon", _members.PaintPortrait(look, WriterCorner, WriterScale)),
            ("VoteIcon", _members.PaintMedal(look, MedalScale)),
        }.Select(picture => new PackedFile($"Img/{picture.Item1}/{picture.Item1}_{member:000}.png", picture.Item2.ToPhoto()));
    }

    /// <summary>The small figure that stands for all extras of a team.</summary>
    public PackedFile Extra(int team, MemberLook look) =>
        new($"Img/SdChr/SdChr_Rireri_Class{team:00}.png", _small.Paint(look).ToPhoto());

    /// <summary>The usher, who shows in who was drawn, and stands for all who are in no team.</summary>
    public IEnumerable<PackedFile> Usher(MemberLook look) => Liveries
        .Select((livery, i) => new PackedFile($"Img/SdChr/SdChr_Rireri_Rarity_{i:00}.png",
            _small.Paint(look with { Cloth = [livery, .. look.Cloth[1..]] }).ToPhoto()))
        .Append(Extra(0, look));

    /// <summary>Long hair reaches beyond a portrait. There it fades, and isn't cut off by the picture's edge.</summary>
    private static Pixels Softened(Pixels head) => VectorPainter.Paint(head.Width, head.Height, canvas =>
    {
        using var picture = head.ToImage();
        canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default);
        using var shader = SKShader.CreateLinearGradient(default, new(0, head.Height),
            [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, 0.88f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(paint);
    });

    /// <summary>A figure that stands on a screen for long doesn't laugh or start all the while.</summary>
    private static MemberLook AtRest(MemberLook look) => CalmMoods.Contains(look.Mood) ? look : look with { Mood = "smile" };

    /// <summary>A figure with all its faces. The game is told whose they are, and which one the figure has by itself.</summary>
    private byte[] Alive(byte[] figure, int member, MemberLook look) =>
        _members.PaintLife(look, _members.EverydayMoods) is { Length: > 0 } life
        ? PictureParts.Join(figure, $"{member} {look.Mood}", SheetBuilder.Build(life, faces => faces.ToWebp()))
        : figure;

    private static PackedFile Picture(string genre, CardFace face, byte[] picture) =>
        new($"Img/{genre}/{genre}_{face.Member:000}_{face.Variation:000}.png", picture);

    private static string GenreOf(CardPicture kind) => kind switch
    {
        CardPicture.Icon => "Card01",
        CardPicture.Small => "Card02",
        CardPicture.Large => "Card03",
        CardPicture.LineUp => "Card04",
        _ => "Card05",
    };
}
