namespace K7.Game;

/// <summary>The ways in which an event's acts are staged, and what they count.</summary>
public enum EventActs
{
    None,
    Theater, // on a stage with lights, for event points
    OpenAir, // where the light changes, for keepsakes or tips
    Gifts, // in the open air, too, and half of the points are for members
    Camp, // in the open air, with a card that trains
    Outing,
    Etude,
}
