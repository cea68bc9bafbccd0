namespace K7.Packer.World;

/// <summary>The people of the world: names, teams and profiles, and the notes that they send when LP and SP are full.</summary>
internal static class MemberTables
{
    /// <summary>The type of those who come along when a play needs a crowd.</summary>
    public const int Extra = 3;

    private const int FirstRestedNote = 11429, FirstEagerNote = 11456, Prompter = 51, FirstNeighbor = 71;

    // Who has notes under numbers of their own, in the order of these numbers. The first one's stand in content/texts.
    private static readonly int[] Noted =
        [1, 2, 3, 4, 5, 6, 11, 12, 13, 14, 15, 16, 21, 22, 23, 24, 25, 26, 31, 32, 33, 34, 35, 36, 41, 43, 44];

    private static readonly string[] ProfileLines = ["age", "birthday", "height", "blood", "work", "flower", "hobby", "voice"];

    public static void Fill(WorldDraft world)
    {
        var (charas, profiles) = (new List<MCharaObject>(), new List<MCharaProfileObject>());
        foreach (var member in world.Source.All("member"))
        {
            var (id, name) = (member.Number, member.Get("name"));
            var cut = name.Text.LastIndexOf(' ');
            charas.Add(new MCharaObject
            {
                chara_id = id,
                chara_first_name_id = world.Texts.Add("D_FirstName", id, name.Text[..(cut < 0 ? name.Text.Length : cut)], name),
                chara_last_name_id = cut < 0 ? 0 : world.Texts.Add("D_LastName", id, name.Text[(cut + 1)..], name),
                team_type = WorldDraft.TeamOf(member, member.Get("team").Text),
                chara_type = TypeOf(member),
            });
            var profile = string.Join('\n', ProfileLines.Select(line => member.Get(line).Text));
            profiles.Add(new MCharaProfileObject
            {
                chara_id = id,
                section_id = 1,
                profile_id = 1,
                profile_text_id = world.Texts.Add("D_Profile", id, profile, member),
            });
            AddNotes(world, member);
        }
        world.Master.m_chara = [.. charas];
        world.Master.m_chara_profile = [.. profiles];
    }

    /// <summary>Members of the troupe 1, others 2, extras 3; 4 to 6 are on cards that are used up.</summary>
    public static int TypeOf(Thing member) => member.Find("type") is { } type
        ? WorldDraft.OneOf(type, type.Text, "member", "sub", "mob", "experience", "skill", "sale")
        : 1;

    private static void AddNotes(WorldDraft world, Thing member)
    {
        var (rested, eager) = (member.Find("says")?.Find("rested") ?? member.Find("rested"),
            member.Find("says")?.Find("eager") ?? member.Find("eager"));
        if (rested is null || eager is null)
            return;
        switch (member.Number)
        {
            case var number when Array.IndexOf(Noted, number) is > 0 and var place:
                Add(4 + place, FirstRestedNote + place, 31 + place, FirstEagerNote + place);
                break;
            case Prompter:
                Add(82, 14477, 83, 14478);
                break;
            case >= FirstNeighbor and < FirstNeighbor + 12 and var number:
                Add(58 + number - FirstNeighbor, 11682 + number - FirstNeighbor,
                    70 + number - FirstNeighbor, 11694 + number - FirstNeighbor);
                break;
        }

        void Add(int restedName, int restedId, int eagerName, int eagerId)
        {
            world.Texts.AddKnown("D_Push", $"Pu_Text{restedName:00}", restedId, rested.Text);
            world.Texts.AddKnown("D_Push", $"Pu_Text{eagerName:00}", eagerId, eager.Text);
        }
    }
}
