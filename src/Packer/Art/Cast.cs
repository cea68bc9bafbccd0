namespace K7.Packer.Art;

/// <summary>The members of the troupe by key, as rows of content/art/members/cast.txt.</summary>
public static class Cast
{
    public static Dictionary<string, MemberLook> Read(ArtFolder folder) => Rows.Read(folder.Text("members/cast.txt"), row => new MemberLook
    {
        Hair = row[1],
        HairColour = row[2],
        Eyes = row[3],
        EyeColour = row[4],
        Face = row[5],
        Skin = row[6],
        Build = row[7],
        Accessory = row[8] == "-" ? "" : row[8],
        Outfit = row[9],
        Cloth = row[10].Split(','),
        Mood = row[11],
        Pose = row[12],
    });
}
