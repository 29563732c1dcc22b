using System.Collections.Generic;

namespace GameEngine;

/// <summary>Fits canvases, lays them out and passes the pointer to their elements.</summary>
internal sealed class InterfaceModule : FrameModule
{
    private readonly List<UiCanvas> _canvases = [];
    private readonly List<UiCanvas> _overlays = [];
    private readonly List<UiScaler> _scalers = [];
    private readonly UiClaims _claims = new();
    private readonly ScreenPicture _screen = new();
    private readonly ColliderHover _colliders = new();

    public static InterfaceModule Current { get; private set; } = null!;

    public UiHits Hits { get; } = new();

    /// <summary>In the order in which they were switched on.</summary>
    public List<UiDispatcher> Dispatchers { get; } = [];

    public List<UiScrollView> ScrollViews { get; } = [];

    public List<UiScrollbar> Scrollbars { get; } = [];

    public OrderedById<Follower> Followers { get; } = new();

    public List<FitSprite> SpriteFitters { get; } = [];

    /// <summary>The input field that the keys go to.</summary>
    public UiInputField? Typing { get; set; }

    public override void Start(EngineHost host) => Current = this;

    public override void Stop()
    {
        UiFades.Clear();
        UiLayout.Forget();
        UiFaults.Clear();
    }

    public override void SendPointerEvents()
    {
        var input = InputModule.Current.State;
        if (UiDispatcher.Current is { } dispatcher)
        {
            dispatcher.Follow(input, GuiModule.Current.TookPress);
            if (!GuiModule.Current.TookKeys)
                SendKeys(dispatcher, input);
        }

        _colliders.Follow(input.Position, input.ButtonsDown[0] && !GuiModule.Current.TookPress);
    }

    public override void LayOut()
    {
        for (var i = ScrollViews.Count - 1; i >= 0; i--)
            ScrollViews[i].Step(Clock.UnscaledDelta);
        UiFades.Step();
        Typing?.Step();
        PutInPlace();
        // Content sizes are known only after layout.
        for (var i = Scrollbars.Count - 1; i >= 0; i--)
            Scrollbars[i].FollowView();
    }

    /// <summary>Fits all canvases and finishes all layouts. No time passes: callers may need it several times in a frame.</summary>
    public void PutInPlace()
    {
        foreach (var scaler in _scalers)
            scaler.Apply();
        foreach (var canvas in _canvases)
            canvas.FitToCamera();
        UiLayout.RunMarked();
        foreach (var fitter in SpriteFitters)
            fitter.Fit();
        for (var i = 0; i < Followers.Count; i++)
            Followers[i].Follow();
    }

    public override void Draw()
    {
        _claims.Update();
        Hits.BeginPicture();
    }

    public override void PaintGui()
    {
        _overlays.Clear();
        foreach (var canvas in _canvases)
        {
            if (canvas.IsOverlay && canvas.Root == canvas)
                _overlays.Add(canvas);
        }

        _overlays.Sort(static (a, b) => a.SortingOrder != b.SortingOrder ? a.SortingOrder.CompareTo(b.SortingOrder) : a.Id.CompareTo(b.Id));
        _screen.Draw(_overlays, GuiModule.Current.Canvas.Triangles);
        Hits.EndPicture();
        WindowModule.Current.SetTextInput(Typing?.ScreenArea ?? GuiModule.Current.TypingArea, Typing?.ContentKind ?? UiContentKind.Text);
    }

    /// <summary>Records what a camera would draw when rendering is skipped, because hit testing depends on it.</summary>
    public void Look(Camera camera)
    {
        if (!Hits.IsComposing)
            return;
        foreach (var canvas in _canvases)
            canvas.Painter.Show(camera, null);
    }

    private void SendKeys(UiDispatcher dispatcher, InputState input)
    {
        // A key may end the typing, or take it to another field.
        foreach (var happened in input.Events)
        {
            if (Typing != null)
                Typing.Take(happened);
            else if (happened.Kind is InputKind.KeyDown or InputKind.KeyRepeat)
                dispatcher.Selected?.Get<IKeyTaker>()?.Strike(happened.Key);
        }
    }

    public void Add(UiCanvas canvas)
    {
        _canvases.Add(canvas);
        _claims.CanvasesChanged();
    }

    public void Remove(UiCanvas canvas)
    {
        _canvases.Remove(canvas);
        _claims.CanvasesChanged();
    }

    public void Add(UiScaler scaler) => _scalers.Add(scaler);

    public void Remove(UiScaler scaler) => _scalers.Remove(scaler);
}
