namespace K7.Packer.Art;

/// <summary>
/// One part of the small figure: where it lies on the sheet, the point it turns around, and where that point hangs on its
/// parent, from the parent's own. All in pixels of the sheet. The rows are in content/art/members/small.txt.
/// </summary>
public sealed record SmallPart(
    string Name, string Parent, int X, int Y, int Width, int Height, int PivotX, int PivotY, int JointX, int JointY)
{
    internal static SmallPart[] Read(string text) => [.. Rows.Read(text, row => new SmallPart(row[0], row[1],
        int.Parse(row[2]), int.Parse(row[3]), int.Parse(row[4]), int.Parse(row[5]),
        int.Parse(row[6]), int.Parse(row[7]), int.Parse(row[8]), int.Parse(row[9]))).Values];
}
