/*
 * Gives short names to words from the common texts, so that screens and the other parts of
 * SysString needn't know the text ids. Each one is a property that asks GetCommon on every read; a
 * static field would keep whatever was there when the class was first used. The Cmn category is in
 * staticCategory, so leaving a screen doesn't unload these words.
 */
#nullable disable annotations
using Id = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>Words that many screens use.</summary>
public static partial class SysString
{
    // Teams
    public static string ClassSpring => GetCommon(Id.ClassSpring);
    public static string ClassSummer => GetCommon(Id.ClassSummer);
    public static string ClassAutumn => GetCommon(Id.ClassAutumn);
    public static string ClassWinter => GetCommon(Id.ClassWinter);
    /// <summary>
    /// GetClassString has no case that returns this word, so a screen that wants it must ask for it
    /// here.
    /// </summary>
    public static string ClassMix => GetCommon(Id.ClassMix);
    public static string ClassType => GetCommon(Id.ClassType);

    // Acting
    public static string Comedy => GetCommon(Id.Comedy);
    public static string Action => GetCommon(Id.Action);
    public static string Serious => GetCommon(Id.Serious);
    public static string Co => GetCommon(Id.Co);
    public static string Ac => GetCommon(Id.Ac);
    public static string Sr => GetCommon(Id.Sr);

    // Values
    public static string Lp => GetCommon(Id.Lp);
    public static string Sp => GetCommon(Id.Sp);
    public static string Exp => GetCommon(Id.Exp);
    public static string Level => GetCommon(Id.Level);
    public static string Status => GetCommon(Id.Status);
    public static string FreeDiamond => GetCommon(Id.FreeDiamond);
    /// <summary>
    /// Rewards of type FreeDiamond are told with this word, not with FreeDiamond above.
    /// </summary>
    public static string Diamond => GetCommon(Id.Diamond);
    public static string Coin => GetCommon(Id.Coin);
    public static string FriendPoint => GetCommon(Id.FriendPoint);
    public static string YellPt => GetCommon(Id.YellPt);
    /// <summary>
    /// Reads YellPt_01, a different text from YellPt; this is the one that names vote points in
    /// rewards.
    /// </summary>
    public static string YellPoint => GetCommon(Id.YellPt_01);
    public static string TrackPt => GetCommon(Id.TrackPt);
    /// <summary>
    /// Paired like the two above: TrackPt_01 names the reward, TrackPt is a text of its own.
    /// </summary>
    public static string TrackPoint => GetCommon(Id.TrackPt_01);
    public static string TipPt => GetCommon(Id.TipPt);

    // Things
    public static string Item => GetCommon(Id.Item);
    public static string Card => GetCommon(Id.Card);
    public static string Music => GetCommon(Id.Music);
    public static string Title => GetCommon(Id.Title);
    /// <summary>
    /// GetBirthdayTitle sets this behind a character's name.
    /// </summary>
    public static string Birthday => GetCommon(Id.Birthday);
    public static string Error => GetCommon(Id.Error);

    // Counting words
    public static string UnitPiece => GetCommon(Id.UnitPiece);
    /// <summary>
    /// Counts coins as well as cards in rewards, so its wording must suit both.
    /// </summary>
    public static string UnitSheet => GetCommon(Id.UnitSheet);
    /// <summary>
    /// Also the unit for events that have none of their own.
    /// </summary>
    public static string UnitPt => GetCommon(Id.UnitPt);
    public static string UnitMusic => GetCommon(Id.UnitMusic);
    public static string UnitDay => GetCommon(Id.UnitDay);
    public static string UnitHour => GetCommon(Id.UnitHour);
    /// <summary>
    /// The property is spelled differently from its id, UnitMinute; callers use this spelling.
    /// </summary>
    public static string UnitMinite => GetCommon(Id.UnitMinute);

    // Buttons
    public static string Close => GetCommon(Id.Btn_Close);
    public static string OK => GetCommon(Id.Btn_Ok);
    public static string Yes => GetCommon(Id.Btn_Yes);
    public static string No => GetCommon(Id.Btn_No);
    public static string Cancel => GetCommon(Id.Btn_Cancel);

    // Filters
    public static string All => GetCommon(Id.All);
    /// <summary>
    /// Separate from ClassMix, so changing one text leaves the other.
    /// </summary>
    public static string Mix => GetCommon(Id.Mix);
    public static string Act => GetCommon(Id.Act);
    public static string ActNum01 => GetCommon(Id.ActNum01);
    public static string ActNum02 => GetCommon(Id.ActNum02);
    public static string ActNum03 => GetCommon(Id.ActNum03);
    public static string ActNum04 => GetCommon(Id.ActNum04);
    /// <summary>
    /// Each year has its own text id, so a further year needs a new text and a new property.
    /// </summary>
    public static string Year2017 => GetCommon(Id.Year2017);
    public static string Year2018 => GetCommon(Id.Year2018);
    public static string Year2019 => GetCommon(Id.Year2019);
    public static string ReleaseYear => GetCommon(Id.ReleaseYear);
    /// <summary>
    /// A property like the rest, despite its name: it returns a word and checks nothing.
    /// </summary>
    public static string GetSituation => GetCommon(Id.GetSituation);
    public static string NotGet => GetCommon(Id.NotGet);
}
