namespace K7.Packer.Art;

/// <summary>
/// The troupe's plays with their costumes and places, as rows of content/art/cards/plays.txt. A card needs no more than a
/// member, a play, a rarity and an attribute.
/// </summary>
public sealed class Plays(ArtFolder folder)
{
    readonly Dictionary<string, string[]> _rows = Rows.Read(folder.Text("cards/plays.txt"), row => row);

    public IEnumerable<string> Names => _rows.Keys;

    public CardLook Card(MemberLook member, string play, int rarity, string attribute)
    {
        var row = _rows[play];
        return new CardLook(Dress(member, row), rarity, attribute) { Place = row[6], Time = row[7], Season = row[8] };
    }

    static MemberLook Dress(MemberLook member, string[] row) => member with
    {
        Outfit = row[1] == "own" ? member.Outfit : row[1],
        Cloth = [.. row[2].Split(',').Select(c => c.Length == 1 ? member.Cloth[c[0] - 'a'] : c)],
        Accessory = Take(row[3], member.Accessory, none: ""),
        Mood = Take(row[4], member.Mood, member.Mood),
        Pose = Take(row[5], member.Pose, member.Pose),
    };

    static string Take(string word, string own, string none) => word switch { "own" => own, "-" => none, _ => word };
}
