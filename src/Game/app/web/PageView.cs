using System.Collections;
using K7.Engine.Graphics;
using K7.Engine.Input;
using Kinds = K7.Game.PageBlock.Kinds;

namespace K7.Game;

/// <summary>
/// Shows one web page in a window of the screen: the pieces of <see cref="PageReader"/> below each other, to be scrolled by
/// drag and wheel. Each piece is a copy of a sample that the template has under the name of its kind. Pages are fetched and
/// read beside the frames; of several the last one asked for counts. A page appears together with its pictures, so that
/// nobody's line moves on while it is read; only a slow picture comes later, and its room is kept.
/// </summary>
public sealed class PageView : Component, IBindable
{
    private const float ScrollPerNotch = 64;
    private const float GlideStrength = 9;
    private const float RoomForThumb = 20;
    private const float PatienceWithPictures = 2;
    private const float UntilBusyShows = 0.4f;
    private static readonly Vector2 Margin = new(48, 32);
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    [Authored] private SceneObject[] m_samples = [];
    [Part("Column")] private SceneObject m_column = null!;
    [Part("Busy")] private SceneObject m_busy = null!;
    [Part("ScrollThumb")] private Sprite m_thumb = null!;
    [Authored] private string m_linkColor = "[4F6FC9]";
    [Authored] private string m_strongColor = "[8F2F45]";

    private readonly List<(PageBlock Block, SceneObject Place)> _pieces = [];
    private readonly List<Texture> _pictures = [];
    private CancellationTokenSource? _loading;
    private Vector2 _momentum;
    private float _height;
    private float _offset;
    private int _picturesToCome;
    private float _waited;

    /// <summary>Told where a link leads that the player touched.</summary>
    public Action<Uri>? Followed;

    /// <summary>Whether a page is on its way, or waits for its pictures.</summary>
    public bool IsLoading { get; private set; }

    private Widget Window => GetComponent<Widget>()!;

    public void Reset()
    {
        PartBinding.Bind(this);
        m_samples = Array.ConvertAll(Enum.GetNames<Kinds>(), kind => Object.Find($"Samples/{kind}")!);
    }

    /// <summary>Fetches a page with these headers and shows it as soon as it is there.</summary>
    public void Load(Uri address, IEnumerable<KeyValuePair<string, string>> headers)
    {
        Clear();
        IsLoading = true;
        var loading = _loading = new CancellationTokenSource(Patience);
        var request = new HttpRequestMessage(HttpMethod.Get, address);
        foreach (var (name, value) in headers)
            request.Headers.TryAddWithoutValidation(name, value);
        Fetch(request, loading, async answer =>
        {
            var blocks = Read(await answer.ReadAsStringAsync(loading.Token), address);
            return () => Show(blocks);
        }, () => Show("This page can't be reached right now. Please try again later.", address));
    }

    /// <summary>Shows a page that is there already.</summary>
    public void Show(string html, Uri address) => Show(Read(html, address));

    private List<PageBlock> Read(string html, Uri address) => PageReader.Read(html, address, m_linkColor, m_strongColor);

    private void Show(List<PageBlock> blocks)
    {
        foreach (var block in blocks)
        {
            var place = m_samples[(int)block.Kind].Copy(m_column, active: true);
            if (LabelOf(place) is { } label)
                label.Text = block.Text;
            _pieces.Add((block, place));
            if (block.Picture is not { } picture)
                continue;
            if (Http.IsSafe(picture))
                LoadPicture(picture, place.GetComponent<Picture>()!);
            else
                place.SetActive(false);
        }
        m_column.SetActive(false);
        (IsLoading, _waited) = (true, 0);
        if (_picturesToCome == 0)
            Appear();
    }

    private void Appear()
    {
        IsLoading = false;
        m_busy.SetActive(false);
        m_column.SetActive(true);
        LayOut();
    }

    /// <summary>Takes the page away and forgets one that is on its way.</summary>
    public void Clear()
    {
        Forget();
        m_busy.SetActive(false);
        (IsLoading, _picturesToCome, _waited) = (false, 0, 0);
        foreach (var place in m_column.Children)
            place.Destroy();
        _pieces.Clear();
        (_offset, _momentum) = (0, default);
        LayOut();
    }

    /// <summary>Lies down over an area of the screen.</summary>
    public void Cover(Widget area)
    {
        Object.WorldPosition = area.Object.ToWorld(new Vector3(area.Middle, 0));
        Window.Size = area.Size - Margin;
        // What is scrolled out of the window fades in the margin.
        var panel = GetComponent<Panel>()!;
        panel.ClipSize = Window.Size + 2 * panel.ClipSoftness;
        LayOut();
    }

    protected override void Wake()
    {
        var touches = Object.GetOrAddComponent<TouchListener>();
        touches.Clicked = _ => Follow();
        touches.Pressed = (_, pressed) => _momentum = pressed ? default : _momentum;
        touches.Dragged = (_, way) =>
        {
            _momentum = way;
            Scroll(way.Y);
        };
        touches.Scrolled = (_, notches) => Scroll(-notches * ScrollPerNotch);
    }

    protected override void Tick()
    {
        if (IsLoading)
            Wait();
        if (_momentum != default && !InputRouter.Current.State.PointerDown)
            Scroll(Damping.Glide(ref _momentum, GlideStrength, AppTime.deltaTime).Y);
    }

    private void Wait()
    {
        _waited += AppTime.deltaTime;
        if (_waited > UntilBusyShows)
            m_busy.SetActive(true);
        if (_waited > PatienceWithPictures && _pieces.Count > 0)
            Appear();
    }

