using K7.Engine.Assets;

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

        internal abstract bool IsRead { get; }

        internal void Finish()
        {
            Handle.Finish();
            finish();
        }

        protected abstract void finish();
    }

    public sealed class LocalAsyncRequest<T>(Action<T?>? del, string path) : LocalAsyncRequestBase where T : class
    {
        private readonly AssetLoad _load = GameRun.Current.BuiltIn.BeginLoad(typeof(T), LocalPath<T>(path));

        internal override bool IsRead => _load.IsDone;

        protected override void finish() => del?.Invoke(_load.Asset as T);
    }
}
