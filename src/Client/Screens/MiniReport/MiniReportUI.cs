using System.Numerics;
using Client.Layouts.Screens.MiniReport.MiniReportUI;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.MiniReport;

/// <summary>The UI of the short report on a child's session, which slides in from the lower edge of the screen.</summary>
public sealed class MiniReportUI(Scope scope) : Physical(scope)
{
    private const float SlideSeconds = 0.5f;

    private Vector3 _hiddenPosition;

    public override object PrefabKey => Assets.Screens.MiniReport.MiniReportUI;

    public override bool CanvasObject => true;

    // At the end of the play time, the map or another screen below may still be loading, and would cover the report.
    public override bool CanvasMainContainer => false;

    public MiniReportUILayout Layout { get; private set; } = null!;

    public Transient AnimateUp() => SlideTo(Vector3.Zero);

    public Transient AnimateDown() => SlideTo(_hiddenPosition);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new MiniReportUILayout(SceneObject);
        _hiddenPosition = Layout.MainContainerSceneObject.Transform.LocalPosition;
        AnimateUp();
    }

    private GlidexTransient SlideTo(Vector3 position) =>
        Glidex.MoveTo(Layout.MainContainerSceneObject, position, SlideSeconds, Glidex.EaseType.easeInOutQuart, isLocal: true);
}
