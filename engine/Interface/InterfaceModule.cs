using System.Collections.Generic;
using System.Linq;

namespace GameEngine;

/// <summary>Fits canvases, lays them out and passes the pointer to their elements.</summary>
internal sealed class InterfaceModule : FrameModule
{
    private readonly List<UiCanvas> _canvases = [];
    private readonly List<UiScaler> _scalers = [];

    public static InterfaceModule Current { get; private set; } = null!;

    public UiHits Hits { get; } = new();

    /// <summary>In the order in which they were switched on.</summary>
    public List<UiDispatcher> Dispatchers { get; } = [];

    public List<UiScrollView> ScrollViews { get; } = [];

    public override void Start(EngineHost host) => Current = this;

    public override void Stop()
    {
        UiFades.Clear();
        UiLayout.Forget();
        UiFaults.Clear();
    }

    public override void SendPointerEvents() => UiDispatcher.Current?.Follow(InputModule.Current.State, GuiModule.Current.TookPress);

    public override void LayOut()
    {
        foreach (var scaler in _scalers)
            scaler.Apply();
        foreach (var canvas in _canvases)
            canvas.FitToCamera();
        for (var i = ScrollViews.Count - 1; i >= 0; i--)
            ScrollViews[i].Step(Clock.UnscaledDelta);
        UiFades.Step();
        UiLayout.RunMarked();
    }

    public override void Draw() => Hits.BeginPicture();

    public override void PaintGui()
    {
        if (!EngineHost.Current.Options.HasWindow)
            PaintUnseen();
        Hits.EndPicture();
    }

    public void Add(UiCanvas canvas) => _canvases.Add(canvas);

    public void Remove(UiCanvas canvas) => _canvases.Remove(canvas);

    public void Add(UiScaler scaler) => _scalers.Add(scaler);

    public void Remove(UiScaler scaler) => _scalers.Remove(scaler);

    private void PaintUnseen()
    {
        if (_canvases.Count == 0)
            return;
        var list = new DrawList();
        foreach (var canvas in _canvases.OrderBy(static canvas => canvas.ViewCamera?.Depth ?? float.MaxValue).ThenBy(static canvas => canvas.SortingOrder))
        {
            if (canvas.Root == canvas)
                canvas.Painter.Paint(canvas.ViewCamera, list, remembers: true);
        }
    }
}
