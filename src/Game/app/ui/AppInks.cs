using K7.Engine.Graphics;
using K7.Engine.Text;

namespace K7.Game;

/// <summary>The house's own tones for the colours that texts name, on paper and on velvet.</summary>
public static class AppInks
{
    /// <summary>Stands for black, which the house never prints.</summary>
    public const string Brown = "5b3340";

    public static readonly Ink[] All =
    [
        Of(SysString.LabelColor_Black, Brown, Brown),
        Of(SysString.LabelColor_Positive, "d6336c", "ff9dbb"),
        Of(SysString.LabelColor_Negative, "2f76b0", "8fc8f5"),
        Of(SysString.LabelColor_Warning, "d92b35", "ff7d85"),
        Of(SysString.LabelColor_Yellow, "b9701c", "ffe066"),
    ];

    private static Ink Of(string code, string onLight, string onDark) =>
        new(Color.Parse(code.AsSpan(1, 6)), Color.Parse(onLight), Color.Parse(onDark));
}
