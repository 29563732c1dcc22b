using System.Collections.Generic;

namespace GameEngine;

/// <summary>Updates and lays out the UI, and forwards pointer and keyboard input to it.</summary>
internal sealed class InterfaceModule : FrameModule
{
    private readonly List<UiCanvas> _canvases = [];
    private readonly List<UiCanvas> _overlays = [];
    private readonly List<UiScaler> _scalers = [];
    private readonly RendererCanvases _rendererCanvases = new();
    private readonly OverlayRenderer _overlayRenderer = new();
    private readonly ColliderHover _colliderHover = new();

    public static InterfaceModule Current { get; private set; } = null!;

    public UiHitTester HitTester { get; } = new();

    /// <summary>The enabled dispatchers, in the order in which they were enabled.</summary>
    public List<UiDispatcher> Dispatchers { get; } = [];

    public List<UiScrollView> ScrollViews { get; } = [];

    public List<UiScrollbar> Scrollbars { get; } = [];

    public OrderedById<Follower> Followers { get; } = new();

    public List<FitSprite> SpriteFitters { get; } = [];

    /// <summary>The input field that has the keyboard focus, or null.</summary>
    public UiInputField? FocusedField { get; set; }

    public override void Start(EngineHost host) => Current = this;

    public override void Stop()
    {
        UiFades.Clear();
        UiLayout.ClearMarked();
        LayoutWarnings.Clear();
    }

    public override void SendPointerEvents()
    {
        var input = InputModule.Current.State;
        if (UiDispatcher.Current is { } dispatcher)
        {
            dispatcher.Update(input, GuiModule.Current.ConsumedPress);
            if (!GuiModule.Current.ConsumedKeys)
                SendKeys(dispatcher, input);
        }

        _colliderHover.Update(input.Position, input.ButtonsDown[0] && !GuiModule.Current.ConsumedPress);
    }

    public override void LayOut()
    {
        foreach (var view in ScrollViews)
            view.Step(Clock.UnscaledDelta);
        UiFades.Step();
        FocusedField?.Step();
        UpdateLayout();
        // Content sizes are known only after layout.
        foreach (var scrollbar in Scrollbars)
            scrollbar.FollowView();
    }

    /// <summary>Fits all canvases and runs all pending layouts. It advances no animations, so it may run several times per frame.</summary>
    public void UpdateLayout()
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
        _rendererCanvases.Update();
        HitTester.BeginFrame();
    }

    public override void PaintGui()
    {
        _overlays.Clear();
        foreach (var canvas in _canvases)
        {
            if (canvas.IsOverlay && canvas.Root == canvas)
                _overlays.Add(canvas);
        }

        _overlays.Sort(static (a, b) => (a.SortingOrder, a.Id).CompareTo((b.SortingOrder, b.Id)));
        _overlayRenderer.Draw(_overlays, GuiModule.Current.Canvas);
        HitTester.EndFrame();
        WindowModule.Current.SetTextInput(FocusedField?.ScreenArea ?? GuiModule.Current.TextFieldArea, FocusedField?.ContentKind ?? UiContentKind.Text);
    }

    /// <summary>Records the elements that a camera sees when rendering is skipped, because hit testing depends on them.</summary>
    public void RecordElements(Camera camera)
    {
        if (!HitTester.IsRendering)
            return;
        foreach (var canvas in _canvases)
            canvas.Painter.PaintFor(camera, null);
    }

    public void Add(UiCanvas canvas)
    {
        _canvases.Add(canvas);
        _rendererCanvases.CanvasesChanged();
    }

    public void Remove(UiCanvas canvas)
    {
        _canvases.Remove(canvas);
        _rendererCanvases.CanvasesChanged();
    }

    public void Add(UiScaler scaler) => _scalers.Add(scaler);

    public void Remove(UiScaler scaler) => _scalers.Remove(scaler);

    private void SendKeys(UiDispatcher dispatcher, InputState input)
    {
        // Any key may end the focus or move it to another field.
        foreach (var inputEvent in input.Events)
        {
            if (FocusedField != null)
                FocusedField.HandleInput(inputEvent);
            else if (inputEvent.Kind is InputKind.KeyDown or InputKind.KeyRepeat)
                dispatcher.Selected?.Get<IKeyHandler>()?.HandleKey(inputEvent.Key);
        }
    }
}
