using K7.Game;

namespace K7.Play.Regulars;

// How he spends his SP. Honey is kept for when the events are behind their time.
internal sealed partial class Regular
{
    /// <summary>He would like to be through by the middle of the last day.</summary>
    private bool IsBehind => Tracks().Any(track =>
        track.Average(goal => goal.Progress) < Math.Min(1, _diary.DayOfSlot / (Diary.SlotDays - 0.5)));

    private int SpAtHand => Math.Min(AppUser.SpMax, AppUser.Sp + (IsBehind ? Pantry.Honey : 0));

    /// <summary>Whether the lesson has an act behind its tag that he can pay for.</summary>
    private bool IsActWaiting
    {
        get
        {
            Driver.WaitForScreen(Screen);
            Driver.PlayUntil(() => Sight.FindTouchable("Btn_Auto") is not null, 8);
            return SpAtHand > 0 && Sight.FindTouchable("To the Act | To the Etude | To the Crowd") is not null;
        }
    }

    /// <summary>From the list of guests into the act, or away from it.</summary>
    private void Cast()
    {
        play("screen Acting_Digest_Top; past-help");
        if (SpAtHand == 0)
        {
            play("tap Btn_Back");
            return;
        }
        play("invite");
        var act = DigestUnitSelUtil.Act;
        var power = (long)act.DeckInfo[act.PlayInfo.SelectedDeckNo].satisfyPoint[1];
        long need = DigestUnitSelUtil.IsEventEtude ? act.Etude.Point.need : act.Digest.Point.need - act.Digest.Point.gave;
        _diary.Met(power, need);

        var least = Enumerable.Range(1, AppUser.SpMax).FirstOrDefault(sp => power * ActPoints.Boosts[sp] >= need, int.MaxValue);
        var goal = Array.Find(Goal.Running(), running => running.Id == act.EventInfo.eventId);
        var isAtOldSpot = DigestUnitSelUtil.IsEventOuting && act.Digest.OutingInfo.spot_id != goal!.Spot;
        if (goal is not null && (least > SpAtHand || isAtOldSpot))
        {
            _diary.GivenUp++;
            play("tap Btn_Retire; tap Yes");
            return;
        }
        // The first act brings least for each SP, and points beyond the end of a spot or a revival are lost.
        var isThrifty = act.BasicInfo.id % 10 == 1 || DigestUnitSelUtil.IsEventOuting || goal?.Event.Traits.IsRevival == true;
        var boost = goal is null ? SpAtHand
            : isThrifty || goal.Progress > 0.85 ? least
            : IsBehind && _diary.DayOfSlot > Diary.SlotDays / 2 ? SpAtHand : Math.Clamp(3, least, SpAtHand);
        play($"tap Boost_{boost}; tap Btn_Start");
    }
}
