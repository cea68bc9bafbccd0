using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>Draws a family of pictures side by side into one PNG file, for a person to look at.</summary>
public static class ContactSheet
{
    public static int Save(string output, string[] names)
    {
        var folder = new ArtFolder(FindArt());
        var pictures = names switch
        {
            [var name] when name.StartsWith("ui/", StringComparison.Ordinal) => Ui(folder, name[3..]),
            ["heads"] => Heads(folder),
            _ => null,
        };
        if (pictures is null)
        {
            Console.Error.WriteLine($"No family of pictures has the name \"{string.Join(' ', names)}\".");
            return 1;
        }
        File.WriteAllBytes(output, Arrange(pictures, 1500).ToPng());
        return 0;
    }

    static List<(string, Pixels)> Ui(ArtFolder folder, string sheet) => [.. new UiArt(folder).Draw(sheet).Select(s => (s.Name, s.Pixels))];

    static List<(string, Pixels)> Heads(ArtFolder folder)
    {
        var art = new MemberArt(folder);
        string[] colours = ["#7fae7a", "#3d4f7c", "#cfc6bd", "#a8433c", "#e0b35a", "#2f6f6a", "#6b4a3a", "#8f86b8", "#d9738f", "#39313f"];
        string[] eyes = ["round", "sharp", "gentle", "calm", "bright"], faces = ["slim", "soft", "strong"];
        return [.. art.HairStyles.Select((h, i) => (h, VectorPainter.Paint(art.Head(new MemberLook
        {
            Hair = h, HairColour = colours[i % 10], Eyes = eyes[i % 5], Face = faces[i % 3], EyeColour = colours[(i * 3 + 1) % 10],
            Mood = art.Moods.ElementAt(i % 8),
        }, right: (i % 3 - 1) * 14), 1.15f)))];
    }

    /// <summary>Rows of pictures with their names below, on a plain ground that shows light and dark edges alike.</summary>
    static Pixels Arrange(List<(string Name, Pixels Pixels)> pictures, int width)
    {
        var places = new List<(int X, int Y)>();
        var (x, y, row) = (12, 12, 0);
        using var small = new SKFont(SKTypeface.Default, 13);
        foreach (var (name, p) in pictures)
        {
            var w = Math.Max(p.Width, (int)small.MeasureText(name));
            if (x > 12 && x + w > width)
                (x, y, row) = (12, y + row + 34, 0);
            places.Add((x, y));
            x += w + 16;
            row = Math.Max(row, p.Height);
        }
        var sheet = Pixels.Empty(Math.Max(width, pictures.Max(p => p.Pixels.Width) + 24), y + row + 34);
        unsafe
        {
            fixed (byte* target = sheet.Rgba)
            {
                using var surface = SKSurface.Create(VectorPainter.Info(sheet.Width, sheet.Height), (nint)target, sheet.Width * 4);
                surface.Canvas.Clear(new SKColor(0xff9a8fa0));
                using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
                for (var i = 0; i < pictures.Count; i++)
                {
                    var (name, p) = pictures[i];
                    fixed (byte* source = p.Rgba)
                    {
                        using var image = SKImage.FromPixelCopy(VectorPainter.Info(p.Width, p.Height), (nint)source, p.Width * 4);
                        surface.Canvas.DrawImage(image, places[i].X, places[i].Y, SKSamplingOptions.Default);
                    }
                    surface.Canvas.DrawText(name, places[i].X, places[i].Y + p.Height + 15, SKTextAlign.Left, small, ink);
                }
                surface.Flush();
            }
        }
        return sheet;
    }

    /// <summary>content/art of this repository, from wherever inside it the packer is run.</summary>
    static string FindArt()
    {
        for (var folder = new DirectoryInfo(Environment.CurrentDirectory); folder is not null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "content", "art")))
                return Path.Combine(folder.FullName, "content", "art");
        throw new DirectoryNotFoundException("Run the packer inside the repository: content/art isn't above this folder.");
    }
}
