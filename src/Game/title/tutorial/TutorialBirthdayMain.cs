using K7.Engine.Input;

namespace K7.Game;

/// <summary>Three drums for a date of birth. OK waits until the player has touched one of them.</summary>
public sealed class TutorialBirthdayMain : Component
{
    public const string PathItem = "Prefab/UI/Dialog/DialogContL_InputBirthday_Item.prefab";

    private const int MinYear = 1900;
    private const int MaxMonth = 12;
    private const int DefaultYear = 1990;
    private const int DefaultMonth = 2;
    private const int DefaultDay = 2;

    /// <summary>Five rows are seen, and one more comes in at either end.</summary>
    private const int MaxItemInstance = 7;

    [Authored] private SceneObject m_year = null!;
    [Authored] private SceneObject m_month = null!;
    [Authored] private SceneObject m_day = null!;

    public sealed class Birthday
    {
        public int year;
        public int month;
        public int day;
    }

    /// <summary>The date that the drums show; it changes with them.</summary>
    public Birthday GetBirthDay { get; } = new();

    public void Setup(UIDialogButton button, string? tagName)
    {
        var date = GetBirthDay;
        Drum years = Fill(m_year), months = Fill(m_month), days = Fill(m_day);
        (date.year, date.month, date.day) = (DefaultYear, DefaultMonth, DefaultDay);
        years.Show(MinYear, AppUser.Date.Year - 1, date.year);
        months.Show(1, MaxMonth, date.month);
        CheckDay();
        years.Chosen = months.Chosen = _ =>
        {
            (date.year, date.month) = (years.Value, months.Value);
            CheckDay();
            enableButton();
        };
        days.Chosen = day =>
        {
            date.day = day;
            enableButton();
        };

        // A day that the month doesn't have becomes its last.
        void CheckDay()
        {
            days.Show(1, DateTime.DaysInMonth(date.year, date.month), date.day);
            date.day = days.Value;
        }

        void enableButton() => button.EnableRight(true);

        Drum Fill(SceneObject frame)
        {
            var drum = frame.GetComponentInChildren<Drum>(includeInactive: true)!;
            for (var i = 0; i < MaxItemInstance; i++)
                AppUIManager.CreateInstance(PathItem, drum.Object, tagName).Name = $"Item{i:000}";
            frame.GetOrAddComponent<TouchListener>().Pressed += (_, _) => enableButton();
            return drum;
        }
    }
}
