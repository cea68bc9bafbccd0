/*
 * Keeps colour channels as floats that arithmetic may push outside 0 to 1; only the step to vertex
 * bytes multiplies by opacity, then clamps and rounds. Parse relies on TryParse, which splits one
 * 32-bit number into bytes for FromBytes.
 */
using System.Globalization;

namespace K7.Engine.Graphics;

/// <summary>A colour as people write it: red, green, blue and opacity from 0 to 1, not yet multiplied by each other.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White => new(1, 1, 1);
    public static Color Black => new(0, 0, 0);
    public static Color Transparent => new(0, 0, 0, 0);

    public static Color FromBytes(byte r, byte g, byte b, byte a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>Reads "#rrggbb" or "#rrggbbaa", with or without the "#".</summary>
    public static Color Parse(ReadOnlySpan<char> text) =>
        TryParse(text, out var color)
            ? color
            : throw new FormatException($"\"{text}\" is not a colour like #8f2f45 or #8f2f45ff.");

    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = default;
        if (text.StartsWith("#"))
            text = text[1..];
        // The length check comes first, so the number always fits 32 bits; the hex style refuses
        // signs and spaces.
        if (text.Length is not (6 or 8)
            || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
            return false;
        // Without opacity digits the colour is opaque: 8f2f45 becomes 8f2f45ff, so red is the top
        // byte in both forms.
        if (text.Length == 6)
            value = value << 8 | 0xff;
        color = FromBytes((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
        return true;
    }

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>
    /// t isn't clamped: beyond 0 to 1 it overshoots both ends.
    /// </summary>
    public static Color Lerp(Color a, Color b, float t) =>
        new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>The colour as vertices carry it.</summary>
    public Color32 Premultiplied => new(ToByte(R * A), ToByte(G * A), ToByte(B * A), ToByte(A));

    /// <summary>
    /// The cast cuts off decimals, so adding a half rounds: 0.5 gives 128, and 1 stays 255.
    /// </summary>
    private static byte ToByte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
