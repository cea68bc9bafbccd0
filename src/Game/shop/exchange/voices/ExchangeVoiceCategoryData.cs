/*
 * Gathers the offers of one voice category and keeps what the rows and the filter read about them.
 * The offers are added first, then Init takes name, year and kind from the first of them and
 * counts what is left. The count and the teams' states are stored, so SetEnableGet must run again
 * whenever an exchange has changed what the player can still get.
 */
namespace K7.Game;

/// <summary>Offers of voice sets that belong together. The first of them gives the category its name, year and kind.</summary>
public sealed class ExchangeVoiceCategoryData(int id)
{
    public readonly int categoryId = id;
    public readonly List<MExchangeObject> mExchangeObjList = [];

    /// <summary>For each team, whether one of its sets can still be had.</summary>
    public readonly Dictionary<Sys.TeamType, bool> stateGettable = [];
    public string explain = "", name = "", yearName = "";
    public Sys.Filter.AnnivYear yearType;
    public Sys.Filter.VoiceType voiceType;
    public int countGettable;

    /// <summary>
    /// Only years 1 and 2 have a choice of their own in the filter. Any other, such as 3 or the 0
    /// of an unknown date, becomes All and is then found only when All is chosen.
    /// </summary>
    public static Sys.Filter.AnnivYear getYearType(int year) =>
        year is 1 or 2 ? (Sys.Filter.AnnivYear)year : Sys.Filter.AnnivYear.All;

    public static Sys.Filter.VoiceType getVoiceType(int packageId) =>
        (Sys.MypageVoiceType?)SysMaster.GetVoicePackageObject(packageId)?.voice_type switch
        {
            Sys.MypageVoiceType.Season => Sys.Filter.VoiceType.Season,
            Sys.MypageVoiceType.CharacterBirthday or Sys.MypageVoiceType.UserBirthday => Sys.Filter.VoiceType.Birthday,
            Sys.MypageVoiceType.CastVoice => Sys.Filter.VoiceType.Cast,
            _ => Sys.Filter.VoiceType.All,
        };

    /// <summary>
    /// A team without offers in this category has no entry, which reads as false.
    /// </summary>
    public bool HasSetOf(int team) => stateGettable.GetValueOrDefault((Sys.TeamType)team);

    public void AddExchangeObj(MExchangeObject offer) => mExchangeObjList.Add(offer);

    public void SetExplain(string text) => explain = text;

    /// <summary>
    /// Needs at least one offer, as the first is read without a check.
    /// </summary>
    public void Init()
    {
        var package = PackageOf(mExchangeObjList[0]);
        var year = ExchangeOffers.YearOf(package);
        (yearType, yearName) = (getYearType(year), ExchangeOffers.YearName(year));
        (voiceType, name) = (getVoiceType(package), SysString.GetVoicePackageTitleName(package));
        SetEnableGet();
    }

    public void SetEnableGet()
    {
        stateGettable.Clear();
        countGettable = mExchangeObjList.Count(offer => offer.IsLeft());
        foreach (var offer in mExchangeObjList)
        {
            var team = SysMaster.GetVoicePackageObject(PackageOf(offer))?.team_type ?? 0;
            // One set left is enough for its team: once true, a later offer that is used up does
            // not turn it back to false.
            stateGettable[(Sys.TeamType)team] = HasSetOf(team) || offer.IsLeft();
        }
    }

    private static int PackageOf(MExchangeObject offer) => offer.Reward().option_id ?? 0;
}
