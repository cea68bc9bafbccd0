using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>The texts of the part-time jobs.</summary>
public static partial class SysString
{
    public static string GetArbeitMain(FixedStringAppStringArbeitMain.ID id) => Get(Category.ArbeitMain, (int)id);

    public static string GetArbeitUnitSel(FixedStringAppStringArbeitUnitSel.ID id) => GetArbeitUnitSel((int)id);

    public static string GetArbeitUnitSel(int id) => Get(Category.ArbeitUnitSel, id);

    public static string GetD_ArbeitSpot(int id) => Get(Category.D_ArbeitSpot, id);
}
