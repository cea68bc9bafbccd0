namespace K7.Game;

/// <summary>The next reward for experience.</summary>
public sealed class EventTopPetitCtrlNextReward : EventTopCtrlNextReward;
