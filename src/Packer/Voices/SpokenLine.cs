namespace K7.Packer.Voices;

/// <summary>Something that is said aloud: by whom, the sheet and the cue under which the game plays it, and the words.</summary>
/// <param name="Speaker">A name, or the number of somebody in the world.</param>
public sealed record SpokenLine(string Speaker, string Sheet, string Cue, string Text)
{
    public SpokenLine(int member, string sheet, string cue, string text) : this($"{member}", sheet, cue, text)
    {
    }
}
