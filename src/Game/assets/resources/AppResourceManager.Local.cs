namespace K7.Game;

public sealed partial class AppResourceManager
{
    /// <summary>The load of a built-in asset that waits for its turn, one a frame. It is read when the turn comes.</summary>
    public sealed class LocalRequestRequest
    {
        private Request? m_request = new();
        private Action? m_del;

        internal LocalRequestRequest(string? tagName, Action del)
        {
            m_tagName = tagName;
            m_del = del;
            m_request.m_abortDel = Abort;
        }

        public string? m_tagName { get; }

        internal Request Handle => m_request!;

        internal void Abort()
        {
            m_request?.Finish();
            m_request = null;
            m_del = null;
        }

        internal void Finish()
        {
            var del = m_del;
            Abort();
            del?.Invoke();
        }
    }

    /// <summary>The load of a built-in asset under way beside the frames.</summary>
    public abstract class LocalAsyncRequestBase
    {
        internal Request Handle { get; } = new();

        internal void Finish()
        {
            Handle.Finish();
            finish();
        }

        protected abstract void finish();
    }

    public sealed class LocalAsyncRequest<T>(Action<T?>? del, string path) : LocalAsyncRequestBase where T : class
    {
        private Action<T?>? m_del = del;

        protected override void finish()
        {
            var callback = m_del;
            m_del = null;
            callback?.Invoke(loadLocal<T>(path));
        }
    }
}
