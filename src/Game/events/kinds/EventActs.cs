namespace K7.Game;

/// <summary>The ways in which an event's acts are staged.</summary>
public enum EventActs
{
    None,
    Theater, // on a stage with lights
    OpenAir, // where the light changes
    Gifts, // in the open air, too, and half of the points are for members
    Camp, // in the open air, with a card that trains
    Outing,
    Etude,
}
