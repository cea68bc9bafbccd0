namespace K7.Rules;

/// <summary>A card as it goes on stage: one of the unit, the guest's, or a supporter.</summary>
/// <param name="Team">The team type of its character.</param>
public readonly record struct Performer(MCardObject Kind, int Team, int Level, int Trainings, int StarLevel);
