namespace K7.Rules;

/// <summary>The kinds of thing that rewards and costs are made of. Some are told apart further by an option id.</summary>
public enum ItemType
{
    FreeDiamond = 1,
    Coin = 2,
    FriendPoint = 3,
    Card = 20, // card id
    Music = 21, // music id
    EventStory = 22, // the text that names the story
    Title = 23, // title id
    VotePoint = 24, // needs none
    VoiceSet = 25, // voice package id
    TrainingCardTicket = 26, // lets the card of the running camp join
    TrainingCard = 27, // event id: that camp's card, as far as it has grown
    TrackPoint = 28, // needs none
    ConsumeItem = 100, // item id, as for the next two
    TrainingItem = 101,
    OthersItem = 102,
}
