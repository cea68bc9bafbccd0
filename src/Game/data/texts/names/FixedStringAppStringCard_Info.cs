// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What the card detail tells about a character.</summary>
public static class FixedStringAppStringCard_Info
{
    public const int STRING_COUNT = 9;

    public enum ID
    {
        Age = 20811,
        Birthday = 20812,
        Height = 20813,
        Blood = 20814,
        Work = 20815,
        Flower = 20816,
        Hobby = 20817,
        Voice = 20818,
        Story = 20819,
    }
}
