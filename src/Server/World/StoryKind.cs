/*
 * Numbers the kinds of stories from 1, leaving 0 without a name.
 */
namespace K7.Server.World;

public enum StoryKind
{
    Main = 1,
    Backstage = 2,
    Event = 3,
    CrossBackstage = 4,
    CampBackstage = 5,
}
