using K7.Engine.Animation;
using K7.Packer.Art;
using K7.Packer.Motions;
using K7.Packer.Text;
using SkiaSharp;

namespace K7.Packer.World.Pictures;

/// <summary>
/// Draws the audience. Every picture stands on the middle of its lower edge, so that one can take another's place.
/// </summary>
/// <param name="acts">What small figures do.</param>
internal sealed class SpectatorPainter(ArtFolder folder, MotionSet acts)
{
    /// <summary>There are many of them, far away or in the dark: templates show them so much larger than they are drawn.</summary>
    private const float Coarse = 0.65f;

    private const float StallsScale = 0.4f * Coarse, StreetScale = 0.62f * Coarse;

    /// <summary>Of a spectator in the street, in units above the feet.</summary>
    private const int Waist = (int)(44 * Coarse);

    /// <summary>Room for raised arms and what they hold, in units, and where the head is in it.</summary>
    private static readonly SKSize Stalls = new(220 * Coarse, 260 * Coarse), Street = new(170 * Coarse, 190 * Coarse);

    private static readonly SKPoint Head = new(110 * Coarse, 130 * Coarse);

    private readonly PosterArt _figures = new(folder);
    private readonly SmallArt _small = new(folder);

    /// <summary>One that reads the acts where the drawings lie.</summary>
    public static SpectatorPainter Of(ArtFolder folder)
    {
        var acts = Path.Combine(folder.Root, "..", "motion", "small-act.motion");
        return new(folder, new MotionCompiler(new Scope()).Compile(acts, File.ReadAllText(acts)));
    }

    public Sprite Paint(Spectator one, SpectatorPicture picture) =>
        new($"Spectator{one.Number}-{picture.Name}", Narrowed(picture.Name.Split('-')[0] switch
        {
            "stalls" => _figures.Figure(
                picture.Look with { Pose = picture.Way }, Stalls, Head, StallsScale, SheetBuilder.PixelsPerUnit),
            "window" => ToTheWaist(Small(picture)),
            _ => Small(picture),
        }));

    private Pixels Small(SpectatorPicture picture) =>
        _small.PaintMoment(picture.Look, ActOf(picture.Way), TimeOf(picture.Way), Street, StreetScale);

    private static Pixels ToTheWaist(Pixels figure) =>
        figure.Part(SKRectI.Create(figure.Width, figure.Height - Waist * SheetBuilder.PixelsPerUnit));

    private Motion ActOf(string way) =>
        acts.Motions.FirstOrDefault(act => act.Name.Contains($"_{way.Split(':')[0]}_", StringComparison.Ordinal))
        ?? throw new InvalidDataException($"No small figure knows how to do \"{way}\".");

    private static float TimeOf(string way) => way.Split(':') is [_, var time] ? Rows.Number(time) : 0;

    /// <summary>Without what is empty above, and as much on both sides, but for a thin rim: a picture without one cuts something off.</summary>
    private static Pixels Narrowed(Pixels picture)
    {
        var drawn = picture.Differences(Pixels.Empty(picture.Width, picture.Height));
        var side = Spare(Math.Min(drawn.Left, picture.Width - drawn.Right));
        return picture.Part(SKRectI.Create(
            side, Spare(drawn.Top), picture.Width - 2 * side, picture.Height - Spare(drawn.Top)));

        static int Spare(int empty) => Math.Max(0, empty - 1) & ~1;
    }
}
