namespace K7.Api.Tutorial.Progress;

public static class Request
{
    /// <summary>api/tutorial/progress records how far the tutorials have come, one of the two members at a time.</summary>
    public sealed class Main
    {
        public int? main_tutorial_id; // the step reached, TutorialMainDef.ID; null when a screen tutorial is reported
        public long? scene_tutorial_id; // all screen tutorials shown, as in UserObject; null when a main step is reported
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/tutorial/progress.</summary>
    public sealed class Main
    {
        public User.UserObject? user;
    }

    public static class User
    {
        /// <summary>The tutorial steps the server now holds.</summary>
        public sealed class UserObject
        {
            public int main_tutorial_id;
            public long scene_tutorial_id;
        }
    }
}
