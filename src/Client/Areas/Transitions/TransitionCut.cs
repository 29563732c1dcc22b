using Client.Physicals;
using Tech.Engine;
using Tech.Flow;

namespace Client.Areas.Transitions;

/// <summary>A hard cut: input is blocked during the change, but the screen is not covered. Not used at present.</summary>
public sealed class TransitionCut(Scope scope) : Transition(scope)
{
    private const int HalfDurationMilliseconds = 50;

    protected override Transient Enter() => Cut(isCameraActive: false);

    protected override Transient Exit() => Cut(isCameraActive: true);

    private static Timer Cut(bool isCameraActive)
    {
        GameCamera.Instance?.SetActive(isCameraActive);
        return new Timer(HalfDurationMilliseconds);
    }
}
