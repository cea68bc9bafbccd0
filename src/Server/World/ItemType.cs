namespace K7.Server.World;

/// <summary>The kinds of thing that rewards and costs are made of. Some are told apart further by an option id.</summary>
public enum ItemType
{
    FreeDiamond = 1,
    Coin = 2,
    FriendPoint = 3,
    Card = 20, // card id
    Music = 21, // music id
    EventStory = 22, // event story id
    Title = 23, // title id
    VotePoint = 24, // event id
    VoiceSet = 25, // voice package id
    TrainingCardTicket = 26,
    TrainingCard = 27, // card id
    TrackPoint = 28, // event id
    ConsumeItem = 100, // item id, as for the next two
    TrainingItem = 101,
    OthersItem = 102,
}
