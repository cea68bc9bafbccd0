namespace K7.Game;

public sealed partial class AppResourceManager
{
    /// <summary>
    /// What a caller of a load or download waits on. It is done when it and all its children are; one that was aborted is
    /// done, too, without an error, and its callback never runs.
    /// </summary>
    public sealed class Request : IWait
    {
        private readonly List<Request> m_children = [];
        private bool m_isDone;

        /// <summary>One with nothing left to wait for.</summary>
        public static Request Done(AppResource.ErrorType error = AppResource.ErrorType.None)
        {
            var request = new Request { errorType = error };
            request.Finish();
            return request;
        }

        public float progress { get; set; }

        public AppResource.ErrorType errorType { get; set; }

        /// <summary>What <see cref="Abort"/> does; the owner of the work sets it.</summary>
        public Action? m_abortDel { get; set; }

        public bool IsDone
        {
            get
            {
                if (!m_isDone)
                    return false;
                foreach (var child in m_children)
                    if (!child.IsDone)
                        return false;
                return true;
            }
        }

        /// <summary>Whether this or any child has failed, finished or not.</summary>
        public bool IsError
        {
            get
            {
                if (errorType != AppResource.ErrorType.None)
                    return true;
                foreach (var child in m_children)
                    if (child.IsError)
                        return true;
                return false;
            }
        }

        public void Abort() => m_abortDel?.Invoke();

        public void Finish()
        {
            m_abortDel = null;
            m_isDone = true;
            progress = 1;
        }

        public void AddChild(Request request) => m_children.Add(request);

        public void AddChild(IEnumerable<Request> requests) => m_children.AddRange(requests);
    }
}
