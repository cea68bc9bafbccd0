using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Says whether the camp's card has stayed.</summary>
public sealed class EventTopCampLabelCardInfoOnClose : CommonLabelObject
{
    public void Init(int eventId) =>
        SetLabel(EventWords.Text(TrainingCard.Of(eventId).HasJoined ? Ev_JoinedText03 : Ev_JoinedText04));
}
