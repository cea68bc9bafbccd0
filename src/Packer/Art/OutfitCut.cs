using System.Xml.Linq;

namespace K7.Packer.Art;

/// <summary>
/// How an outfit's sleeves, trousers and shoes are made: the attributes of its "cut" element, with what holds where one is
/// missing. content/art/README.md tells what they mean.
/// </summary>
internal sealed class OutfitCut(XElement cut, float limbs)
{
    public string Sleeve => Text("sleeve", "cloth-a");
    public float SleeveTo => Number("sleeve-to", 1);
    public Func<float, float> SleeveWidth => Widths(Text("sleeve-w", "56 55 48 45 42"));
    public string? Cuff => cut.Attribute("cuff")?.Value;
    public float CuffWidth => Number("cuff-w", 0.07f);
    public string? Under => cut.Attribute("under")?.Value;
    public string? Stripe => cut.Attribute("stripe")?.Value;

    public string Leg => Text("leg", "cloth-d");
    public float LegTo => Number("leg-to", 1);
    public Func<float, float> LegWidth => Widths(Text("leg-w", "78 72 58 50 46"));
    public string? LegStripe => cut.Attribute("leg-stripe")?.Value;
    public string Stocking => Text("stocking", "skin");
    public string Shoe => Text("shoe", "loafer");
    public string ShoeColour => Text("shoe-colour", "#5a3a3a");

    /// <summary>However broad an arm is, it ends as wide as the hand that grows out of it.</summary>
    public Func<float, float> BareArm => Widths("50 46 40 38 28", endsAlike: true);
    public Func<float, float> BareLeg => Widths("76 64 50 48 34");

    /// <summary>Where a robe that reaches down to the feet ends. Others have none.</summary>
    public float? Hem => cut.Attribute("hem") is { } a ? Rows.Number(a.Value) : null;

    private string Text(string name, string otherwise) => cut.Attribute(name)?.Value ?? otherwise;

    private float Number(string name, float otherwise) => cut.Attribute(name) is { } a ? Rows.Number(a.Value) : otherwise;

    /// <summary>Half the width of a limb along its way, from widths at even distances.</summary>
    private Func<float, float> Widths(string numbers, bool endsAlike = false)
    {
        var widths = numbers.Split(' ').Select(w => Rows.Number(w) / 2 * limbs).ToArray();
        if (endsAlike)
            widths[^1] /= limbs;
        return t =>
        {
            var place = Math.Clamp(t, 0, 1) * (widths.Length - 1);
            var i = Math.Min((int)place, widths.Length - 2);
            return widths[i] + (widths[i + 1] - widths[i]) * (place - i);
        };
    }
}
