using TovarLib;

namespace K7.Game;

/// <summary>
/// Tells a player who is busy elsewhere when LP or SP are full again, in the words of the favourite member: on the desktop, or in
/// the game's window where the desktop takes no notes. They wait here, so they come only while the game runs.
/// </summary>
public sealed class UTNotificationsManager : MonoSingleton<UTNotificationsManager>, ILocalNotifications
{
    public const int LpId = 1;
    public const int SpId = 2;

    private const FixedStringAppCategory.ID Texts = FixedStringAppCategory.ID.D_Push;
    private const int DefaultCharacter = 1;

    private static readonly int[] Cast =
        [1, 2, 3, 4, 5, 6, 11, 12, 13, 14, 15, 16, 21, 22, 23, 24, 25, 26, 31, 32, 33, 34, 35, 36, 41, 43, 44];

    // Texts by character. They hold ids: the texts may not be loaded yet when the first note is reserved.
    private static readonly Dictionary<int, int> m_lpMessageDic = Table(11429, 14477, 11682);
    private static readonly Dictionary<int, int> m_spMessageDic = Table(11456, 14478, 11694);

    private static readonly PerGame<Func<string, string, bool>> s_desktop =
        new(() => (title, text) => Stage.CurrentOrNone?.Platform.Notify(title, text) == true);

    private readonly List<Note> m_notes = [];
    private Routine? m_inWindow;

    private readonly record struct Note(int Id, DateTime Due, int Character);

    /// <summary>Puts a note by its title and text on the desktop, or says that none can be put there.</summary>
    public static Func<string, string, bool> Desktop { get => s_desktop.Value; set => s_desktop.Value = value; }

    /// <param name="interval_">Seconds from now.</param>
    public static void LocalPushReservation(int interval_, int notificationId_)
    {
        if (Instance is not { } manager || SysOption.GetOptionPush() != 1)
            return;
        LocalPushCancel(notificationId_);
        manager.m_notes.Add(new(notificationId_, AppUser.Date.AddSeconds(interval_), FavouriteCharacter()));
    }

    public static void LocalPushCancel() => Instance?.m_notes.Clear();

    public static void LocalPushCancel(int notificationId_) => Instance?.m_notes.RemoveAll(note => note.Id == notificationId_);

    void ILocalNotifications.LocalPushReservation(int seconds, int notificationId) =>
        LocalPushReservation(seconds, notificationId);

    void ILocalNotifications.LocalPushCancel(int notificationId) => LocalPushCancel(notificationId);

    protected override void onAwake() => AppUser.Notifications = this;

    protected override void onDestroy() => AppUser.Notifications = null;

    protected override void Tick()
    {
        // In the tutorial somebody else is speaking.
        if (m_inWindow is { IsDone: false } || !SysUser.TutorialClear)
            return;
        for (var i = m_notes.Count - 1; i >= 0; i--)
        {
            var note = m_notes[i];
            if (note.Due > AppUser.Date || FixedStringManager.Instance is not { } texts)
                continue;
            // To whoever looks at the game, a note would only cover what they do.
            if (PluginManager.IsWatched())
            {
                m_notes.RemoveAt(i);
                continue;
            }
            if (!texts.IsLoaded(Texts))
            {
                texts.LoadCategoryAsync(Texts);
                return;
            }
            m_notes.RemoveAt(i);
            var title = texts.GetString(Texts, (int)FixedStringAppStringD_Push.ID.Pu_Title) ?? "";
            var text = TextOf(note, texts);
            if (Desktop(title, text))
                continue;
            m_inWindow = Run(NotePanel.Show(note.Character, title, text));
            return;
        }
    }

    private static Dictionary<int, int> Table(int firstOfCast, int prompter, int firstOfEnsemble) => new(
    [
        .. Cast.Select((character, i) => KeyValuePair.Create(character, firstOfCast + i)),
        new(51, prompter),
        .. Enumerable.Range(0, 12).Select(i => KeyValuePair.Create(71 + i, firstOfEnsemble + i)),
    ]);

    private static int FavouriteCharacter() =>
        SysUser.Instance.u_deck_favorite is [var deck, ..] && SysUser.GetCardObject(deck.card_no_1) is { } card
            ? SysMaster.GetCardObject(card.card_id)?.chara_id ?? DefaultCharacter
            : DefaultCharacter;

    private static string TextOf(Note note, FixedStringManager texts)
    {
        if (note.Id is not (LpId or SpId))
            return "";
        var table = note.Id == LpId ? m_lpMessageDic : m_spMessageDic;
        var hasOwn = table.TryGetValue(note.Character, out var id) && texts.Has(Texts, id);
        return texts.GetString(Texts, hasOwn ? id : table[DefaultCharacter]) ?? "";
    }
}