    protected override void Destroyed() => Forget();

    private void Forget()
    {
        _loading?.Cancel();
        _loading = null;
        foreach (var picture in _pictures)
            picture.Dispose();
        _pictures.Clear();
    }

    private void Scroll(float by)
    {
        var most = Math.Max(0, _height - Window.Height);
        _offset = Math.Clamp(_offset + by, 0, most);
        if (Math.Abs(_momentum.Y) < 0.05f || _offset <= 0 || _offset >= most)
            _momentum = InputRouter.Current.State.PointerDown ? _momentum : default;
        m_column.LocalPosition = new Vector3(-Window.Width / 2, Window.Height / 2 + _offset, 0);
        m_thumb.Enabled = most > 0;
        if (most <= 0)
            return;
        m_thumb.Height = Window.Height * Window.Height / _height;
        var free = Window.Height - m_thumb.Height;
        m_thumb.Object.LocalPosition = new Vector3((Window.Width - m_thumb.Width) / 2, free / 2 - free * _offset / most, 0);
    }

    private void LayOut()
    {
        var width = Window.Width - RoomForThumb;
        var last = Kinds.Rule;
        _height = 0;
        foreach (var (block, place) in _pieces)
        {
            _height += _height == 0 ? 0 : SpaceBetween(last, block.Kind);
            last = block.Kind;
            place.LocalPosition = new Vector3(0, -_height, 0);
            _height += Fit(place, width);
        }
        Scroll(0);
    }

    /// <summary>Makes a piece as wide as the page, and returns its height.</summary>
    private static float Fit(SceneObject place, float width)
    {
        if (LabelOf(place) is { } label)
        {
            label.Width = width - label.Object.LocalPosition.X;
            return label.LocalExtent.Size.Y;
        }
        var widget = place.GetComponent<Widget>()!;
        if (widget is not Picture picture)
            widget.Width = width;
        else
        {
            // One that is still to come has the sample's size, which is that of all pictures on the server's own pages.
            var size = picture.Texture is { Width: > 0 } texture ? new Vector2(texture.Width, texture.Height) : widget.Size;
            widget.Size = size * Math.Min(1, width / size.X);
        }
        return place.ActiveSelf ? widget.Height : 0;
    }

    private static Label? LabelOf(SceneObject place) => place.GetComponentInChildren<Label>(includeInactive: true);

    private static float SpaceBetween(Kinds above, Kinds below) => (above, below) switch
    {
        (Kinds.Item, Kinds.Item) => 6,
        (_, Kinds.Heading) => 24,
        (_, Kinds.Subheading) => 18,
        (Kinds.Heading or Kinds.Subheading, _) => 8,
        _ => 12,
    };

    /// <summary>Looks which link lies under the pointer.</summary>
    private void Follow()
    {
        var router = InputRouter.Current;
        if (router.EventCamera is not { } camera)
            return;
        var touched = camera.ScreenToWorld(new Vector3(router.Position, 0));
        foreach (var (block, place) in _pieces)
        {
            if (block.Links.Length == 0 || LabelOf(place) is not { Layout: { } layout } label)
                continue;
            var at = label.Object.ToLocal(touched).AsVector2() - label.TextMiddle;
            var index = layout.IndexAt(at);
            var reach = layout.Size.Y / layout.Lines;
            foreach (var link in block.Links)
                if (index >= link.From && index < link.To && Vector2.Distance(at, layout.CaretAt(index)) < reach)
                {
                    Followed?.Invoke(link.Target);
                    return;
                }
        }
    }

    private void LoadPicture(Uri address, Picture target)
    {
        _loading ??= new CancellationTokenSource();
        var loading = _loading;
        _picturesToCome++;
        Fetch(new HttpRequestMessage(HttpMethod.Get, address), loading, async answer =>
        {
            var file = PictureFile.ReadForeign(await answer.ReadAsByteArrayAsync(loading.Token));
            return () =>
            {
                if (file is null)
                    GiveUp();
                else
                    Run(Show(Texture.FromFile(Stage.Current.Platform, file), target));
            };
        }, GiveUp);

        void GiveUp()
        {
            target.Object.SetActive(false);
            Arrive();
        }
    }

    private IEnumerator Show(Texture picture, Picture target)
    {
        _pictures.Add(picture);
        while (!picture.IsReady)
            yield return null;
        if (picture.IsDisposed)
            yield break;
        target.Texture = picture;
        Arrive();
    }

    /// <summary>A picture has come, or won't.</summary>
    private void Arrive()
    {
        _picturesToCome--;
        if (!IsLoading)
            LayOut();
        else if (_picturesToCome == 0)
            Appear();
    }

    /// <summary>
    /// Sends a request and reads the answer on another thread; what comes of it happens on this one, unless the page has
    /// changed meanwhile.
    /// </summary>
    private void Fetch(
        HttpRequestMessage request, CancellationTokenSource loading, Func<HttpContent, Task<Action>> read, Action failed)
    {
        var world = World.Current;
        Background.Run(async () =>
        {
            var then = failed;
            try
            {
                using var answer = await Http.Client.SendAsync(request, loading.Token);
                if (answer.IsSuccessStatusCode)
                    then = await read(answer.Content);
            }
            catch (Exception e) when (e is HttpRequestException or IOException or OperationCanceledException)
            {
                App.LogWarning($"{request.RequestUri}: {e.Message}");
            }
            world.Post(() =>
            {
                if (_loading == loading && IsAlive)
                    then();
            });
        });
    }
}
