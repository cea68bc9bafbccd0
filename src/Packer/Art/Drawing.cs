using SkiaSharp;
using Svg.Skia;

namespace K7.Packer.Art;

/// <summary>An SVG text read once, to be painted as often and in as many sizes as wanted.</summary>
internal sealed class Drawing(string svg) : IDisposable
{
    private readonly SKSvg _svg = SKSvg.CreateFromSvg(svg);

    public SKPicture Picture => _svg.Picture ?? throw new InvalidDataException("An SVG text without a drawing.");

    public void Dispose() => _svg.Dispose();
}
