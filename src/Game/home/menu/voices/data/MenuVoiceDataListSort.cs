/*
 * Keeps the choices behind one member's list: a filter by year and kind, a direction and an
 * owned-only switch. MenuVoiceDataList reads all three in GetSortList, so a change shows only once
 * that list is built again. The filter dialog reads op_year and type to set its buttons, and hands
 * back new bits without storing them here.
 */
namespace K7.Game;

/// <summary>Which of a member's lines the list shows, and in which order. Each member has their own for a visit.</summary>
public sealed class MenuVoiceDataListSort
{
    public const string PathFilter = "Prefab/UI/Menu/DialogContL_VoiceFilter";

    public Filter filter { get; } = new();

    public Order order { get; } = new();

    public Have have { get; } = new();

    /// <summary>Two sets of bits; none at all lets everything through. The tests take other bits, or -1 for these.</summary>
    public sealed class Filter
    {
        private const int Own = -1;

        [Flags]
        public enum Year
        {
            All = 0,
            One = 1,
            Two = 2,
        }

        [Flags]
        public enum Type
        {
            All = 0,
            Season = 1,
            Birthday = 2,
            Other = 4,
        }

        public int op_year { get; set; }

        public int type { get; set; }

        /// <summary>
        /// Compares with == because All is 0, and HasFlag(0) is true for any value.
        /// </summary>
        public bool IsYearAll(int bits = Own) => YearOf(bits) == Year.All;

        public bool IsYearOne(int bits = Own) => YearOf(bits).HasFlag(Year.One);

        public bool IsYearTwo(int bits = Own) => YearOf(bits).HasFlag(Year.Two);

        public bool IsTypeAll(int bits = Own) => TypeOf(bits) == Type.All;

        public bool IsTypeSeason(int bits = Own) => TypeOf(bits).HasFlag(Type.Season);

        public bool IsTypeBirthday(int bits = Own) => TypeOf(bits).HasFlag(Type.Birthday);

        public bool IsTypeOther(int bits = Own) => TypeOf(bits).HasFlag(Type.Other);

        /// <summary>
        /// A line must pass both halves, and a set without bits lets its half pass. With op_year 2
        /// and type 5 (Season and Other), a Season line of year 2 passes, but one of year 1 fails,
        /// and so does a birthday line. A line of year 3 or later gets through only while op_year
        /// is 0.
        /// </summary>
        public bool Passes(int year, Sys.MypageVoiceType voiceType) =>
            (IsYearAll() || year == 1 && IsYearOne() || year == 2 && IsYearTwo()) && (IsTypeAll() || voiceType switch
            {
                Sys.MypageVoiceType.Season => IsTypeSeason(),
                Sys.MypageVoiceType.CharacterBirthday or Sys.MypageVoiceType.UserBirthday => IsTypeBirthday(),
                Sys.MypageVoiceType.Others or Sys.MypageVoiceType.CastVoice => IsTypeOther(),
                _ => false,
            });

        private Year YearOf(int bits) => (Year)(bits == Own ? op_year : bits);

        private Type TypeOf(int bits) => (Type)(bits == Own ? type : bits);
    }

    public sealed class Order
    {
        public bool IsAscend { get; private set; } = true;

        public void Change() => IsAscend = !IsAscend;
    }

    public sealed class Have
    {
        public bool IsOnly { get; private set; }

        public void Change() => IsOnly = !IsOnly;
    }
}
