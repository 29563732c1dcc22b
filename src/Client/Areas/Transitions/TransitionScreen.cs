using Tech.Engine;

namespace Client.Areas.Transitions;

/// <summary>Blocks input while a transition runs.</summary>
public sealed class TransitionScreen : Screen
{
    public override bool ShouldShowLoadingIcon => false;

    protected override void CreatePhysicals()
    {
    }
}
